import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { errorConstants } from '../../../core/errorConstants';
import { pageConstants } from '../../../core/pageConstants';
import { getPharmacyProfile } from '../../../core/patientRecords';
import { TrackError } from '../../../platform/trackError';
import { usePalette } from '../../../shell/colorThemes';
import { useForm } from '../../../shell/forms/useForm';
import type { PageProps } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { showToast } from '../../../shell/widgets/toast';
import type { Store } from '../../location/stores';
import { type PatientForm, patientForm, patientRules } from '../patientRegistration';
import { pharmacyFrom } from '../pharmacyStore';
import { accountFacts, savePatient } from '../savePatient';

/** The registration, filled with what is known of the customer. */
function useFilledForm() {
  const form = useForm(patientForm({ isResident: true }), patientRules);
  const fill = useEffectEvent(form.fill);
  useEffect(() => {
    const start = async () => {
      const account = await accountFacts();
      fill(patientForm(account));
      const profile = await getPharmacyProfile();
      if (profile?.fetch_status !== 'Fail' && profile?.patient) fill(patientForm(account, profile.patient));
    };
    start().catch(TrackError);
  }, []);
  return form;
}

export function useCompleteProfile({ route, navigation }: PageProps<'CompleteYourMedicalProfilePage'>) {
  const params = route.params ?? {};
  const [opened] = useState(params); // the store finder comes back with parameters of its own
  const scriptImage = params.params?.scriptImage ?? params.scriptImage;
  const form = useFilledForm();
  const { start, feedback } = useAction();
  const { Green900 } = usePalette();
  const saved = useRef<PatientForm>(undefined);

  const { store } = params;
  const takeStore = useEffectEvent((chosen: Store) => form.change({ pharmacy: pharmacyFrom(chosen) }));
  useEffect(() => {
    if (store) takeStore(store);
  }, [store]);

  const goOn = async () => {
    const patientDetails = await getPharmacyProfile();
    if (!patientDetails || patientDetails.fetch_status === 'Fail' || !patientDetails.patient) return;
    if (!scriptImage) return navigation.navigate(pageConstants.MedicationTypePage);
    navigation.navigate(pageConstants.WhoIsTheScriptForPage, {
      params: {
        patientDetails,
        scriptImage,
        medicalAidNewPatient: form.values.medicalAid ?? undefined,
        newPatient: true,
      },
    });
  };

  const save = async () => {
    if (saved.current !== form.values) {
      const { refusal } = await savePatient(form.values);
      if (refusal) return refusal;
      saved.current = form.values;
    }
    showToast({ message: errorConstants.ProfileCreatedSuccessfully, bgColor: Green900, hideTime: 3000 });
    await goOn(); // without the new record the form stays, and the next press only reads again
  };

  return {
    form,
    feedback,
    onValidate: () => form.validate() && start(save),
    choosePharmacy: () =>
      navigation.navigate(pageConstants.AccountNavigator, {
        screen: pageConstants.StoreLocatorPage,
        params: { fromPage: 'pharmacy', scriptImage },
      }),
    goBack() {
      if (opened.completeMedProfile) return navigation.goBack();
      const { patientDetails } = opened;
      navigation.navigate(pageConstants.OrderNewPrescription, { patientDetails, isRepeatScript: false });
    },
  };
}
