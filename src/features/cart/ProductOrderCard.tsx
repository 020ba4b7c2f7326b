import { Pressable, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { moneyText, toCents } from '../../core/money';
import { recordsIn } from '../../core/records';
import { type CatalogueRecord, estimateText, type Promotion } from '../../core/tileProduct';
import { themed, usePalette } from '../../shell/colorThemes';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { useOpenProduct } from '../../shell/useOpenProduct';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { Picture } from '../../shell/widgets/Picture';
import { Pill } from '../../shell/widgets/Pill';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { pictureAddress } from '../content/contentLinks';
import { CartButton } from './AddToCart';

export type ProductOrderCardProps = {
  /** The product's code: it opens its page, and names it in the cart. */
  code: string;
  /** Below the back end's address. */
  imageUrl?: string;
  /** The first sticker of each stands on the picture. */
  potentialPromotions?: Promotion[] | null;
  /** Sent by its maker, not by us. */
  dropShip?: boolean;
  brand?: string;
  title?: string;
  /** The words around the days of delivery. With them a line is kept for that, whether the days are known or not. */
  etaStrings?: { start: string; end: string };
  etaDetails?: CatalogueRecord['ETADetails'];
  /** What a promotion takes off the line. */
  promotionalDiscount?: string | number | null;
  /** There was less in stock than asked for. */
  modifiedProduct?: boolean;
  totalPrice?: string | number;
  quantity: number;
  /** "Cart": the quantity can be changed, and the line removed. Else they only tell. */
  type?: 'Cart';
  /** Medicine, in its own cart. */
  otcFlag?: boolean;
  onRemove?: (code: string) => void;
  /** What a change of the quantity brought. */
  onUpdate?: (message: string, color: string) => void;
  loaderHandle?: boolean;
  loaderHandleFunction?: () => void;
};

/** A product with its quantity and price, as a line of a cart or of an order. */
export function ProductOrderCard(props: ProductOrderCardProps) {
  const { code, brand, title, etaStrings, etaDetails, type, quantity, onRemove } = props;
  const openProduct = useOpenProduct();
  const styles = cardStyles(usePalette());
  const name = [brand, title].filter(Boolean).join(', ');

  return (
    <View role="group" aria-label={name} style={styles.row}>
      {/* The text says and does the same. */}
      <Pressable accessible={false} tabIndex={-1} onPress={() => openProduct(code)} style={styles.picture}>
        <ProductPicture {...props} />
      </Pressable>
      <View style={styles.about}>
        <View style={styles.upper}>
          <Touchable role="link" aria-label={name} onPress={() => openProduct(code)} style={styles.texts}>
            {!!brand && <Text style={styles.brand}>{brand}</Text>}
            <Text style={styles.title}>{title}</Text>
            {etaStrings && <Text style={styles.eta}>{estimateText(etaDetails, etaStrings)}</Text>}
          </Touchable>
          {type === 'Cart' && (
            <Touchable
              role="button"
              aria-label={`${appConstants.Remove}, ${name}`}
              onPress={() => onRemove?.(code)}
              style={styles.remove}
            >
              <Picture source={imageConstants.CloseSmallCart} width={widthPx(24)} height={widthPx(24)} />
            </Touchable>
          )}
        </View>
        <View style={styles.lower}>
          <Price {...props} />
          {type === 'Cart' ? (
            <CartButton
              type="Cart"
              sku={code}
              count={quantity}
              otcFlag={props.otcFlag}
              name={name}
              loaderHandle={props.loaderHandle}
              loaderHandleFunction={props.loaderHandleFunction}
              onUpdate={(message, color) => props.onUpdate?.(message, color)}
            />
          ) : (
            <Pill>{`${appConstants.QuantityText} ${quantity ?? ''}`}</Pill>
          )}
        </View>
      </View>
    </View>
  );
}

function ProductPicture({ imageUrl, potentialPromotions, dropShip }: ProductOrderCardProps) {
  const styles = cardStyles(usePalette());
  const stickers = recordsIn(potentialPromotions).flatMap(({ stickerMediaUrls }) => stickerMediaUrls?.[0] ?? []);
  return (
    <>
      {!!imageUrl && (
        <HalwenImageUri source={pictureAddress({ url: imageUrl })} width={widthPx(81)} height={widthPx(104)} />
      )}
      <View style={styles.stickers}>
        {stickers.map((url) => (
          <HalwenImageUri key={url} source={pictureAddress({ url })} width={widthPx(24)} height={widthPx(24)} />
        ))}
      </View>
      {dropShip && (
        <Picture source={imageConstants.ReturnsLogo} width={widthPx(24)} height={widthPx(24)} style={styles.dropShip} />
      )}
    </>
  );
}

function Price({ promotionalDiscount, modifiedProduct, totalPrice }: ProductOrderCardProps) {
  const styles = cardStyles(usePalette());
  const isReduced = !!toCents(promotionalDiscount);
  return (
    <View style={styles.prices}>
      {isReduced && <Text style={styles.saving}>{appConstants.YouSaveR + promotionalDiscount}</Text>}
      {modifiedProduct && <Text style={styles.lowStock}>{appConstants.LowStock}</Text>}
      <Text style={[styles.price, modifiedProduct && styles.orange, isReduced && styles.red]}>
        {moneyText(toCents(totalPrice) ?? 0)}
      </Text>
    </View>
  );
}

const cardStyles = themed((palette) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: widthPx(12) },
    picture: { width: widthPx(88), height: widthPx(104), alignItems: 'center', justifyContent: 'center' },
    stickers: { position: 'absolute', top: 0, right: 0, gap: heightPx(4) },
    dropShip: { position: 'absolute', left: 0, bottom: 0 },
    about: { flex: 1, minHeight: widthPx(104), justifyContent: 'space-between', gap: heightPx(8) },
    upper: { flexDirection: 'row', gap: widthPx(8) },
    texts: { flex: 1 },
    brand: { ...typeScale.button, color: palette.PrimaryDarkColor },
    title: { ...typeScale.body, color: palette.Gray800 },
    eta: { fontFamily: 'Roboto-Bold', fontSize: fontPx(12), lineHeight: fontPx(20), color: palette.Gray700 },
    remove: { padding: 10, margin: -10, alignSelf: 'flex-start' },
    lower: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: widthPx(8) },
    prices: { flexShrink: 1 },
    saving: { ...typeScale.pill, color: palette.Red500 },
    lowStock: { ...typeScale.pill, color: '#FF8800' },
    price: { ...typeScale.price, color: palette.PrimaryColor },
    orange: { color: '#FF8800' },
    red: { color: palette.Red800 },
  }),
);
