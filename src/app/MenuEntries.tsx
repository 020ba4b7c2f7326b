import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { PictureSource } from '../core/imageConstants';
import { themed, usePalette } from '../shell/colorThemes';
import { heightPx, widthPx } from '../shell/sizing';
import { typeScale } from '../shell/typeScale';
import { Picture } from '../shell/widgets/Picture';
import { Text } from '../shell/widgets/Text';
import { Touchable } from '../shell/widgets/Touchable';

type MenuEntryProps = { picture: PictureSource; text: string; onPress: () => void };

export function MenuRow({ picture, text, onPress, children }: MenuEntryProps & { children?: ReactNode }) {
  const styles = entryStyles(usePalette());
  return (
    <Touchable role="link" onPress={onPress} style={styles.row}>
      <Picture source={picture} width={widthPx(24)} height={widthPx(24)} />
      <Text style={styles.rowText}>{text}</Text>
      {children}
    </Touchable>
  );
}

export function MenuTile({ picture, text, onPress }: MenuEntryProps) {
  const styles = entryStyles(usePalette());
  return (
    <Touchable role="link" onPress={onPress} style={styles.tile}>
      <Picture source={picture} width={widthPx(24)} height={widthPx(24)} />
      <Text numberOfLines={1} style={styles.tileText}>
        {text}
      </Text>
    </Touchable>
  );
}

const entryStyles = themed((palette) =>
  StyleSheet.create({
    row: {
      minHeight: heightPx(60),
      paddingHorizontal: widthPx(12),
      borderBottomWidth: 1,
      borderBottomColor: palette.Gray80,
      flexDirection: 'row',
      alignItems: 'center',
    },
    rowText: {
      flexShrink: 1,
      marginLeft: widthPx(12),
      ...typeScale.link,
      color: palette.PrimaryDarkColor,
    },
    tile: {
      width: widthPx(88),
      height: heightPx(83),
      borderRadius: 8,
      alignItems: 'center',
      justifyContent: 'center',
      gap: heightPx(8),
      backgroundColor: palette.PrimaryBG,
    },
    tileText: {
      ...typeScale.pill,
      color: palette.PrimaryDarkColor,
    },
  }),
);
