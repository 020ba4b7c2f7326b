/*
 * Thanks the customer for an order and shows its products, prices and address. The hook
 * useOrderConfirmation supplies the order, and its state decides what stands below the header: a
 * spinner, an error notice, a shopping order or a medicine order. The two kinds share the frame,
 * the panel and the address block but differ in their wording and rows. Leaving by the cross also
 * stores which other cart the shop should remind of.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { Utility } from '../../core/Utility';
import { useDeadBackKey } from '../../platform/backKey';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { PageNotice } from '../../shell/widgets/PageNotice';
import { TotalRow } from '../../shell/widgets/TotalRow';
import { DeliveryAddress } from './DeliveryAddress';
import { OrderFrame } from './OrderFrame';
import { OrderPrices, PayInStoreNote, PaymentPanel } from './OrderParts';
import { amountText, type OrderPlace } from './orderRecords';
import { CallCentreButton, ReturnOptions } from './ReturnOptions';
import { MedicineProducts, SourcedProducts } from './SourcedProducts';
import { orderTexts } from './texts';
import { type PlacedOrder, useOrderConfirmation } from './useOrderConfirmation';

/** Thanks for an order that was just placed. What was paid for lies behind it, so that only the cross leads on. */
export function ShoppingOrderConfirmationPage({ route, navigation }: PageProps<'ShoppingOrderConfirmationPage'>) {
  // The value of placed has three states: undefined while the order is still awaited, null when it
  // could not be confirmed, and an object once there is something to show. The checks below
  // compare strictly, because a loose comparison would show the spinner and the notice together.
  const { placed, isMedicine } = useOrderConfirmation(route.params ?? {});
  const palette = usePalette();
  const styles = pageStyles(palette);
  useDeadBackKey();

  // The reminder is for the cart that was not paid for: after medicine it is 'shoppingCart', after
  // a shopping order 'otcCart'. The page then goes to the landing page of the shop by name instead
  // of one step back, since what was paid for lies behind it.
  const onBack = () => {
    // The Shop tab reminds of what waits in the other cart.
    const otherCart = isMedicine ? appConstants.ShoppingCartText : appConstants.OTCCart;
    Utility.setValue(dBConstants.TwoCartNotification, otherCart);
    navigation.navigate('Shop', { screen: pageConstants.ShoppingLandingPage });
  };

  // The title is drawn in each state, so before the number is known it shows just its prefix. The
  // colour of the page is also given to the header, so that the two look like one surface.
  return (
    <View style={styles.page}>
      <Header leftHelp close onBack={onBack} color={styles.page.backgroundColor}>
        {(isMedicine ? orderTexts.Rfm : orderTexts.Order) + numberOf(placed)}
      </Header>
      {placed === undefined && (
        <View accessible role="progressbar" aria-label={appConstants.Loading} style={styles.loading}>
          <ActivityIndicator size="large" color={palette.PrimaryColor} />
        </View>
      )}
      {placed === null && (
        <PageNotice
          role="alert"
          picture={imageConstants.ErrorScenario}
          title={errorConstants.ErrorInProcessingTheStatusOfYourTransaction}
          note={orderTexts.OrderUnclearNote}
          action={appConstants.MyOrders}
          onPress={() => navigation.navigate(pageConstants.ShoppingNavigator, { screen: pageConstants.MyOrderPage })}
        />
      )}
      {placed?.shopping && <ShoppingOrder {...placed} />}
      {placed?.medicine && <MedicineOrder {...placed} />}
    </View>
  );
}

/**
 * Uses || and not ??, so that an empty code also falls through to the next choice and at last to
 * the empty string. Null and undefined orders end there too, and a numeric code such as 5001 is
 * joined to the prefix as text.
 */
const numberOf = (placed?: PlacedOrder | null) =>
  placed?.shopping?.cart?.halwenOrderCode || placed?.medicine?.orderNumber || '';

/**
 * Draws a shopping order. The sentence about updates needs an email address and is left out
 * without one. The defaults for the cart and its parts let an incomplete answer be drawn with gaps
 * instead of throwing.
 */
function ShoppingOrder({ shopping, store, email }: Extract<PlacedOrder, { shopping: object }>) {
  const { cart = {}, customer, payment, deliveryMethod, delivery } = shopping;
  // The first delivery mode speaks for the whole order, in both its name and its fee.
  const { deliveryMode = '', deliveryFee } = cart.deliveryModes?.[0] ?? {};
  const addresses = delivery?.addresses ?? [];
  // Letter case is ignored, so 'Billing' and 'BILLING' both match. An address without a type does
  // not count as billing and can therefore be taken as the delivery address. If no such address
  // exists, that of the store is used.
  const isBilling = ({ type }: OrderPlace) => type?.toLowerCase() === 'billing';
  return (
    <OrderFrame
      type="shopping"
      status={{
        headline: appConstants.OrderBusyProcessing,
        animation: imageConstants.JSONProcessingOrder,
        sentence: email ? [appConstants.UpdateWhenStatusChange, email, '.'] : undefined,
      }}
    >
      <SourcedProducts cart={cart} />
      <PaymentPanel>
        <OrderPrices
          order={cart.orderDiscount}
          staff={cart.staffDiscount}
          promotions={cart.totalPromotionalDiscount}
          voucher={cart.voucherTotal}
          cashback={customer?.cashBack?.cashBackUsed}
          delivery={deliveryFee}
        />
        <TotalRow hasLine label={orderTexts.TotalPaid} amount={amountText(cart.totalPrice)} />
        <DeliveryAddress
          payType={payment?.payType}
          digitalOrder={deliveryMethod === 'Digital'}
          store={store}
          perklinePoints={cart.perklinePoints}
          deliveryMode={deliveryMode}
          deliveryAddress={addresses.find((address) => !isBilling(address)) ?? placeOf(store)}
          billingAddress={addresses.find(isBilling)}
        />
        <ReturnOptions />
        <CallCentreButton />
      </PaymentPanel>
    </OrderFrame>
  );
}

/**
 * Reshapes a store's address into the form the address block takes, where postalCode becomes
 * pinCode. For a store without an address the result is still an object, with its fields
 * undefined.
 */
const placeOf = ({ address }: PlacedOrder['store']): OrderPlace => ({
  line1: address?.line1,
  line2: address?.line2,
  town: address?.town,
  pinCode: address?.postalCode,
});

/**
 * Draws a medicine order, which is still to be paid for in the store. The frame therefore gets a
 * note about that, and the panel has a single total and the store, without discounts, a delivery
 * fee or advice on returns. The key productDetials is spelled as in the data and must stay so.
 */
function MedicineOrder({ medicine, store, email }: Extract<PlacedOrder, { medicine: object }>) {
  return (
    <OrderFrame
      status={{
        headline: appConstants.OrderBusyProcessing,
        animation: imageConstants.JSONProcessingOrder,
        sentence: email ? [appConstants.SentOrderConfirmation, email, '.'] : undefined,
      }}
      note={<PayInStoreNote />}
    >
      <MedicineProducts lines={medicine.productDetials} />
      <PaymentPanel>
        <TotalRow label={orderTexts.TotalInStore} amount={amountText(medicine.totalFare)} />
        <DeliveryAddress otcOrder store={store} />
      </PaymentPanel>
    </OrderFrame>
  );
}

/**
 * The loading block takes the height left under the header, which puts the spinner in the middle
 * of the page.
 */
const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  }),
);
