import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { SmallButton } from '../../shell/widgets/SmallButton';
import { useSpoken } from '../../shell/widgets/LiveRegion';
import { Text } from '../../shell/widgets/Text';

type SectionFailureProps = {
  /** What could not be had, for whoever can't see where the message stands. */
  about: string;
  message?: string;
  retry: () => void;
};

/** Stands in the place of a section whose data could not be had; the others go on without it. */
export function SectionFailure({ about, message = errorConstants.TryAgain, retry }: SectionFailureProps) {
  const styles = failureStyles(usePalette());
  useSpoken(message);
  return (
    <View role="alert" style={styles.card}>
      <Text style={styles.text}>{message}</Text>
      <SmallButton look="outlined" aria-label={`${appConstants.Retry}, ${about}`} onPress={retry}>
        {appConstants.Retry}
      </SmallButton>
    </View>
  );
}

const failureStyles = themed((palette) =>
  StyleSheet.create({
    card: {
      marginHorizontal: widthPx(16),
      padding: widthPx(16),
      borderRadius: 8,
      alignItems: 'flex-start',
      gap: heightPx(12),
      backgroundColor: palette.GrayWhite,
    },
    text: { ...typeScale.body, color: palette.Gray800 },
  }),
);
