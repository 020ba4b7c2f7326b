import { StyleSheet, View } from 'react-native';
import { BASE_URL } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { useAppNavigation } from '../../shell/routes';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { CartMark } from '../cart/CartMark';
import { pictureAddress } from '../content/contentLinks';
import { isSoldOut, type MultiSkuProduct, priceText, ratingText, stickersOf } from './multiSkuProducts';

type ProductTileProps = { product: MultiSkuProduct; cartCount: number };

/** One product of a strip: a press opens its page. */
export function ProductTile({ product, cartCount }: ProductTileProps) {
  const navigation = useAppNavigation();
  const styles = tileStyles(usePalette());
  const { brand, description, images = [], potentialPromotions, sku, code } = product;
  const name = product.name ?? description;
  const price = priceText(product);

  return (
    <Touchable
      role="link"
      aria-label={[brand, name, price, isSoldOut(product) && appConstants.OutOfStock].filter(Boolean).join(', ')}
      onPress={() =>
        navigation.push(pageConstants.ShoppingNavigator, {
          screen: pageConstants.ProductDetailsPage,
          params: { productCode: sku ?? code },
        })
      }
      style={styles.tile}
    >
      <View style={styles.picture}>
        <HalwenImageUri source={pictureAddress(images[1] ?? images[0])} width={widthPx(118)} height={widthPx(118)} />
      </View>
      <View style={styles.stickers}>
        {stickersOf(product).map((sticker) => (
          <HalwenImageUri key={sticker} source={BASE_URL + sticker} width={widthPx(32)} height={widthPx(32)} />
        ))}
      </View>
      <Text style={[styles.price, potentialPromotions && styles.promotion]}>{price}</Text>
      <Text style={styles.brand} numberOfLines={1}>
        {brand}
      </Text>
      <Text style={styles.name} numberOfLines={2}>
        {name}
      </Text>
      <View style={styles.end}>
        {isSoldOut(product) ? (
          <Text style={styles.soldOut}>{appConstants.OutOfStock}</Text>
        ) : (
          <CartMark count={cartCount} />
        )}
        {cartCount === 0 && <Rating text={ratingText(product)} />}
      </View>
    </Touchable>
  );
}

function Rating({ text }: { text: string }) {
  const styles = tileStyles(usePalette());
  if (!text) return null;
  return (
    <View style={styles.rating}>
      <Text style={styles.ratingText}>{text}</Text>
      <Picture source={imageConstants.Star} width={widthPx(12)} height={widthPx(12)} />
    </View>
  );
}

/** All tiles are as high as this, whatever they tell, so that their places can be kept: paddings, picture, lines. */
export const tileHeight = widthPx(142) + heightPx(24) + fontPx(84) + 2;

const tileStyles = themed((palette) =>
  StyleSheet.create({
    tile: {
      width: widthPx(155.5),
      height: tileHeight,
      marginRight: widthPx(14),
      padding: widthPx(12),
      borderRadius: widthPx(8),
      borderWidth: 1,
      borderColor: '#E6EBF0',
      backgroundColor: palette.GrayWhite,
    },
    picture: { alignItems: 'center', marginBottom: heightPx(12) },
    stickers: { position: 'absolute', top: widthPx(12), right: widthPx(12) },
    price: {
      fontFamily: 'ITCAvantGardeStd-Demi',
      fontSize: fontPx(14),
      lineHeight: fontPx(20),
      letterSpacing: 0.1,
      fontVariant: ['tabular-nums'],
      color: palette.PrimaryColor,
    },
    promotion: { color: palette.Red800 },
    brand: {
      marginTop: heightPx(4),
      ...typeScale.pill,
      color: palette.PrimaryDarkColor,
    },
    name: {
      height: fontPx(32),
      ...typeScale.small,
      color: palette.Gray800,
    },
    end: {
      height: fontPx(16),
      marginTop: heightPx(8),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    rating: { flexDirection: 'row', alignItems: 'center', gap: widthPx(4) },
    ratingText: { ...typeScale.small, color: palette.Gray800 },
    soldOut: {
      ...typeScale.pill,
      color: palette.Gray700,
    },
  }),
);
