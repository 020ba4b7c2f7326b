import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Picture } from '../../shell/widgets/Picture';
import { SlidingWindow } from '../../shell/widgets/SlidingWindow';
import { Text } from '../../shell/widgets/Text';

type ErrorModalProps = { showError: boolean; handleRetry: () => void };

/** Covers the app when nothing is known of the customer. The only way on is another try. */
export function ErrorModal({ showError, handleRetry }: ErrorModalProps) {
  const palette = usePalette();
  const styles = errorStyles(palette);
  return (
    <SlidingWindow isOpen={showError} label={errorConstants.Oops}>
      <SafeAreaView edges={['bottom']} style={styles.page}>
        <Header color={palette.GrayWhite} />
        <ScrollView role="alert" contentContainerStyle={styles.content}>
          <Picture source={imageConstants.ErrorScenario} width={widthPx(212)} height={heightPx(172)} />
          <Text role="heading" isTitle style={styles.title}>
            {errorConstants.Oops}
          </Text>
          <Text textBreakStrategy="balanced" style={styles.note}>
            {errorConstants.ErrorView}
          </Text>
          <CustomButton width={widthPx(327)} marginTop={heightPx(164)} onPress={handleRetry}>
            {appConstants.Retry}
          </CustomButton>
        </ScrollView>
      </SafeAreaView>
    </SlidingWindow>
  );
}

const errorStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { paddingTop: heightPx(120), paddingBottom: heightPx(24), alignItems: 'center' },
    title: {
      width: widthPx(343),
      marginTop: heightPx(40),
      ...typeScale.heading,
      textAlign: 'center',
      color: palette.PrimaryDarkColor,
    },
    note: {
      width: widthPx(257),
      marginTop: heightPx(16),
      ...typeScale.body,
      textAlign: 'center',
      color: palette.Gray800,
    },
  }),
);
