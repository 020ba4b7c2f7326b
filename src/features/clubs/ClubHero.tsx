import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { pictureAddress } from '../content/contentLinks';
import type { CmsPicture } from '../content/contentPage';

type ClubHeroProps = {
  media?: CmsPicture | null;
  logo?: CmsPicture | null;
  /** With a larger logo, on a member's own page. */
  isLarge?: boolean;
  /** Stands beside the lower half of the logo. */
  children?: ReactNode;
};

/** A picture from edge to edge, and the logo that reaches over its lower edge. */
export function ClubHero({ media, logo, isLarge, children }: ClubHeroProps) {
  const styles = heroStyles(usePalette());
  return (
    <View>
      <HalwenImageUri source={pictureAddress(media)} width="100%" height={heightPx(260)} resizeMode="cover" />
      <View style={styles.below}>{children}</View>
      <View style={[styles.logo, isLarge && styles.large]}>
        <HalwenImageUri source={pictureAddress(logo)} width="100%" height="100%" resizeMode="cover" />
      </View>
    </View>
  );
}

const logoSize = widthPx(112);
const overhang = widthPx(60);
const gap = widthPx(20);

const heroStyles = themed((palette) =>
  StyleSheet.create({
    logo: {
      position: 'absolute',
      left: widthPx(16),
      bottom: gap,
      width: logoSize,
      height: logoSize,
      borderWidth: 1,
      borderRadius: 12,
      borderColor: '#FFFFFF',
      overflow: 'hidden',
      backgroundColor: palette.GrayWhite,
    },
    large: { width: widthPx(119), height: widthPx(119), borderWidth: 4 },
    below: {
      minHeight: overhang + gap,
      paddingBottom: gap,
      paddingLeft: widthPx(16) + logoSize + widthPx(20),
      paddingRight: widthPx(16),
      justifyContent: 'center',
    },
  }),
);
