import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, touchHeight, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CheckBox } from '../../../shell/widgets/CheckBox';
import { Text } from '../../../shell/widgets/Text';

type TickRowProps = {
  name: string;
  isTicked: boolean;
  onPress: () => void;
  /** Drawn in place of the name. */
  children?: ReactNode;
};

/** One of several values that can be chosen together. */
export function TickRow({ name, isTicked, onPress, children }: TickRowProps) {
  const styles = rowStyles(usePalette());
  return (
    // The box says and does the same; the row only makes it easier to hit.
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={[styles.row, isTicked && styles.ticked]}>
      {children ?? <Text style={styles.name}>{name}</Text>}
      <CheckBox aria-label={name} checked={isTicked} handleCheckList={onPress} style={styles.box} />
    </Pressable>
  );
}

const rowStyles = themed((palette) =>
  StyleSheet.create({
    row: {
      minHeight: touchHeight(heightPx(48)),
      marginHorizontal: widthPx(-16),
      paddingVertical: heightPx(8),
      paddingHorizontal: widthPx(16),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: widthPx(12),
    },
    ticked: { backgroundColor: palette.PrimaryBG },
    name: { ...typeScale.lead, flex: 1, color: palette.PrimaryDarkColor },
    box: { marginHorizontal: widthPx(4) },
  }),
);
