import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { toCents } from '../../core/money';
import { pageConstants } from '../../core/pageConstants';
import { recordsIn } from '../../core/records';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { type PageProps, useAppNavigation } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Loader } from '../../shell/widgets/Loader';
import { MoneyRow } from '../../shell/widgets/MoneyRow';
import { PageFailure } from '../../shell/widgets/PageFailure';
import { PageNotice } from '../../shell/widgets/PageNotice';
import { SignInNotice } from '../../shell/widgets/SignInNotice';
import { TotalRow } from '../../shell/widgets/TotalRow';
import { DeliveryAddress } from './DeliveryAddress';
import { OrderFrame } from './OrderFrame';
import { OrderPrices, PayInStoreNote, PaymentPanel } from './OrderParts';
import { OrderProducts } from './OrderProducts';
import { amountText } from './orderRecords';
import { kindOf, statusOf } from './orderStatus';
import { CallCentreButton, ReturnOptions } from './ReturnOptions';
import { orderTexts } from './texts';
import { type LoadedOrder, useOrder } from './useOrder';

/** An order with its parcels and its payment, also from a link or a message. */
export function OrderDetailsPage({ route }: PageProps<'OrderDetailsPage'>) {
  const { orderNumber = '', category } = route.params ?? {};
  const { loaded, failure, retry } = useOrder(orderNumber, category);
  const styles = pageStyles(usePalette());
  return (
    <View style={styles.page}>
      <Header leftHelp close color={styles.page.backgroundColor}>
        {orderTexts.Order + orderNumber}
      </Header>
      {loaded && <Order {...loaded} orderNumber={orderNumber} category={category} />}
      {failure === 'no answer' && <PageFailure onPress={retry} />}
      {failure === 'no order' && (
        <PageNotice
          role="alert"
          picture={imageConstants.ErrorScenario}
          title={orderTexts.OrderNotFound}
          note={orderTexts.OrderNotFoundNote}
          action={appConstants.Retry}
          onPress={retry}
        />
      )}
      {failure === 'no customer' && (
        <SignInNotice picture={imageConstants.CartImage} title={orderTexts.SignInForOrder} />
      )}
      <Loader showLoader={!loaded && !failure} />
    </View>
  );
}

type OrderProps = LoadedOrder & { orderNumber: string; category?: string };

function Order({ order, store, orderNumber, category }: OrderProps) {
  const { isDigital, isMedicine, isPaidInStore, isCompleted } = kindOf(order, category);
  const { deliveryMethod, payment, deliveryAddress, subTotal, total = '' } = order;
  const isStillToPay = isPaidInStore && !isCompleted;
  const isShopping = !isDigital && !isPaidInStore;
  return (
    <OrderFrame
      status={statusOf(order, store)}
      note={
        <>
          {isShopping && isCompleted && <OrderDeliveredButtons />}
          {isStillToPay && <PayInStoreNote />}
        </>
      }
    >
      <OrderProducts order={order} orderNumber={orderNumber} />
      <PaymentPanel>
        {recordsIn(order.digitalVoucher?.recipients).map(({ recipientVoucherAmount }, place) => (
          <MoneyRow
            // biome-ignore lint/suspicious/noArrayIndexKey: a voucher has nothing but its place
            key={place}
            label={`${orderTexts.Voucher}${place + 1}`}
            amount={amountText(recipientVoucherAmount)}
          />
        ))}
        {isShopping && (
          <OrderPrices
            order={order.orderDiscount}
            staff={order.staffDiscount}
            promotions={order.promotionalDiscounts}
            voucher={order.vouchers}
            cashback={order.cashBack}
            delivery={order.delivery}
          />
        )}
        <TotalRow
          hasLine={!isPaidInStore}
          label={isStillToPay ? orderTexts.TotalInStore : orderTexts.TotalPaid}
          amount={total}
        />
        <DeliveryAddress
          payType={payment?.payType}
          digitalOrder={isDigital}
          store={store}
          perklinePoints={pointsFor(subTotal)}
          otcOrder={isMedicine}
          deliveryMode={deliveryMethod}
          deliveryAddress={deliveryAddress?.address}
        />
        {isShopping && <ReturnOptions />}
        {!isPaidInStore && <CallCentreButton />}
      </PaymentPanel>
    </OrderFrame>
  );
}

/** One for each five rand. */
const pointsFor = (amount?: string) => Math.floor((toCents(amount) ?? 0) / 500);

function OrderDeliveredButtons() {
  const navigation = useAppNavigation();
  const { GrayWhite } = usePalette();
  return (
    <CustomButton
      width={widthPx(200)}
      height={heightPx(44)}
      marginTop={heightPx(16)}
      type="pharmacyWhite"
      color={GrayWhite}
      onPress={() => navigation.navigate('Shop', { screen: pageConstants.ShoppingLandingPage })}
    >
      {appConstants.OrderAgain}
    </CustomButton>
  );
}

const pageStyles = themed((palette) => StyleSheet.create({ page: { flex: 1, backgroundColor: palette.GrayWhite } }));
