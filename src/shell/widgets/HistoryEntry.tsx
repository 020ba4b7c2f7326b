import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PictureSource } from '../../core/imageConstants';
import { themed, usePalette } from '../colorThemes';
import { heightPx, touchHeight, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { Picture } from './Picture';
import { Pill } from './Pill';
import { Text } from './Text';
import { Touchable } from './Touchable';

type HistoryEntryProps = {
  picture?: PictureSource;
  name: string;
  /** The small quiet line. */
  note?: ReactNode;
  /** With its sign and unit, as it shall be read. */
  amount: string;
  /** Ground of the amount, as "#RRGGBB". */
  color?: string;
  /** No line below. */
  isLast?: boolean;
  onPress?: () => void;
};

/** What was spent or earned at one time. */
export function HistoryEntry({ picture, name, note, amount, color, isLast, onPress }: HistoryEntryProps) {
  const styles = entryStyles(usePalette());
  const look = [styles.entry, !isLast && styles.lined];
  const content = (
    <>
      {!!picture && <Picture source={picture} width={widthPx(40)} height={widthPx(40)} />}
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        {!!note && <Text style={styles.note}>{note}</Text>}
      </View>
      <Pill isAmount color={color}>
        {amount}
      </Pill>
    </>
  );
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    <Touchable role="link" onPress={onPress} style={look}>
      {content}
    </Touchable>
  );
}

const entryStyles = themed((palette) =>
  StyleSheet.create({
    entry: {
      minHeight: touchHeight(heightPx(64)),
      paddingVertical: heightPx(8),
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(12),
    },
    lined: { borderBottomWidth: 1, borderBottomColor: palette.Line },
    texts: { flex: 1, minWidth: 0, gap: heightPx(2) },
    name: { ...typeScale.button, color: palette.PrimaryDarkColor },
    note: { ...typeScale.small, color: palette.Gray700 },
  }),
);
