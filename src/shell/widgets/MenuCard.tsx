import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { imageConstants, type PictureSource } from '../../core/imageConstants';
import { themed, usePalette } from '../colorThemes';
import { heightPx, touchHeight, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { Picture } from './Picture';
import { Text } from './Text';
import { Touchable } from './Touchable';

export type MenuCardEntry = {
  name: string;
  picture: PictureSource;
  onPress: () => void;
  /** In a red circle in place of the chevron. */
  count?: number;
};

type MenuCardProps = {
  heading?: string;
  entries?: MenuCardEntry[];
  /** Cards that stand under the heading in place of a menu, such as a `LeadingRow` with a switch. */
  children?: ReactNode;
};

/** A menu on the page's ground, under a small heading. */
export function MenuCard({ heading, entries = [], children }: MenuCardProps) {
  const styles = cardStyles(usePalette());
  return (
    <View>
      {!!heading && (
        <Text role="heading" style={styles.heading}>
          {heading}
        </Text>
      )}
      {children}
      {entries.length > 0 && (
        <View style={styles.card}>
          {entries.map((entry, place) => (
            <Entry key={entry.name} {...entry} isFirst={place === 0} />
          ))}
        </View>
      )}
    </View>
  );
}

function Entry({ name, picture, onPress, count, isFirst }: MenuCardEntry & { isFirst: boolean }) {
  const styles = cardStyles(usePalette());
  return (
    <Touchable role="link" onPress={onPress} style={styles.entry}>
      <Picture source={picture} width={widthPx(24)} height={widthPx(24)} />
      <View style={[styles.content, !isFirst && styles.lined]}>
        <Text style={styles.name}>{name}</Text>
        {count !== undefined ? (
          <View style={styles.badge}>
            <Text style={styles.count}>{count}</Text>
          </View>
        ) : (
          <Picture source={imageConstants.ChevronsmallRight} width={widthPx(16)} height={widthPx(16)} />
        )}
      </View>
    </Touchable>
  );
}

const cardStyles = themed((palette) =>
  StyleSheet.create({
    heading: {
      ...typeScale.pill,
      marginTop: heightPx(20),
      marginBottom: heightPx(8),
      letterSpacing: 0.6,
      color: palette.Gray700,
    },
    card: { borderRadius: 8, backgroundColor: palette.GrayWhite },
    entry: { paddingLeft: widthPx(16), flexDirection: 'row', alignItems: 'center', gap: widthPx(16) },
    content: {
      flex: 1,
      minHeight: touchHeight(heightPx(56)),
      paddingVertical: heightPx(8),
      paddingRight: widthPx(16),
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(8),
    },
    lined: { borderTopWidth: 1, borderTopColor: palette.Line },
    name: { ...typeScale.button, flex: 1, minWidth: 0, color: palette.PrimaryDarkColor },
    badge: {
      minWidth: widthPx(24),
      height: widthPx(24),
      paddingHorizontal: widthPx(6),
      borderRadius: widthPx(12),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.Red900,
    },
    count: { ...typeScale.pill, fontVariant: ['tabular-nums'], color: palette.GrayWhite },
  }),
);
