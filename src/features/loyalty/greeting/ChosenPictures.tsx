/*
 * Lays the chosen categories' pictures in a row that scrolls sideways, each in a bordered circle
 * and labelled with its title. Later siblings would normally cover earlier ones, so a falling
 * zIndex turns that order round.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import type { PreferenceCategory } from './preferences';

/** What was chosen, as overlapping circles; the first lies on top. */
export function ChosenPictures({ chosen }: { chosen: PreferenceCategory[] }) {
  // With three choices the zIndex runs 3, 2, 1, and the second and third circle move left over
  // their neighbour.
  const styles = circleStyles(usePalette());
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
      {chosen.map(({ id, title, imageUrl }, place) => (
        <View key={id} style={[styles.circle, place > 0 && styles.next, { zIndex: chosen.length - place }]}>
          <HalwenImageUri source={imageUrl} width={widthPx(66)} height={widthPx(66)} label={title} />
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The radius is half the side, which makes the circle. `flexGrow: 0` keeps the ScrollView from
 * taking spare height.
 */
const circleStyles = themed((palette) =>
  StyleSheet.create({
    strip: { flexGrow: 0, maxWidth: '100%', marginTop: heightPx(16) },
    circle: {
      width: widthPx(96),
      height: widthPx(96),
      borderWidth: 4,
      borderColor: palette.GrayWhite,
      borderRadius: widthPx(48),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.Gray300,
    },
    next: { marginLeft: -48 },
  }),
);
