/*
 * Loads the payable amounts once when the page opens, hands them out as labels, and turns a
 * pressed label back into cents for the payment page. An offered amount goes straight to `pay`,
 * while `ownAmount` first opens a sheet and reaches `pay` with what was typed there. The text of
 * that sheet lives in the hook, so it outlasts a sheet that was closed and can be filled in from
 * an offered amount.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { inRands, moneyText } from '../../../core/money';
import { pageConstants } from '../../../core/pageConstants';
import { ownMessage } from '../../../core/serviceAnswer';
import { getService } from '../../../core/services';
import { useAppNavigation } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { openSheet } from '../../../shell/widgets/openSheet';
import { AmountSheet } from '../../checkout/AmountSheet';
import type { SelectAmountParams } from '../routes';
import { type OfferedAmount, offeredAmounts, ownAmount } from './amounts';

type TableAnswer = { message?: string; errors?: { message?: string }[] };

/** In cents. */
const mostAmount = 1_500_000;

/** The amounts that can be paid, and the way to the payment. `name` is that of a saved meter as it is now. */
export function useSelectAmount(params: SelectAmountParams, name: string | undefined) {
  const navigation = useAppNavigation();
  const { start, feedback } = useAction();
  const [amounts, setAmounts] = useState<(OfferedAmount | typeof ownAmount)[]>();
  const [chosen, setChosen] = useState<string>();
  /** What the sheet for an own amount shows. */
  const [typed, setTyped] = useState('');

  const read = async () => {
    const answer = await getService.serviceCall<TableAnswer>(apiConstants.SelectAmount, {}, true);
    // The table itself comes as text in `message`, so an answer with an empty one counts as failed
    // too. A text returned from here tells what went wrong, and undefined that the amounts are
    // set.
    if (answer.fetch_status === 'Fail' || !answer.message) {
      return ownMessage(answer) || errorConstants.ErrorInAccessingData;
    }
    setAmounts(offeredAmounts(answer.message, params));
    return undefined;
  };
  const load = () => start(read, errorConstants.ErrorInAccessingData);
  // The effect event calls the `load` of the latest render without being a dependency, so the
  // effect runs on mount and not again at each render.
  const loadFirst = useEffectEvent(load);
  useEffect(() => {
    loadFirst();
  }, []);

  const pay = (cents: number, meterName?: string) => {
    if (!navigation.isFocused()) return; // another amount is on its way already
    const { fromPage, easyPayNumber, billData } = params;
    navigation.navigate(pageConstants.CommonNavigator, {
      screen: pageConstants.SelectPaymentPage,
      params: { fromPage, easyPayNumber, totalAmount: inRands(cents), billData, meterName },
    });
  };

  const enterOwn = async () => {
    // The amount is in cents: 1 and 1 500 000 pass, 0 and 1 500 001 are refused. The sheet starts
    // with `typed` as it was at the press.
    const cents = await openSheet<number>((answer) => (
      <AmountSheet
        heading={appConstants.EnterOwnAmount}
        button={appConstants.Continue}
        typed={typed}
        onType={setTyped}
        refusal={(amount) =>
          amount > 0 && amount <= mostAmount ? undefined : errorConstants.PleaseEnterPaymentAmountLessThanR15000
        }
        onUse={(_text, amount) => answer(amount)}
        onCross={() => setTyped('')}
        onClose={() => answer()}
      />
    ));
    // Closing answers with undefined, so nothing is paid. An own amount goes without the meter's
    // name.
    if (cents) pay(cents);
  };

  const choose = (label: string) => {
    if (label === ownAmount) return enterOwn();
    const amount = amounts?.find((offered) => offered !== ownAmount && offered.label === label);
    // A label that is not on offer, or a press before the amounts are there, does nothing. The
    // second check is for the type: the search has already passed over `ownAmount`.
    if (!amount || amount === ownAmount) return;
    setChosen(label);
    // The sheet for an own amount will then start from the amount chosen last.
    setTyped(moneyText(amount.cents));
    pay(amount.cents, name);
  };

  return {
    /** As their pills show them; missing while there are none. */
    amounts: amounts?.map((amount) => (amount === ownAmount ? amount : amount.label)),
    chosen,
    choose,
    retry: load,
    feedback,
  };
}
