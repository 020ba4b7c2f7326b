import { useState } from 'react';
import { LinearGradient } from 'expo-linear-gradient';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { TrackError } from '../../platform/trackError';
import { openPositionSettings } from '../../platform/position';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { useOneAtATime } from '../../shell/useOneAtATime';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { OverlaySheet } from '../../shell/widgets/OverlaySheet';
import { openSheet } from '../../shell/widgets/openSheet';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { TextLink } from '../../shell/widgets/TextLink';
import { ToastMessage } from '../../shell/widgets/ToastMessage';
import { LocationUtils, RequestLocationUtils, requestResolutionSettings } from './mapRegion';
import { locationTexts } from './texts';

/** Says why the app wants to know where the customer is, and asks for it; true when it may. Only ever after a tap. */
export const enableLocation = async () =>
  (await openSheet<boolean>((answer) => <EnableLocationOverlay onAnswer={answer} />)) === true;

/** The phones' settings open a moment after the notice that speaks of them. */
const timeToRead = 2000;

function EnableLocationOverlay({ onAnswer }: { onAnswer: (isAllowed: boolean) => void }) {
  const { run } = useOneAtATime();
  const [isRefused, setIsRefused] = useState(false);
  const styles = sheetStyles(usePalette());
  const { Red900 } = usePalette();

  const enable = async () => {
    setIsRefused(false);
    requestResolutionSettings();
    if ((await RequestLocationUtils()) === 'granted' || (await LocationUtils())) return onAnswer(true);
    setIsRefused(true);
    setTimeout(() => openPositionSettings().catch(TrackError), timeToRead);
  };

  return (
    <OverlaySheet
      modalVisible
      closeModal={() => onAnswer(false)}
      heading={appConstants.EnableLocation}
      type="cashBack"
      rootStyle={styles.whole}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <LinearGradient colors={['#E4EEF8', '#A4CDFF']} style={styles.card}>
          <View style={styles.square}>
            <Picture source={imageConstants.PinLocation} width={widthPx(104)} height={widthPx(104)} />
          </View>
        </LinearGradient>
        <Text style={styles.text}>{appConstants.UseYourLocationText}</Text>
        <CustomButton width={widthPx(320)} marginTop={heightPx(24)} onPress={() => run(enable)}>
          {locationTexts.EnableLocationButton}
        </CustomButton>
        <TextLink role="button" onPress={() => onAnswer(false)}>
          {appConstants.MaybeLater}
        </TextLink>
      </ScrollView>
      <ToastMessage
        visible={isRefused}
        message={Platform.OS === 'web' ? locationTexts.AllowInBrowser : locationTexts.EnableFromSettings}
        bgColor={Red900}
        onDismiss={() => setIsRefused(false)}
      />
    </OverlaySheet>
  );
}

const sheetStyles = themed((palette) =>
  StyleSheet.create({
    whole: { flex: 1 },
    content: { paddingVertical: heightPx(24), alignItems: 'center' }, // room is left below for the notice
    card: {
      width: widthPx(220),
      height: heightPx(260),
      borderRadius: widthPx(40),
      alignItems: 'center',
      justifyContent: 'center',
    },
    square: { padding: widthPx(24), borderRadius: widthPx(32), backgroundColor: palette.GrayWhite },
    text: { marginTop: heightPx(24), ...typeScale.lead, textAlign: 'center', color: palette.Gray800 },
  }),
);
