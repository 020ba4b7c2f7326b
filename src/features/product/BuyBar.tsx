import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { moneyText } from '../../core/money';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, touchHeight, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { useKeptClear } from '../../shell/widgets/keptClear';
import { PriceBar } from '../../shell/widgets/PriceBar';
import { Text } from '../../shell/widgets/Text';
import { CartButton } from '../cart/AddToCart';
import { useCartLines } from '../cart/useCartLines';
import { findInStore } from './findInStore';
import { isInStores, isSoldOut, type PdpData, priceOf, soughtProduct } from './product';
import { productTexts } from './texts';

type BuyBarProps = { product: PdpData; notifyMe: () => void };

/** Stays below the product's page: its price, and the way into the cart or around an empty shelf. */
export function BuyBar({ product, notifyMe }: BuyBarProps) {
  const countInCart = useCartLines();
  const palette = usePalette();
  const styles = barStyles(palette);
  const { code, otcFlag = false } = product;
  const price = priceOf(product);

  return (
    <View ref={useKeptClear()} style={styles.bar}>
      <PriceBar>
        <View style={styles.row}>
          <Text style={[styles.price, !!product.potentialPromotions && styles.promotional]}>{moneyText(price)}</Text>
          <Text style={styles.eBucks}>
            {appConstants.EB}
            {!!price && Math.round(price / 10)}
          </Text>
        </View>
        {isSoldOut(product) ? (
          <SoldOutActions product={product} notifyMe={notifyMe} />
        ) : (
          <CartButton
            stock
            type="PDP"
            sku={code}
            count={countInCart(code, otcFlag)}
            otcFlag={otcFlag}
            buttonColor={otcFlag ? palette.Green900 : palette.PrimaryColor}
            iconSize={24}
            trackBarStyle={styles.track}
            iconContainerStyle={styles.step}
            textStyle={styles.count}
          />
        )}
      </PriceBar>
    </View>
  );
}

function SoldOutActions({ product, notifyMe }: BuyBarProps) {
  const { GrayWhite } = usePalette();
  const styles = barStyles(usePalette());
  const canFind = isInStores(product);
  return (
    <>
      <Text style={styles.soldOut}>{productTexts.SoldOutOnline}</Text>
      <View style={styles.actions}>
        {canFind && (
          <CustomButton styles={styles.action} onPress={() => findInStore(soughtProduct(product))}>
            {appConstants.FindInStore}
          </CustomButton>
        )}
        <CustomButton type="pharmacyWhite" color={GrayWhite} styles={styles.action} onPress={notifyMe}>
          {canFind ? productTexts.NotifyMe : productTexts.NotifyMeWhenAvailable}
        </CustomButton>
      </View>
    </>
  );
}

const barStyles = themed((palette) => {
  const height = touchHeight(heightPx(52));
  return StyleSheet.create({
    // The page goes on behind its round corners.
    bar: { marginTop: -16, zIndex: 1 },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: widthPx(16) },
    price: { ...typeScale.title, fontVariant: ['tabular-nums'], color: palette.PrimaryDarkColor },
    promotional: { color: palette.Red800 },
    eBucks: { ...typeScale.link, color: palette.Gray700 },
    // As large as the button whose place it takes.
    track: { width: widthPx(343), height },
    step: { width: height - 2 * widthPx(4), height: height - 2 * widthPx(4) },
    count: { ...typeScale.price },
    soldOut: { ...typeScale.body, color: palette.Gray800 },
    actions: { flexDirection: 'row', gap: widthPx(8) },
    action: { flex: 1, width: undefined },
  });
});
