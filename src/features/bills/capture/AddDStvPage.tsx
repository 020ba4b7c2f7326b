import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { useForm } from '../../../shell/forms/useForm';
import type { PageProps } from '../../../shell/routes';
import { InputFieldLabelIcon } from '../../../shell/widgets/InputFieldLabelIcon';
import type { UtilityDetails, VerifiedBill } from '../billRecords';
import { shortened } from '../shortened';
import { billTexts } from '../texts';
import { captureKinds, numberRule } from './captureKinds';
import { CapturePage } from './CapturePage';
import { HelpButton } from './NumberHelp';
import { SavedList } from './SavedList';
import { type ListedBiller, useSavedBillers } from './useSavedBillers';

/** Names the television account to pay for: a saved one, or a new one by any of its numbers. */
export function AddDStvPage({ route, navigation }: PageProps<'AddDStvPage'>) {
  const { parameter } = route.params;
  const { capture, saved, chosen, enterAnother, choose, add } = useSavedBillers('dstv', parameter);
  const form = useForm({ number: '' }, { number: numberRule('dstv') });

  const goOn = (customerNumber: string, dataResponse: UtilityDetails, account?: ListedBiller) => {
    const { utilityBiller, customerInitial, customerSurname } = dataResponse;
    const billData: VerifiedBill = {
      billType: 'dstv',
      utilityBiller,
      dataResponse,
      utilityType: parameter.serviceType,
      noticeNumber: '',
      meterNumber: '',
      customerNumber,
      customerInitial,
      customerSurname,
    };
    const params = { fromPage: 'payDsTV', easyPayNumber: '', billData, ...(account && { pk: account.pk }) } as const;
    navigation.navigate(pageConstants.SelectAmountPage, params);
  };

  if (saved) {
    return (
      <CapturePage
        capture={capture}
        title={appConstants.SelectYourDStvAccount}
        note={capture.texts?.descriptionTxt ?? ''}
      >
        <SavedList
          saved={saved}
          chosen={chosen}
          linesOf={({ billerDetails, billerCustomName }) => [
            `${appConstants.Account} ${shortened(billerDetails, 10)}`,
            shortened(billerCustomName, 20),
          ]}
          picture={imageConstants.PayDstv}
          onChoose={(account) => choose(account, (details) => goOn(account.billerDetails, details, account))}
          another={appConstants.PayAnotherAccount}
          onAnother={enterAnother}
        />
      </CapturePage>
    );
  }

  const onValidate = () => {
    const { number } = form.values;
    if (!form.validate()) return;
    const biller = ({ customerInitial, customerSurname }: UtilityDetails) => ({
      dstvNumber: number,
      customerInitial,
      customerSurname,
      meterNumber: null,
    });
    add(number, biller, (details) => goOn(number, details));
  };
  return (
    <CapturePage capture={capture} onContinue={onValidate} isSupported>
      <InputFieldLabelIcon
        {...capture.numberField(form.iconField('number', captureKinds.dstv.label))}
        keyboardType="numeric"
        maxLength={30}
        autoFocus
      >
        <HelpButton
          heading={appConstants.DStvDetails}
          lead={appConstants.YouCanUseAnyOfTheFollowing}
          rows={[
            { picture: imageConstants.PerklineIcon, text: billTexts.SmartCardNumber },
            { picture: imageConstants.CalendarDateIcon, text: billTexts.CustomerNumber },
            { picture: imageConstants.IdcardIcon, text: billTexts.IdNumber },
          ]}
        />
      </InputFieldLabelIcon>
    </CapturePage>
  );
}
