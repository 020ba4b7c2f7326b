import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import type { TileProduct } from '../../core/tileProduct';
import { themed, usePalette } from '../../shell/colorThemes';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { useOpenProduct } from '../../shell/useOpenProduct';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { CartButton } from '../cart/AddToCart';
import { pictureAddress } from '../content/contentLinks';

type RecommendedProductProps = { product: TileProduct; cartCount: number | undefined };

/** A product in one row: a press on its picture or its name opens its page. */
export function RecommendedProduct({ product, cartCount }: RecommendedProductProps) {
  const openProduct = useOpenProduct();
  const styles = rowStyles(usePalette());
  const { id, brand, name, image, price, isSoldOut, isOnPromotion } = product;

  return (
    <View style={styles.row}>
      <Touchable
        role="link"
        aria-label={[brand, name].filter(Boolean).join(', ')}
        onPress={() => openProduct(id)}
        style={styles.product}
      >
        <View style={styles.picture}>
          <HalwenImageUri source={image && pictureAddress({ url: image })} width={widthPx(40)} height={widthPx(40)} />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.brand}>
            {brand}
          </Text>
          <Text numberOfLines={2} style={styles.description}>
            {name}
          </Text>
        </View>
      </Touchable>
      <View style={styles.amount}>
        {isOnPromotion && <Text style={styles.promotion}>{appConstants.OnPromotion}</Text>}
        <Text style={[styles.price, isOnPromotion && styles.reduced]}>{price}</Text>
      </View>
      <CartButton
        type="algolia"
        stock={!isSoldOut}
        sku={product.sku}
        otcFlag={product.otcFlag}
        count={cartCount}
        name={[brand, name].filter(Boolean).join(' ')}
        iconSize={12}
        cartMainStyle={styles.stepper}
        trackBarStyle={styles.track}
      />
    </View>
  );
}

const rowStyles = themed((palette) =>
  StyleSheet.create({
    row: {
      width: widthPx(311),
      minHeight: heightPx(66),
      marginTop: heightPx(16),
      padding: widthPx(8),
      flexDirection: 'row',
      alignItems: 'center',
      borderRadius: widthPx(8),
      backgroundColor: palette.Gray300,
    },
    product: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    picture: {
      width: widthPx(48),
      height: widthPx(48),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: widthPx(4),
      backgroundColor: palette.GrayWhite,
    },
    texts: { flex: 1, marginHorizontal: widthPx(4) },
    brand: {
      ...typeScale.smallButton,
      color: palette.PrimaryDarkColor,
    },
    description: { ...typeScale.small, color: palette.Gray800 },
    amount: { minWidth: widthPx(62), alignItems: 'flex-end' },
    promotion: { fontFamily: 'Roboto-Regular', fontSize: fontPx(10), lineHeight: fontPx(14), color: palette.Red800 },
    price: {
      fontFamily: 'ITCAvantGardeStd-Demi',
      fontSize: fontPx(13),
      lineHeight: fontPx(18),
      fontVariant: ['tabular-nums'],
      color: palette.PrimaryColor,
    },
    reduced: { color: palette.Red800 },
    stepper: { width: widthPx(78), alignItems: 'flex-end' },
    track: { width: widthPx(75), backgroundColor: palette.Line },
  }),
);
