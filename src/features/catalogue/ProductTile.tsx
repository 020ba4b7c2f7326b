import { Pressable, StyleSheet, View } from 'react-native';
import { BASE_URL } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { pageConstants } from '../../core/pageConstants';
import { useAppNavigation } from '../../shell/routes';
import { type ThemePalette, usePalette } from '../../shell/colorThemes';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { Text } from '../../shell/widgets/Text';
import { CartMark } from '../cart/CartMark';
import { isSoldOut, type MultiSkuProduct, priceText } from './multiSkuProducts';

type ProductTileProps = { product: MultiSkuProduct; cartCount: number };

/** One product of a strip: a press opens its page. */
export function ProductTile({ product, cartCount }: ProductTileProps) {
  const navigation = useAppNavigation();
  const styles = tileStyles(usePalette());
  const { brand, description, images = [], potentialPromotions, sku, code } = product;
  const name = product.name ?? description;
  const picture = (images[1] ?? images[0])?.url;
  const price = priceText(product);

  return (
    <Pressable
      role="link"
      aria-label={[brand, name, price, isSoldOut(product) && appConstants.OutOfStock].filter(Boolean).join(', ')}
      onPress={() =>
        navigation.push(pageConstants.ShoppingNavigator, {
          screen: pageConstants.ProductDetailsPage,
          params: { productCode: sku ?? code },
        })
      }
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    >
      <View style={styles.picture}>
        <HalwenImageUri source={picture && BASE_URL + picture} width={widthPx(118)} height={widthPx(118)} />
      </View>
      <Text style={[styles.price, potentialPromotions && styles.promotion]}>{price}</Text>
      <Text style={styles.brand} numberOfLines={1}>
        {brand}
      </Text>
      <Text style={styles.name} numberOfLines={2}>
        {name}
      </Text>
      {isSoldOut(product) ? (
        <Text style={styles.soldOut}>{appConstants.OutOfStock}</Text>
      ) : (
        <CartMark count={cartCount} />
      )}
    </Pressable>
  );
}

const tileStyles = (palette: ThemePalette) =>
  StyleSheet.create({
    tile: {
      width: widthPx(155.5),
      marginRight: widthPx(14),
      padding: widthPx(12),
      borderRadius: widthPx(8),
      borderWidth: 1,
      borderColor: '#E6EBF0',
      backgroundColor: palette.GrayWhite,
    },
    pressed: { opacity: 0.6 },
    picture: { alignItems: 'center', marginBottom: heightPx(12) },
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
      fontFamily: 'Roboto-Medium',
      fontSize: fontPx(14),
      lineHeight: fontPx(20),
      color: palette.PrimaryDarkColor,
    },
    name: {
      minHeight: fontPx(32),
      fontFamily: 'Roboto-Regular',
      fontSize: fontPx(12),
      lineHeight: fontPx(16),
      color: palette.Gray800,
    },
    soldOut: {
      marginTop: heightPx(8),
      fontFamily: 'Roboto-Medium',
      fontSize: fontPx(12),
      lineHeight: fontPx(16),
      color: palette.Gray700,
    },
  });
