import { ScrollView, StyleSheet } from 'react-native';
import { errorConstants } from '../../core/errorConstants';
import { imageConstants } from '../../core/imageConstants';
import { type ThemePalette, usePalette } from '../../shell/colorThemes';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';

type PageFailureProps = { /** The one way on. */ action: string; onPress: () => void };

/** Stands in for a content page that could not be had. */
export function PageFailure({ action, onPress }: PageFailureProps) {
  const styles = failureStyles(usePalette());
  return (
    <ScrollView role="alert" contentContainerStyle={styles.page}>
      <Picture source={imageConstants.ErrorScenario} width={widthPx(212)} height={heightPx(172)} />
      <Text role="heading" style={styles.title}>
        {errorConstants.SomethingWentWrong}
      </Text>
      <Text style={styles.note}>{errorConstants.ErrorView}</Text>
      <CustomButton width={widthPx(200)} marginTop={heightPx(24)} onPress={onPress}>
        {action}
      </CustomButton>
    </ScrollView>
  );
}

const failureStyles = (palette: ThemePalette) =>
  StyleSheet.create({
    page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: widthPx(32) },
    title: {
      marginTop: heightPx(24),
      fontFamily: 'ITCAvantGardeStd-Demi',
      fontSize: fontPx(22),
      lineHeight: fontPx(28),
      textAlign: 'center',
      color: palette.PrimaryDarkColor,
    },
    note: {
      marginTop: heightPx(8),
      fontFamily: 'Roboto-Regular',
      fontSize: fontPx(16),
      lineHeight: fontPx(22),
      textAlign: 'center',
      color: palette.Gray800,
    },
  });
