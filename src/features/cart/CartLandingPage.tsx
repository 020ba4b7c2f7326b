import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { recordsIn } from '../../core/records';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { heightPx } from '../../shell/sizing';
import { Feedback } from '../../shell/widgets/Feedback';
import { PageScroll } from '../../shell/widgets/PageScroll';
import { type ShoppingMode, useShoppingMode } from '../location/shoppingMode';
import { CartFailure } from './parts/CartFailure';
import { CartOrderComponent } from './parts/CartOrderComponent';
import { EmptyCart } from './parts/EmptyCart';
import { picturesOf, useCarts } from './useCarts';

/** The choice between the two carts. */
export function CartLandingPage({ navigation }: PageProps<'CartLandingPage'>) {
  const palette = usePalette();
  const styles = pageStyles(palette);
  const mode = useShoppingMode();
  const { carts, pictures, feedback, isReading, retry } = useCarts();
  const { shopping, medication, hasFailed, isVisitor = false } = carts ?? {};
  const isFilled = !!shopping || !!medication;
  const isEmpty = !!carts && !isFilled && !hasFailed;

  return (
    <View style={styles.page}>
      <Header close={!isEmpty} color={palette.GrayWhite}>
        {isEmpty ? appConstants.MyCart : appConstants.MyCarts}
      </Header>
      {isEmpty && <EmptyCart />}
      {!isFilled && !isEmpty && !isReading && <CartFailure isVisitor={isVisitor} retry={retry} />}
      {isFilled && (
        <PageScroll contentContainerStyle={styles.cards}>
          {shopping && (
            <CartOrderComponent
              title={appConstants.Shopping}
              description={placeText(mode)}
              descImage={imageConstants.CartBasket}
              productsGallery={pictures}
              totalPrice={shopping.totalPrice}
              viewCart={() =>
                navigation.push(pageConstants.ShoppingNavigator, { screen: pageConstants.ShoppingCartPage })
              }
            />
          )}
          {shopping && medication && <View style={styles.gap} />}
          {medication && (
            <CartOrderComponent
              title={appConstants.OverTheCounter}
              description={appConstants.OTCDescription}
              descImage={imageConstants.OtcCartImage}
              productsGallery={picturesOf(recordsIn(medication.products).map(({ imageURL }) => imageURL))}
              totalPrice={medication.totalPrice}
              viewCart={() => navigation.push(pageConstants.ShoppingNavigator, { screen: pageConstants.OTCCartPage })}
            />
          )}
        </PageScroll>
      )}
      <Feedback {...feedback} bgColor={palette.Red900} />
    </View>
  );
}

/** "Delivering to: 12 Main Road Claremont, Cape Town" */
function placeText(mode: ShoppingMode | null | undefined) {
  const place = mode?.code === '0' ? mode.data.selectedAddress?.replace(',', '') : mode?.data.displayName;
  if (!mode || !place?.trim()) return '';
  return (mode.code === '0' ? appConstants.DeliveringTo : appConstants.CollectingFrom) + place;
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    cards: { flexGrow: 1 },
    gap: { height: heightPx(8), backgroundColor: palette.PrimaryBG },
  }),
);
