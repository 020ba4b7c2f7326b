/*
 * Captures a fine notice number and a name, has the number verified, and opens the details page
 * with the answer. The form checks both fields first, then `capture.verify` asks the back end, and
 * `goOn` runs when the number is right and the customer is still on this page. A refusal shows on
 * the number's field, other failures in the feedback of `CapturePage`.
 */
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { pageConstants } from '../../../core/pageConstants';
import { useForm } from '../../../shell/forms/useForm';
import type { PageProps } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { ScanField } from '../../../shell/widgets/ScanField';
import type { UtilityDetails } from '../billRecords';
import { captureKinds, numberRule } from './captureKinds';
import { CapturePage } from './CapturePage';
import { useCapture } from './useCapture';
import { fixedAmount } from './verifyNumber';

/** Takes the number of a traffic fine, and the name under which the customer will find it. */
export function PayTrafficFinePage({ route, navigation }: PageProps<'PayTrafficFinePage'>) {
  const { parameter } = route.params;
  const { serviceType } = parameter;
  const capture = useCapture('fine', parameter);
  const form = useForm(
    { number: '', name: '' },
    { number: numberRule('fine'), name: (name) => name !== '' || errorConstants.PleaseProvideYourFineName },
  );

  // The details of a fine arrive here with at least one whole rand owed, because `verifyNumber`
  // turns away the rest. So 450.75 travels as `totalAmount` '450', and the empty fallback is not
  // reached on this path.
  const goOn = (noticeNumber: string, fineName: string, dataResponse: UtilityDetails) =>
    navigation.navigate(pageConstants.TrafficFineDetailsPage, {
      fromPage: 'trafficFine',
      easyPayNumber: '',
      noticeNumber,
      fineName,
      totalAmount: fixedAmount(dataResponse) ?? '',
      dataResponse,
      serviceType,
      billData: {
        billType: 'trafficData',
        utilityBiller: dataResponse.utilityBiller,
        dataResponse,
        utilityType: serviceType,
        noticeNumber,
        meterNumber: '',
      },
    });
  const onValidate = () => {
    const { number, name } = form.values;
    // The number goes to both `verify` and `goOn` from the same reading of the form, so typing
    // during the request cannot change what is paid for.
    if (form.validate()) capture.verify(number, ({ details }) => goOn(number, name, details));
  };

  // The wrapped `emitText` also clears a refusal by the back end, so a scan that reads nothing
  // empties the field and its error together.
  const field = capture.numberField(form.iconField('number', captureKinds.fine.label));
  return (
    <CapturePage capture={capture} onContinue={onValidate} isSupported>
      <View style={styles.fields}>
        <ScanField
          {...field}
          title={appConstants.EasyPayBarcode}
          boxuppertext={appConstants.ScanEasyPayBarcode}
          onNothingRead={() => field.emitText('')}
          maxLength={21}
        />
        <InputFieldLabel {...form.field('name', appConstants.FineName)} height={heightPx(52)} />
      </View>
    </CapturePage>
  );
}

const styles = StyleSheet.create({ fields: { gap: heightPx(14) } });
