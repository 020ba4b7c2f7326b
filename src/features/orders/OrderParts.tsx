import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { toCents } from '../../core/money';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { MoneyRow } from '../../shell/widgets/MoneyRow';
import { Text } from '../../shell/widgets/Text';
import { amountText } from './orderRecords';

/** The grey part of an order's sheet, with what was ordered. */
export function ProductsPanel({ children }: { children: ReactNode }) {
  const styles = partStyles(usePalette());
  return <View style={styles.products}>{children}</View>;
}

/** The white part below it, with its payment. */
export function PaymentPanel({ children }: { children: ReactNode }) {
  const styles = partStyles(usePalette());
  return (
    <View style={styles.payment}>
      <Heading>{appConstants.PaymentDetails}</Heading>
      {children}
    </View>
  );
}

export function Heading({ children }: { children: string }) {
  const styles = partStyles(usePalette());
  return (
    <Text role="heading" style={styles.heading}>
      {children}
    </Text>
  );
}

/** What the customer may still do: nothing was paid when medicine was ordered. */
export function PayInStoreNote() {
  const styles = partStyles(usePalette());
  return (
    <View style={styles.note}>
      <Text style={styles.noteText}>{appConstants.YouCanPay}</Text>
    </View>
  );
}

type OrderPricesProps = Partial<Record<'order' | 'staff' | 'promotions' | 'voucher' | 'cashback' | 'delivery', string>>;

/** What was taken off an order's price, and what its delivery cost. */
export function OrderPrices({ order, staff, promotions, voucher, cashback, delivery }: OrderPricesProps) {
  return (
    <>
      <Discount label={appConstants.OrderDiscount} amount={order} />
      <Discount label={appConstants.StaffDiscount} amount={staff} />
      <MoneyRow kind="discount" label={appConstants.PromotionalDiscounts} amount={`-${amountText(promotions)}`} />
      <MoneyRow label={appConstants.VoucherUsed} amount={`-${amountText(voucher)}`} />
      <MoneyRow label={appConstants.CashBackUsed} amount={`-${amountText(cashback)}`} />
      <MoneyRow label={appConstants.DeliveryFee} amount={amountText(delivery)} />
    </>
  );
}

/** Left out where there is none. */
const Discount = ({ label, amount }: { label: string; amount?: string }) =>
  amount !== undefined && !toCents(amount) ? null : <MoneyRow label={label} amount={`-${amountText(amount)}`} />;

const partStyles = themed((palette) =>
  StyleSheet.create({
    products: { padding: widthPx(16), gap: heightPx(8), backgroundColor: palette.Gray300 },
    payment: { paddingTop: heightPx(20), paddingHorizontal: widthPx(16), gap: heightPx(12) },
    heading: { ...typeScale.heading, flexShrink: 1, color: palette.PrimaryDarkColor },
    note: {
      marginTop: heightPx(16),
      paddingVertical: heightPx(12),
      paddingHorizontal: widthPx(16),
      borderRadius: 8,
      backgroundColor: palette.PrimaryBG,
    },
    noteText: { ...typeScale.link, textAlign: 'center', color: palette.PrimaryDarkColor },
  }),
);
