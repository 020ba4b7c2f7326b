import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import type { Cart } from '../../../core/cartLookups';
import { imageConstants } from '../../../core/imageConstants';
import { inRands, moneyText, toCents } from '../../../core/money';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { askYesNo } from '../../../shell/widgets/ConfirmCard';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { MoneyRow } from '../../../shell/widgets/MoneyRow';
import { openSheet } from '../../../shell/widgets/openSheet';
import { SmallButton } from '../../../shell/widgets/SmallButton';
import { TotalRow } from '../../../shell/widgets/TotalRow';
import { VoucherSheet } from './VoucherSheet';

type PriceBreakupProps = {
  cart: Cart;
  buttonText: string;
  buttonPress: () => void;
  /** Puts a voucher on the cart; "" takes it off. */
  voucherApply: (code: string) => void;
};

/** What is taken off the price of a cart, its voucher, its total, and the way on. */
export function PriceBreakup({ cart, buttonText, buttonPress, voucherApply }: PriceBreakupProps) {
  const styles = blockStyles(usePalette());
  const [typedCode, setTypedCode] = useState('');

  const askForVoucher = async () => {
    const code = await openSheet<string>((answer) => <VoucherSheet typedCode={typedCode} onAnswer={answer} />);
    if (!code) return;
    setTypedCode(code);
    voucherApply(code);
  };
  const askToRemove = async () => {
    const isSure = await askYesNo({
      picture: imageConstants.ErrorDark,
      title: appConstants.AreYouSureYouWantToRemoveVoucher,
      yes: appConstants.YesRemoveVoucher,
      no: appConstants.DontRemove,
    });
    if (!isSure) return;
    setTypedCode('');
    voucherApply('');
  };

  return (
    <View style={styles.block}>
      <Discount label={appConstants.OrderDiscount} amount={cart.orderDiscount} />
      <Discount label={appConstants.StaffDiscount} amount={cart.staffDiscount} />
      <MoneyRow
        kind="discount"
        label={appConstants.PromotionalDiscounts}
        amount={appConstants.MinusR + (cart.totalPromotionalDiscount || appConstants.ZeroPointZero)}
      />
      {cart.voucherTotal === appConstants.ZeroPoint ? (
        <MoneyRow label={appConstants.Vouchers}>
          <SmallButton look="outlined" onPress={askForVoucher}>
            {appConstants.UserVoucher}
          </SmallButton>
        </MoneyRow>
      ) : (
        <MoneyRow
          kind="discount"
          label={appConstants.Vouchers}
          amount={appConstants.MinusR + inRands(toCents(cart.voucherTotal) ?? 0)}
          link={appConstants.Remove}
          onLink={askToRemove}
        />
      )}
      <TotalRow
        hasLine
        label={appConstants.Total}
        amount={moneyText(toCents(cart.totalPrice) ?? 0)}
        note={`${appConstants.TotalIncludes} ${cart.totalTax || appConstants.ZeroPointZero}${appConstants.VAT}`}
      />
      <CustomButton marginTop={heightPx(4)} onPress={buttonPress}>
        {buttonText}
      </CustomButton>
    </View>
  );
}

/** Most carts have none. */
function Discount({ label, amount }: { label: string; amount?: string | number }) {
  const cents = toCents(amount) ?? 0;
  return cents > 0 && <MoneyRow kind="discount" label={label} amount={appConstants.MinusR + inRands(cents)} />;
}

const blockStyles = themed((palette) =>
  StyleSheet.create({
    block: { padding: widthPx(16), gap: heightPx(12), backgroundColor: palette.GrayWhite },
  }),
);
