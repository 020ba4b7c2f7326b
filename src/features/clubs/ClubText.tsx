/*
 * Renders a club's title through Headlines and its description below, in colours of the current
 * palette. Both are optional: a missing or empty description adds no element at all, so neither
 * the gap nor the description's own top margin is spent on it.
 */
import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Text } from '../../shell/widgets/Text';
import { Headlines } from './Headlines';

/** Tells about a club: the lines of its title, and a text. */
export function ClubText({ title, description }: { title?: string; description?: string }) {
  const styles = textStyles(usePalette());
  return (
    <View style={styles.texts}>
      <Headlines title={title} />
      {!!description && <Text style={styles.description}>{description}</Text>}
    </View>
  );
}

const textStyles = themed((palette) =>
  StyleSheet.create({
    texts: { paddingHorizontal: widthPx(16), paddingBottom: heightPx(24), gap: heightPx(4) },
    description: { ...typeScale.lead, marginTop: heightPx(8), color: palette.Gray800 },
  }),
);
