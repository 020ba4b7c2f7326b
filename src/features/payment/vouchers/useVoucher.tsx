import { useState } from 'react';
import { inCellGroups } from '../../../shell/forms/cellNumber';
import { isName } from '../../../shell/forms/personRules';
import { useForm } from '../../../shell/forms/useForm';
import { openSheet } from '../../../shell/widgets/openSheet';
import type { VoucherRecipient } from '../routes';
import { paymentTexts } from '../texts';
import { CustomAmount } from './CustomAmount';
import { leastAmount, recipientDigits } from './voucherRules';

const custom = paymentTexts.CustomAmount;
export const amountChoices = ['R50', 'R100', 'R250', 'R500', 'R1000', custom];

/** One gift voucher that is being made or changed. */
export function useVoucher(given: VoucherRecipient | undefined, onNext: (voucher: VoucherRecipient) => void) {
  const { recipientname = '', recipientphone = '', voucherAmount = leastAmount } = given ?? {};
  const [choice, setChoice] = useState(`R${voucherAmount}`);
  const [customAmount, setCustomAmount] = useState(voucherAmount);
  const [typed, setTyped] = useState('');
  const form = useForm(
    { name: recipientname, contactNumber: recipientphone },
    {
      name: (name) => isName(name, recipientname) || paymentTexts.WrongName,
      contactNumber: (phone) => !!recipientDigits(phone) || paymentTexts.WrongPhone,
    },
  );

  const amount = choice === custom ? customAmount : Number(choice.slice(1));
  const place = amountChoices.indexOf(choice); // none for an own amount that is being changed

  const choose = async (chosen: string) => {
    setChoice(chosen);
    if (chosen !== custom) return;
    const entered = await openSheet<number>((answer) => (
      <CustomAmount amount={customAmount} typed={typed} onType={setTyped} onAnswer={answer} />
    ));
    if (entered) setCustomAmount(entered);
    else setChoice(amountChoices[0]);
  };

  return {
    form,
    amount,
    choice,
    choose,
    chooseCustom: () => choose(custom),
    /** Missing where there is none. */
    minusButtonClick: place === 0 ? undefined : () => place > 0 && choose(amountChoices[place - 1]),
    plusButtonClick: choice === custom ? undefined : () => place >= 0 && choose(amountChoices[place + 1]),
    add: () => {
      const { name, contactNumber } = form.values;
      if (!form.validate()) return;
      // Shown as the number that gets the code, however it was typed.
      const recipientphone = inCellGroups(`0${recipientDigits(contactNumber)}`);
      onNext({ recipientname: name, recipientphone, voucherAmount: amount });
    },
  };
}
