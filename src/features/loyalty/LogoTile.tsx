/*
 * Draws the square that holds a logo and whatever stands under it, and makes the whole of it one
 * link. The caller gives the content as children, which are centred and stacked with a gap.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { Touchable } from '../../shell/widgets/Touchable';

type LogoTileProps = {
  /**
   * What a screen reader says for the tile, so it should also tell any state that the content
   * shows.
   */
  name?: string;
  onPress: () => void;
  /** On white the tile needs a line around it. */
  isOnWhite?: boolean;
  children: ReactNode;
};

/** A partner's or a club's square. */
export function LogoTile({ name, onPress, isOnWhite, children }: LogoTileProps) {
  const styles = tileStyles(usePalette());
  return (
    <Touchable role="link" aria-label={name} onPress={onPress} style={[styles.tile, isOnWhite && styles.lined]}>
      {children}
    </Touchable>
  );
}

/**
 * Both sides go through `widthPx`, since a height from `heightPx` could make the tile other than
 * square.
 */
const tileStyles = themed((palette) =>
  StyleSheet.create({
    tile: {
      width: widthPx(160),
      height: widthPx(160),
      borderRadius: 16,
      alignItems: 'center',
      justifyContent: 'center',
      gap: heightPx(16),
      backgroundColor: palette.GrayWhite,
    },
    lined: { borderWidth: 1, borderColor: palette.Line },
  }),
);
