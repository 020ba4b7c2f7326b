/*
 * Draws one component of the content pages as a pressable card, with its texts at the left and its
 * picture at the right. A missing or empty title or description gets no Text at all, so it leaves
 * no blank line or gap.
 */
import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { pictureAddress } from '../../content/contentLinks';
import type { CmsSubComponent } from '../../content/contentPage';

/** One way to get an order. */
export function ShopOptionCard({ option, onPress }: { option: CmsSubComponent; onPress: () => void }) {
  const styles = cardStyles(usePalette());
  return (
    <Touchable role="button" onPress={onPress} style={styles.card}>
      <View style={styles.texts}>
        {!!option.title && <Text style={styles.title}>{option.title}</Text>}
        {!!option.description && <Text style={styles.description}>{option.description}</Text>}
      </View>
      <HalwenImageUri source={pictureAddress(option.media)} width={widthPx(56)} height={widthPx(56)} />
    </Touchable>
  );
}

/**
 * The height is a minimum, so a long description makes the card taller. The texts take the width
 * that the picture leaves and wrap there. In `title`, fontFamily must follow the spread, or the
 * typeScale's own family could win.
 */
const cardStyles = themed((palette) =>
  StyleSheet.create({
    card: {
      minHeight: heightPx(104),
      padding: widthPx(16),
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(16),
      backgroundColor: palette.Gray300,
    },
    texts: { flex: 1, minWidth: 0, gap: heightPx(4) },
    title: { ...typeScale.button, fontFamily: 'Roboto-Bold', color: palette.PrimaryDarkColor },
    description: { ...typeScale.body, color: palette.Gray800 },
  }),
);
