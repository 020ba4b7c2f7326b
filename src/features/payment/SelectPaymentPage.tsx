import { StyleSheet, View } from 'react-native';
import { apiConstants } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { inRands, moneyText, toCents } from '../../core/money';
import { pageConstants } from '../../core/pageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { type PageProps, useAppNavigation } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Feedback } from '../../shell/widgets/Feedback';
import { Indicator } from '../../shell/widgets/Indicator';
import { MoneyRow } from '../../shell/widgets/MoneyRow';
import { PageScroll } from '../../shell/widgets/PageScroll';
import { Picture } from '../../shell/widgets/Picture';
import { PriceBar } from '../../shell/widgets/PriceBar';
import { RadioRow } from '../../shell/widgets/RadioRow';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { TotalRow } from '../../shell/widgets/TotalRow';
import { CashbackRow } from '../checkout/CashbackRow';
import { EBucks } from './eBucks/EBucksRow';
import { PaymentMethodTable } from './paymentMethods';
import type { CartPaymentParams } from '../checkout/paymentParams';
import { paymentTexts } from './texts';
import { usePayment } from './usePayment';

/** How a cart, a bill or gift vouchers are paid for. */
export function SelectPaymentPage({ route }: PageProps<'SelectPaymentPage'>) {
  const { params } = route;
  const payment = usePayment(params);
  const { method, canPay } = payment;
  const palette = usePalette();
  const styles = pageStyles(palette);
  const isCart = params.fromPage === 'shoppingCart';
  const methods = PaymentMethodTable.filter(({ isForCarts }) => isCart || !isForCarts);

  return (
    <View style={styles.page}>
      <Header back color={styles.page.backgroundColor}>
        {params.fromPage === 'digitalVouchers' ? (
          ' '
        ) : (
          <Indicator activeIndex={3} backgroundColor={palette.GrayWhite} />
        )}
      </Header>
      <View style={styles.panel}>
        <PageScroll contentContainerStyle={styles.content}>
          <Text role="heading" isTitle style={styles.title}>
            {appConstants.HowWouldYouLikeToPay}
          </Text>
          <View role="radiogroup" aria-label={appConstants.HowWouldYouLikeToPay} style={styles.methods}>
            {methods.map((row) => (
              <RadioRow
                key={row.id}
                name={row.title}
                isChosen={row.id === method?.id}
                onPress={() => payment.handleCards(row)}
              >
                {row.images.map(({ picture, width }) => (
                  <Picture key={width} source={picture} width={widthPx(width)} height={widthPx(22)} />
                ))}
              </RadioRow>
            ))}
          </View>
          {isCart && <CartRows order={params} payment={payment} />}
          {!isCart && params.fromPage !== 'digitalVouchers' && <Guarantee />}
        </PageScroll>
        <Feedback {...payment.feedback} bgColor={palette.Red900} hasOwnPlace />
      </View>
      <PriceBar>
        <TotalRow
          label={appConstants.Total}
          amount={moneyText(payment.due ?? 0)}
          note={isCart ? `${appConstants.TotalIncludes} R${params.tax}${appConstants.VAT}` : undefined}
        />
        <CustomButton isGrey={!canPay} onPress={payment.redirectToWebView}>
          {method && !payment.isCovered
            ? paymentTexts.ContinueWith + method.title.toLowerCase()
            : appConstants.Continue}
        </CustomButton>
        <Terms />
      </PriceBar>
    </View>
  );
}

type CartRowsProps = { order: CartPaymentParams; payment: ReturnType<typeof usePayment> };

/** What makes up the total of a cart, and what of it can be paid without money. */
function CartRows({ order, payment }: CartRowsProps) {
  const styles = pageStyles(usePalette());
  const { tenders } = payment;
  const total = toCents(order.total) ?? 0;
  return (
    <View style={styles.rows}>
      <Discount label={appConstants.OrderDiscount} amount={order.orderDiscount} />
      <Discount label={appConstants.StaffDiscount} amount={order.staffDiscount} />
      {!!order.voucherTotal && <MoneyRow label={appConstants.VoucherUsed} amount={minus(order.voucherTotal)} />}
      <MoneyRow kind="discount" label={appConstants.PromotionalDiscounts} amount={minus(order.promo)} />
      <CashbackRow tenders={tenders} balance={toCents(order.cashback) ?? 0} total={total} onApplied={payment.praise} />
      <EBucks
        eBucks={tenders.eBucksUsed}
        cartTotal={total - tenders.cashbackUsed}
        cartID={order.request.cart.cartID}
        handleValid={payment.applyEBucks}
        handleCancel={payment.removeEBucks}
      />
      <MoneyRow label={appConstants.DeliveryFee} amount={appConstants.Reedem + order.fee} />
    </View>
  );
}

const minus = (amount: string) => appConstants.MinusR + inRands(toCents(amount) ?? 0);

/** Most carts have none. */
const Discount = ({ label, amount }: { label: string; amount: string }) =>
  (toCents(amount) ?? 0) > 0 && <MoneyRow label={label} amount={minus(amount)} />;

function Guarantee() {
  const styles = pageStyles(usePalette());
  return (
    <View style={styles.guarantee}>
      <Text style={styles.small}>{appConstants.Guarantee}</Text>
      <Picture source={imageConstants.Payments} width={widthPx(343)} height={heightPx(40)} />
    </View>
  );
}

function Terms() {
  const navigation = useAppNavigation();
  const styles = pageStyles(usePalette());
  const openTerms = () =>
    navigation.navigate(pageConstants.WebviewNavigator, {
      screen: pageConstants.WebviewPage,
      params: { url: apiConstants.TAndCSelectPaymentUrl },
    });
  return (
    <Touchable role="link" onPress={openTerms} style={styles.terms}>
      <Text style={styles.small}>
        {appConstants.PlacingOrderAccept}
        <Text style={styles.link}>{appConstants.TermsAndConditions}</Text>
      </Text>
    </Touchable>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    panel: { flex: 1 },
    content: { paddingTop: heightPx(16), paddingHorizontal: widthPx(16), paddingBottom: heightPx(24) },
    title: { marginBottom: heightPx(16), ...typeScale.name, color: palette.PrimaryDarkColor },
    methods: { gap: heightPx(8) },
    rows: {
      marginTop: heightPx(24),
      paddingTop: heightPx(16),
      gap: heightPx(12),
      borderTopWidth: 1,
      borderTopColor: palette.Line,
    },
    guarantee: { marginTop: heightPx(32), gap: heightPx(8), alignItems: 'center' },
    small: { ...typeScale.small, color: palette.Gray700 },
    // The touch area reaches up to the button and down to the edge.
    terms: { marginVertical: -12, paddingVertical: 14, alignItems: 'center' },
    link: { textDecorationLine: 'underline', color: palette.PrimaryColor },
  }),
);
