import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { useForm } from '../../../shell/forms/useForm';
import type { PageProps } from '../../../shell/routes';
import { ScanField } from '../../../shell/widgets/ScanField';
import type { UtilityDetails, VerifiedBill } from '../billRecords';
import { captureKinds, numberRule } from './captureKinds';
import { CapturePage, FieldNote } from './CapturePage';
import { useCapture } from './useCapture';
import { fixedAmount } from './verifyNumber';

/** Takes the number of a bill, which is then paid with an amount of the customer's choice or with a fixed one. */
export function AddBillPage({ route, navigation }: PageProps<'AddBillPage'>) {
  const { parameter } = route.params;
  const { serviceType } = parameter;
  const capture = useCapture('bill', parameter);
  const form = useForm({ number: '' }, { number: numberRule('bill') });

  const goOn = (easyPayNumber: string, dataResponse: UtilityDetails) => {
    const { utilityBiller } = dataResponse;
    const bill = { utilityBiller, dataResponse, utilityType: serviceType, meterNumber: '' } as const;
    const totalAmount = fixedAmount(dataResponse);
    if (totalAmount) {
      const billData: VerifiedBill = { ...bill, billType: 'trafficData' };
      const fixed = {
        fromPage: 'trafficFine',
        easyPayNumber,
        totalAmount,
        dataResponse,
        serviceType,
        billData,
      } as const;
      navigation.navigate(pageConstants.TrafficFineDetailsPage, fixed);
    } else {
      const billData: VerifiedBill = { ...bill, billType: 'bill', noticeNumber: '', totalAmount: '' };
      navigation.navigate(pageConstants.SelectAmountPage, { fromPage: 'payBill', easyPayNumber, billData });
    }
  };
  const onValidate = () => {
    const { number } = form.values;
    if (form.validate()) capture.verify(number, ({ details }) => goOn(number, details));
  };

  const field = capture.numberField(form.iconField('number', captureKinds.bill.label));
  return (
    <CapturePage capture={capture} onContinue={onValidate} isSupported>
      <ScanField
        {...field}
        title={appConstants.EasyPayBarcode}
        boxuppertext={appConstants.ScanEasyPayBarcode}
        onNothingRead={() => field.emitText('')}
        keyboardType="numeric"
        autoFocus
      />
      <FieldNote>{capture.texts?.title_message}</FieldNote>
    </CapturePage>
  );
}
