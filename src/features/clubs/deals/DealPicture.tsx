/*
 * Draws one deal as a card: picture, shade, words, sticker and whatever the caller hands in as
 * children. Each of the four fields it takes from the deal may be missing or empty; the picture is
 * then replaced by an image of its own, the others are left out. The layers lie in the order of
 * the markup, so the picture and its shade have to come before the words.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import type { Promo } from '../../loyalty/promotions';

type DealPictureProps = {
  deal: Promo;
  /**
   * Used as it comes: the caller does the scaling, as with widthPx(360) in the deck and
   * widthPx(320) on the page of a deal.
   */
  height: number;
  /**
   * Not scaled either. The deck passes 20, the same radius as its card style has, so that the
   * card's shadow follows these corners.
   */
  radius: number;
  stickerSize: number;
  /** Stands below the words. */
  children?: ReactNode;
};

/** A deal as it is offered: its picture, what it is called and what it brings. */
export function DealPicture({ deal, height, radius, stickerSize, children }: DealPictureProps) {
  const { promotionName, promotionDesc, dealsImg, stickerURL } = deal;
  const styles = dealStyles(usePalette());
  return (
    <View style={[styles.deal, { height, borderRadius: radius }]}>
      <View style={styles.picture}>
        {dealsImg ? (
          <HalwenImageUri source={dealsImg} width="100%" height="100%" resizeMode="cover" />
        ) : (
          <View style={styles.noPicture}>
            <Picture source={imageConstants.No_Image} width={widthPx(96)} height={widthPx(96)} />
          </View>
        )}
        {/* The words can be read on a pale picture too. */}
        <LinearGradient colors={['rgba(0,0,0,0.5)', 'rgba(0,0,0,0)']} style={styles.shade} />
      </View>
      <View style={styles.words}>
        {!!promotionName && (
          <Text numberOfLines={2} style={styles.name}>
            {promotionName}
          </Text>
        )}
        {!!promotionDesc && (
          <Text role="heading" numberOfLines={5} style={styles.headline}>
            {promotionDesc}
          </Text>
        )}
      </View>
      {!!stickerURL && (
        <View style={styles.sticker}>
          <HalwenImageUri source={stickerURL} width={stickerSize} height={stickerSize} />
        </View>
      )}
      {children}
    </View>
  );
}

/**
 * The words' View is rendered even when it is empty, because space-between needs two children in
 * the flow to keep the caller's button at the bottom. Picture and sticker are absolute and don't
 * count. The words end 24 + 70 = 94 from the right edge, while a sticker of 70 reaches 12 + 70 =
 * 82, so they don't meet.
 */
const dealStyles = themed((palette) =>
  StyleSheet.create({
    deal: {
      padding: widthPx(24),
      overflow: 'hidden',
      justifyContent: 'space-between',
      alignItems: 'flex-start',
      backgroundColor: palette.PrimaryDarkColor,
    },
    picture: StyleSheet.absoluteFill,
    shade: { position: 'absolute', top: 0, left: 0, right: 0, height: '60%' },
    // Out of the way of the words and of what stands below them.
    noPicture: { position: 'absolute', right: widthPx(24), bottom: widthPx(24) },
    words: { alignSelf: 'stretch', marginRight: widthPx(70), gap: widthPx(4) },
    name: { ...typeScale.lead, color: '#FFFFFF' },
    headline: { ...typeScale.title, color: '#FFFFFF' },
    sticker: { position: 'absolute', top: widthPx(12), right: widthPx(12) },
  }),
);
