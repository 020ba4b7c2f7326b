import { useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';
import { imageConstants } from '../../core/imageConstants';
import { recordsIn } from '../../core/records';
import { dragByMouse } from '../../platform/mouseDrag';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { PageDots } from '../../shell/widgets/PageDots';
import { Picture } from '../../shell/widgets/Picture';
import { Touchable } from '../../shell/widgets/Touchable';
import { pictureAddress } from '../content/contentLinks';
import { WishListHeart } from '../lists/FavouriteHeart';
import { type PdpData, picturesOf } from './product';
import { productTexts } from './texts';
import { showPicture } from './ZoomedPicture';

export const pictureSize = Math.min(widthPx(250), heightPx(280));

/** The pictures of a product, one at a time, with its heart and stickers. */
export function Gallery({ product }: { product: PdpData }) {
  const [shown, setShown] = useState(0);
  const styles = galleryStyles(usePalette());
  const pictures = picturesOf(product);
  const name = [product.brand, product.name].filter(Boolean).join(' ');

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setShown(Math.round(nativeEvent.contentOffset.x / nativeEvent.layoutMeasurement.width));

  return (
    <View style={styles.gallery}>
      {pictures.length === 0 && (
        <View style={styles.page}>
          <Picture source={imageConstants.No_Image} width={pictureSize} height={pictureSize} />
        </View>
      )}
      {pictures.length > 0 && (
        <ScrollView
          ref={dragByMouse}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={follow}
          style={styles.strip}
        >
          {pictures.map((source, place) => (
            <View key={source} style={styles.page}>
              <Touchable
                role="button"
                aria-label={`${productTexts.EnlargePicture} ${place + 1} / ${pictures.length}`}
                onPress={() => showPicture(source, name)}
              >
                <HalwenImageUri source={source} width={pictureSize} height={pictureSize} />
              </Touchable>
            </View>
          ))}
        </ScrollView>
      )}
      <View style={styles.dots}>{pictures.length > 1 && <PageDots count={pictures.length} active={shown} />}</View>
      <WishListHeart productSku={product.code} name={name} iconSize={24} style={styles.heart} />
      <Stickers {...product} />
    </View>
  );
}

function Stickers({ potentialPromotions, nonPromoStickerUrls }: PdpData) {
  const styles = galleryStyles(usePalette());
  const ofPromotions = recordsIn(potentialPromotions).flatMap(({ stickerMediaUrls }) => stickerMediaUrls?.[0] ?? []);
  return (
    <View style={styles.stickers}>
      {[...new Set([...ofPromotions, ...(nonPromoStickerUrls ?? [])])].map((url) => (
        <HalwenImageUri key={url} source={pictureAddress({ url })} width={widthPx(56)} height={widthPx(56)} />
      ))}
    </View>
  );
}

const galleryStyles = themed((palette) =>
  StyleSheet.create({
    gallery: { height: heightPx(375), backgroundColor: palette.GrayWhite },
    strip: { flex: 1, userSelect: 'none' },
    page: { width: widthPx(375), flex: 1, alignItems: 'center', justifyContent: 'center' },
    dots: { height: heightPx(32), justifyContent: 'center' },
    heart: { top: heightPx(8), left: widthPx(4) },
    stickers: {
      position: 'absolute',
      top: heightPx(12),
      right: widthPx(16),
      gap: heightPx(8),
      pointerEvents: 'none',
    },
  }),
);
