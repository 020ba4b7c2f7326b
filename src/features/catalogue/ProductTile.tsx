import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import type { TileProduct } from '../../core/tileProduct';
import { settings } from '../../platform/settings';
import { themed, usePalette } from '../../shell/colorThemes';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { useOpenProduct } from '../../shell/useOpenProduct';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { Picture } from '../../shell/widgets/Picture';
import { PromotionLinks } from '../../shell/widgets/PromotionLink';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { CartButton } from '../cart/AddToCart';
import { pictureAddress } from '../content/contentLinks';
import { WishListHeart } from '../lists/FavouriteHeart';
import { MoreOptionsButton } from '../product/MoreOptions';
import { catalogueTexts } from './texts';

type ProductTileProps = TileProduct & {
  /** Units of the product in its cart, as `useCartLines` tells them. */
  cartCount: number | undefined;
  /** Keeps a line for the time of delivery, whether there is one or not. */
  showEta?: boolean;
  /** False leaves out the heart that puts the product among the favourites. */
  heartShown?: boolean;
  /** Width and margins. */
  style?: StyleProp<ViewStyle>;
};

/** A product in a strip or a grid: `<ProductTile {...listedProduct(record)} cartCount={…} />`. */
export function ProductTile(props: ProductTileProps) {
  const { id, brand, name, price, isSoldOut, isOnPromotion, cartCount, showEta, heartShown = true, style } = props;
  const openProduct = useOpenProduct();
  const styles = tileStyles(usePalette());
  const promotions = props.promotions.slice(0, 2);

  return (
    <View style={[styles.tile, showEta && styles.tall, style]}>
      {/* The text says and does the same; the picture only makes it easier to hit. */}
      <Pressable accessible={false} tabIndex={-1} onPress={() => openProduct(id)} style={styles.picture}>
        <HalwenImageUri source={wholeAddress(props.image)} width={widthPx(118)} height={widthPx(118)} />
        <Stickers paths={props.stickers} />
      </Pressable>
      {heartShown && <WishListHeart productSku={id} name={[brand, name].filter(Boolean).join(' ')} />}
      <View style={styles.about}>
        <PromotionLinks promotions={promotions} />
        <Touchable
          role="link"
          aria-label={[brand, name, price, isSoldOut && appConstants.OutOfStock].filter(Boolean).join(', ')}
          onPress={() => openProduct(id)}
        >
          <Text
            style={[styles.price, isOnPromotion && styles.promotional, { marginBottom: underPrice[promotions.length] }]}
          >
            {price}
          </Text>
          <Text style={styles.name} numberOfLines={3}>
            <Text style={styles.brand}>{brand}</Text>
            {brand && '\n'}
            {name}
          </Text>
        </Touchable>
      </View>
      {showEta && <Estimate {...props} />}
      <View style={styles.end}>
        <InCart {...props} />
        {!cartCount && <Rating text={props.rating} />}
      </View>
    </View>
  );
}

/** The search index may give whole addresses of our own pictures. */
export function wholeAddress(image: string | undefined) {
  const host = image?.match(/^https:\/\/([\w.-]+)\//)?.[1];
  return host && `.${host}`.endsWith(`.${settings.linkDomain}`) ? image : pictureAddress({ url: image });
}

function Stickers({ paths }: { paths: string[] }) {
  const styles = tileStyles(usePalette());
  if (paths.length === 0) return null;
  return (
    <View style={styles.stickers}>
      {paths.map((url) => (
        <HalwenImageUri key={url} source={pictureAddress({ url })} width={widthPx(32)} height={widthPx(32)} />
      ))}
    </View>
  );
}

/** Medicine waits in a pharmacy: nothing is said of its delivery. */
function Estimate({ otcFlag, isSoldOut, estimate }: TileProduct) {
  const styles = tileStyles(usePalette());
  return (
    <View style={styles.eta}>
      {!otcFlag && (
        <Text numberOfLines={1} style={[styles.etaText, isSoldOut && styles.soldOutOnline]}>
          {isSoldOut ? catalogueTexts.SoldOutOnline : estimate}
        </Text>
      )}
    </View>
  );
}

/** What the cart holds of the product, and the way to put it there. */
function InCart(props: ProductTileProps) {
  const { isSoldOut, cartCount, id, sku, otcFlag, showFind, brand, name, image } = props;
  const styles = tileStyles(usePalette());
  if (isSoldOut) return <MoreOptionsButton {...{ id, brand, name, showFind, otcFlag }} picture={wholeAddress(image)} />;
  return (
    <CartButton
      stock
      sku={sku}
      otcFlag={otcFlag}
      count={cartCount}
      name={[brand, name].filter(Boolean).join(' ')}
      iconSize={12}
      trackBarStyle={styles.track}
      iconContainerStyle={styles.step}
    />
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

/** Brand and name stand on one level in all tiles of a row, whether no, one or two links stand above the price. */
const underPrice = [fontPx(18), fontPx(5), 0];
const aboutHeight = fontPx(110);
const etaHeight = heightPx(34);

/** All tiles are as high as this, whatever they tell, so that a list knows the place of each. */
export const tileHeight = 2 * (widthPx(12) + 1) + widthPx(118) + aboutHeight + heightPx(24);
/** With the line for the time of delivery. */
export const tallTileHeight = tileHeight + etaHeight;

const tileStyles = themed((palette) =>
  StyleSheet.create({
    tile: {
      width: widthPx(162.5),
      height: tileHeight,
      padding: widthPx(12),
      borderRadius: widthPx(8),
      borderWidth: 1,
      borderColor: palette.Line,
      backgroundColor: palette.GrayWhite,
    },
    tall: { height: tallTileHeight },
    picture: { alignItems: 'center' },
    stickers: { position: 'absolute', top: 0, right: 0 },
    about: { height: aboutHeight, justifyContent: 'flex-end' },
    price: {
      fontFamily: 'ITCAvantGardeStd-Demi',
      fontSize: fontPx(14),
      lineHeight: fontPx(20),
      letterSpacing: 0.1,
      fontVariant: ['tabular-nums'],
      color: palette.PrimaryColor,
    },
    promotional: { color: palette.Red800 },
    brand: { ...typeScale.pill, color: palette.PrimaryDarkColor },
    name: { height: fontPx(58), ...typeScale.small, color: palette.Gray800 },
    eta: { height: etaHeight },
    etaText: { fontFamily: 'Roboto-Bold', fontSize: fontPx(12), lineHeight: fontPx(16), color: palette.Gray700 },
    soldOutOnline: { color: palette.Red800 },
    end: {
      height: heightPx(24),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    track: { width: widthPx(120), height: heightPx(24), padding: 2 },
    step: { width: heightPx(24) - 4, height: heightPx(24) - 4 },
    rating: { flexDirection: 'row', alignItems: 'center', gap: widthPx(4) },
    ratingText: { ...typeScale.small, color: palette.Gray800 },
  }),
);
