import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { useOpenProduct } from '../../shell/useOpenProduct';
import { CheckBox } from '../../shell/widgets/CheckBox';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { Pill } from '../../shell/widgets/Pill';
import { PromotionLinks } from '../../shell/widgets/PromotionLink';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { CartButton } from '../cart/AddToCart';
import { pictureAddress } from '../content/contentLinks';
import type { ListedProduct } from './listContents';
import { SlidingRow } from './SlidingRow';
import { listTexts } from './texts';

type ListedProductRowProps = {
  product: ListedProduct;
  cartCount: number | undefined;
  /** What the cart saves on it. */
  saving?: string;
  /** Undefined outside the edit mode. */
  isSelected?: boolean;
  onSelect: () => void;
  /** Slid to the left, the row offers this. */
  onMove?: () => void;
};

/** A product of a list, with its price and its place in the cart. */
export function ListedProductRow({ onMove, ...props }: ListedProductRowProps) {
  const { PrimaryLighterColor } = usePalette();
  const card = <ProductCard {...props} />;
  if (!onMove) return card;
  const name = [listTexts.MoveOne, nameOf(props.product)].join(', ');
  const look = { picture: imageConstants.MoveList, text: listTexts.MoveOne, color: PrimaryLighterColor };
  return <SlidingRow actions={[{ name, ...look, onPress: onMove }]}>{card}</SlidingRow>;
}

const nameOf = ({ brand, name }: ListedProduct) => [brand, name].filter(Boolean).join(' ');

function ProductCard({ product, cartCount, saving, isSelected, onSelect }: Omit<ListedProductRowProps, 'onMove'>) {
  const openProduct = useOpenProduct();
  const palette = usePalette();
  const styles = cardStyles(palette);
  const { id, sku, brand, name, price, isSoldOut, otcFlag } = product;

  return (
    <View style={styles.card}>
      {isSelected !== undefined && (
        <CheckBox aria-label={nameOf(product)} checked={isSelected} handleCheckList={onSelect} style={styles.box} />
      )}
      <View style={styles.picture}>
        {!!product.image && (
          <HalwenImageUri source={pictureAddress({ url: product.image })} width={pictureSize} height={pictureSize} />
        )}
        <View style={styles.stickers}>
          {product.stickers.map((url) => (
            <HalwenImageUri key={url} source={pictureAddress({ url })} width={widthPx(24)} height={widthPx(24)} />
          ))}
        </View>
      </View>
      <View style={styles.about}>
        <Touchable role="link" onPress={() => openProduct(id)}>
          <Text style={styles.brand}>{brand}</Text>
          <Text numberOfLines={3} style={styles.name}>
            {name || brand}
          </Text>
        </Touchable>
        {saving ? (
          <Text style={styles.saving}>{appConstants.YouSaveR + saving}</Text>
        ) : (
          <PromotionLinks promotions={product.promotions} />
        )}
        <View style={styles.end}>
          <Text style={[styles.price, (saving || product.isOnPromotion) && styles.promotional]}>{price}</Text>
          {isSoldOut && !cartCount ? (
            <Pill color={palette.Gray450}>{appConstants.OutOfStock}</Pill>
          ) : (
            <CartButton
              sku={sku}
              count={cartCount}
              otcFlag={otcFlag}
              stock={!isSoldOut}
              text={appConstants.AddToCart}
              name={nameOf(product)}
            />
          )}
        </View>
      </View>
    </View>
  );
}

const pictureSize = widthPx(72);

const cardStyles = themed((palette) =>
  StyleSheet.create({
    card: {
      minHeight: heightPx(104),
      padding: widthPx(16),
      borderRadius: 8,
      flexDirection: 'row',
      gap: widthPx(12),
      backgroundColor: palette.GrayWhite,
    },
    box: { marginHorizontal: 0, alignSelf: 'center' },
    picture: { width: pictureSize, height: pictureSize },
    stickers: { position: 'absolute', top: 0, right: 0 },
    about: { flex: 1 },
    brand: { ...typeScale.smallButton, color: palette.PrimaryDarkColor },
    name: { marginTop: heightPx(2), ...typeScale.body, color: palette.Gray800 },
    saving: { ...typeScale.pill, color: palette.Red500 },
    end: {
      flexGrow: 1,
      minHeight: widthPx(32), // the stepper's, which may come
      marginTop: heightPx(8),
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'space-between',
      gap: widthPx(8),
    },
    price: { ...typeScale.price, color: palette.PrimaryColor },
    promotional: { color: palette.Red800 },
  }),
);
