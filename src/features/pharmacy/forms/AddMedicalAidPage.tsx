import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import type { MedicalAidRecord } from '../../../core/patientRecords';
import { usePalette } from '../../../shell/colorThemes';
import { useForm } from '../../../shell/forms/useForm';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { useAction } from '../../../shell/useAction';
import { useStaying } from '../../../shell/useStaying';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Feedback } from '../../../shell/widgets/Feedback';
import { LongFormPage } from '../../../shell/widgets/FormPage';
import { Indicator } from '../../../shell/widgets/Indicator';
import { enteredMedicalAid, medicalAidForm, medicalAidRules } from '../medicalAid';
import { claimFrom } from '../otcOrder';
import type { AddMedicalAidParams } from '../routes';
import type { ScriptOrderParams } from '../scriptOrder';
import { sendOtcOrder } from '../sendOtcOrder';
import { MedicalAidFields } from './MedicalAidFields';

type AddMedicalAidPageProps = PageProps<'AddMedicalAidPage'>;

/** The aid of the person whom the order is for; an order from the shelf has none to begin with. */
const aidOnFile = (order: AddMedicalAidParams) => {
  if (order.isRepeatScript) return order.medicalAidData;
  return order.newPatient ? order.medicalAidNewPatient : order.patient?.patientDetails?.medicalAid;
};

/** The order as it goes on: with the aid of the form, and nothing of what the form began with. */
function claimedOrder(order: ScriptOrderParams, medicalAid: MedicalAidRecord): ScriptOrderParams {
  if (order.isRepeatScript) {
    const { medicalAidData, ...repeats } = order;
    return { ...repeats, medicalAid, payfromMedicalAid: true };
  }
  const { medicalAidNewPatient, newPatient, ...script } = order;
  return { ...script, medicalAid, isMedicalAidPayment: true };
}

/** The last question of an order that is claimed from a medical aid. What was typed for one order isn't there for the next. */
export function AddMedicalAidPage(props: AddMedicalAidPageProps) {
  const params = props.route.params ?? {};
  return <AidOfOrder key={JSON.stringify([aidOnFile(params), params.request?.cartID])} {...props} />;
}

function AidOfOrder({ route, navigation }: AddMedicalAidPageProps) {
  const { forPage, request, productItems, ...order } = route.params ?? {};
  const onFile = aidOnFile(route.params ?? {});
  const isOtc = forPage === appConstants.OTCCart && !!request;
  const form = useForm(medicalAidForm(onFile), medicalAidRules);
  const { start, feedback } = useAction();
  useStaying(feedback.isLoading);
  const { GrayWhite } = usePalette();

  const onValidate = () => {
    if (!form.validate()) return;
    const medicalAid = enteredMedicalAid(form.values, onFile, !isOtc);
    if (isOtc) {
      start(() => sendOtcOrder(request, claimFrom(medicalAid), productItems));
      return;
    }
    navigation.navigate(pageConstants.HowWouldYouLikeToGetYourMedicationPage, claimedOrder(order, medicalAid));
  };

  const steps = isOtc ? { stepperFour: true, activeIndex: 4 } : { stepperDouble: true, activeIndex: 2 };
  return (
    <>
      <LongFormPage
        header={
          <Header back color={GrayWhite}>
            <Indicator {...steps} backgroundColor={GrayWhite} />
          </Header>
        }
        title={appConstants.AddMedicalAidDetails}
        note={appConstants.AddMedicalAidDetailsDesc}
      >
        <MedicalAidFields form={form} onFile={onFile} onSubmit={onValidate} />
        <CustomButton marginTop={heightPx(10)} onPress={onValidate}>
          {appConstants.Continue}
        </CustomButton>
      </LongFormPage>
      <Feedback {...feedback} />
    </>
  );
}
