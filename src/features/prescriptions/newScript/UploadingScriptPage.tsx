import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Feedback } from '../../../shell/widgets/Feedback';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { Text } from '../../../shell/widgets/Text';
import { TextLink } from '../../../shell/widgets/TextLink';
import { PaperPhoto } from '../../pharmacy/PaperPhoto';
import { useUpload } from './useUpload';

/** Shows the photo of a prescription on its way into the order. */
export function UploadingScriptPage(props: PageProps<'UploadingScriptPage'>) {
  const { progress, isWaiting, feedback, goOn, cancel } = useUpload(props);
  const { top, bottom } = useSafeAreaInsets();
  const styles = pageStyles(usePalette());
  const width = progress.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
  return (
    <View style={styles.page}>
      <PageScroll
        contentContainerStyle={[
          styles.content,
          { paddingTop: top + heightPx(40), paddingBottom: bottom + heightPx(16) },
        ]}
      >
        <PaperPhoto label={appConstants.Prescription} style={styles.photo}>
          {props.route.params.scriptImage}
        </PaperPhoto>
        <Text role="heading" isTitle style={styles.title}>
          {appConstants.UploadingScript}
        </Text>
        <View style={styles.way}>
          {isWaiting ? (
            <CustomButton width={widthPx(264)} onPress={goOn}>
              {feedback.message ? appConstants.Retry : appConstants.Continue}
            </CustomButton>
          ) : (
            <View accessible role="progressbar" aria-label={appConstants.UploadingScript} style={styles.track}>
              <Animated.View style={[styles.done, { width }]} />
            </View>
          )}
        </View>
        <TextLink role="button" isUnderlined={false} onPress={cancel}>
          {appConstants.CancelText}
        </TextLink>
      </PageScroll>
      <Feedback {...feedback} />
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { alignItems: 'center' },
    photo: { width: widthPx(264), height: heightPx(372), borderRadius: 8, backgroundColor: palette.Gray300 },
    title: { marginTop: heightPx(32), ...typeScale.name, textAlign: 'center', color: palette.PrimaryDarkColor },
    // As high as the button that takes the place of the bar.
    way: { height: heightPx(52), marginVertical: heightPx(16), justifyContent: 'center' },
    track: { width: widthPx(264), height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: palette.Line },
    done: { height: '100%', borderRadius: 4, backgroundColor: palette.Green900 },
  }),
);
