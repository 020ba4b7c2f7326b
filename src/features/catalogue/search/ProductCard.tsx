import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { moneyText, toCents } from '../../../core/money';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, touchHeight, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { useOpenProduct } from '../../../shell/useOpenProduct';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { CartButton } from '../../cart/AddToCart';
import { MoreOptionsButton } from '../../product/MoreOptions';
import { wholeAddress } from '../ProductTile';
import { searchTexts } from './texts';
import type { FoundProduct } from './useProductSearch';

type ProductCardProps = {
  product: FoundProduct;
  /** Units of the product in its cart, as `useCartLines` tells them. */
  count: number | undefined;
};

/** A found product as a row of a list. */
export function ProductCard({ product, count }: ProductCardProps) {
  const { id, sku, brand, name = '', image, isSoldOut, showFind, otcFlag } = product;
  const openProduct = useOpenProduct();
  const styles = cardStyles(usePalette());
  const { price, labels, isOnPromotion } = priceOf(product);

  return (
    <View style={styles.card}>
      <Touchable
        role="link"
        aria-label={[brand, name, ...labels, price].filter(Boolean).join(', ')}
        onPress={() => openProduct(id)}
        style={styles.product}
      >
        <View style={styles.picture}>
          <HalwenImageUri source={wholeAddress(image)} width={widthPx(40)} height={widthPx(40)} />
        </View>
        <View style={styles.names}>
          <Text numberOfLines={1} style={styles.brand}>
            {brand}
          </Text>
          <Text numberOfLines={2} style={styles.name}>
            {name.length > longestName ? `${name.slice(0, longestName)}...` : name}
          </Text>
        </View>
      </Touchable>
      {!count && (
        <View style={styles.prices}>
          {labels.map((label) => (
            <Text key={label} style={styles.label}>
              {label}
            </Text>
          ))}
          <Text style={[styles.price, isOnPromotion && styles.promotional]}>{price}</Text>
        </View>
      )}
      {isSoldOut ? (
        <View style={styles.options}>
          <MoreOptionsButton type="list" {...{ id, brand, name, showFind, otcFlag }} picture={wholeAddress(image)} />
        </View>
      ) : (
        <CartButton
          type="algolia"
          stock
          sku={sku}
          otcFlag={otcFlag}
          count={count}
          name={[brand, name].filter(Boolean).join(' ')}
          iconSize={12}
          trackBarStyle={styles.track}
        />
      )}
    </View>
  );
}

const longestName = 29;

/** Medicine that is sold out is not said to be: its pharmacies may have it. */
function priceOf({ hit, otcFlag }: FoundProduct) {
  const cents = toCents(hit.price);
  const isOut = !!hit.stockLevelStatus?.includes('out');
  const isOnPromotion = !!hit.stickerUrls?.length && !isOut;
  return {
    price: cents === undefined ? '' : moneyText(cents),
    isOnPromotion,
    labels: [...(isOut && !otcFlag ? [searchTexts.SoldOut] : []), ...(isOnPromotion ? [appConstants.OnPromotion] : [])],
  };
}

/** All rows are as high as this, so that a list knows the place of each. */
export const cardHeight = touchHeight(heightPx(76));

const cardStyles = themed((palette) =>
  StyleSheet.create({
    card: {
      height: cardHeight,
      paddingHorizontal: widthPx(16),
      borderBottomWidth: 1,
      borderBottomColor: palette.Line,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(12),
      backgroundColor: palette.GrayWhite,
    },
    product: { flex: 1, minWidth: 0, height: '100%', flexDirection: 'row', alignItems: 'center', gap: widthPx(8) },
    picture: { width: widthPx(48), height: widthPx(48), alignItems: 'center', justifyContent: 'center' },
    names: { flex: 1, minWidth: 0 },
    brand: { ...typeScale.pill, color: palette.PrimaryDarkColor },
    name: { ...typeScale.small, color: palette.Gray800 },
    prices: { alignItems: 'flex-end' },
    label: { ...typeScale.pill, color: palette.Red800 },
    price: { ...typeScale.markedAmount, color: palette.PrimaryColor },
    promotional: { color: palette.Red800 },
    options: { width: widthPx(32), alignItems: 'center' },
    track: { width: widthPx(88) },
  }),
);
