import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { imageConstants, type PictureSource } from '../../core/imageConstants';
import { themed, usePalette } from '../colorThemes';
import { heightPx, touchHeight, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { Picture } from './Picture';
import { pressedBySpace } from './press';
import { Text } from './Text';
import { Touchable } from './Touchable';

type LeadingRowProps = {
  name: string;
  /** The quiet line under the name. */
  note?: string;
  /** The quiet line is cut where it would go on below. */
  hasShortNote?: boolean;
  picture?: PictureSource;
  /** 24 unless said; pictures on a disc are 40. */
  pictureSize?: number;
  /** A white card of its own, for rows on the page's ground. Otherwise rows stand on white with lines between them. */
  isCard?: boolean;
  /** No line below. */
  isLast?: boolean;
  /** Makes it one of several to choose from, with a tick in place of the chevron. */
  isChosen?: boolean;
  /** Blue, for what isn't one of the listed things: "Choose another store". */
  isBlue?: boolean;
  /** Red, for promotions. */
  isRed?: boolean;
  /** "button" for what stays on the page. */
  role?: 'link' | 'button';
  /** Without it the row only tells, and has no chevron. */
  onPress?: () => void;
  /** Stands at the right in place of the chevron: a `Switch`. */
  children?: ReactNode;
};

/** A row with a name and a quiet line that leads on. */
export function LeadingRow({
  name,
  note,
  hasShortNote,
  picture,
  pictureSize = 24,
  isCard,
  isLast,
  isChosen,
  isBlue,
  isRed,
  role = 'link',
  onPress,
  children,
}: LeadingRowProps) {
  const styles = rowStyles(usePalette());
  const look = [styles.row, isCard ? styles.card : !isLast && styles.lined, isChosen && styles.chosen];
  const content = (
    <>
      {!!picture && <Picture source={picture} width={widthPx(pictureSize)} height={widthPx(pictureSize)} />}
      <View style={styles.texts}>
        {!!name && <Text style={[styles.name, isBlue && styles.blue, isRed && styles.red]}>{name}</Text>}
        {!!note && (
          <Text numberOfLines={hasShortNote ? 1 : undefined} style={styles.note}>
            {note}
          </Text>
        )}
      </View>
      {children ?? (onPress && <RowEnd isChosen={isChosen} />)}
    </>
  );

  if (!onPress) return <View style={look}>{content}</View>;
  if (isChosen === undefined) {
    return (
      <Touchable role={role} onPress={onPress} style={look}>
        {content}
      </Touchable>
    );
  }
  return (
    <Touchable role="radio" aria-checked={isChosen} onPress={onPress} {...pressedBySpace(onPress)} style={look}>
      {content}
    </Touchable>
  );
}

function RowEnd({ isChosen }: { isChosen?: boolean }) {
  if (isChosen === false) return null;
  const picture = isChosen ? imageConstants.Tick : imageConstants.ChevronRight;
  return <Picture source={picture} width={widthPx(24)} height={widthPx(24)} />;
}

const rowStyles = themed((palette) =>
  StyleSheet.create({
    row: {
      minHeight: touchHeight(heightPx(68)),
      paddingVertical: heightPx(12),
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(12),
    },
    lined: { borderBottomWidth: 1, borderBottomColor: palette.Line },
    card: { paddingHorizontal: widthPx(16), borderRadius: 8, backgroundColor: palette.GrayWhite },
    // The ground reaches beyond the texts, which stay in line with the other rows.
    chosen: {
      marginHorizontal: widthPx(-8),
      paddingHorizontal: widthPx(8),
      borderRadius: 8,
      borderBottomWidth: 0,
      backgroundColor: palette.Gray300,
    },
    texts: { flex: 1, gap: heightPx(2) },
    name: { ...typeScale.button, color: palette.PrimaryDarkColor },
    blue: { color: palette.PrimaryColor },
    red: { color: palette.Red800 },
    note: { ...typeScale.body, color: palette.Gray700 },
  }),
);
