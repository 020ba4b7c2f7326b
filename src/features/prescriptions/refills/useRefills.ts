import { useEffect, useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { fetchFail, ownMessage, type ServiceAnswer } from '../../../core/serviceAnswer';
import { isSignedIn } from '../../../core/signIn';
import { openSignInPage } from '../../../core/signInPage';
import type { PageProps } from '../../../shell/routes';
import { useReading } from '../../../shell/useReading';
import { getPharmacyProfile, getScripts, type PatientScripts } from '../../../core/patientRecords';
import { profileMessage } from '../../pharmacy/pharmacyAnswers';
import { type RefillRow, refillRows } from '../../pharmacy/refillRows';
import { tellValidationPending } from '../../pharmacy/profileNotices';
import { prescriptionTexts } from '../texts';
import { refillKey } from './refillKey';

/** The medicines that the family can have again, and those that the customer has chosen, in that order. */
export function useRefills({ route, navigation }: PageProps<'YourScriptsPage'>) {
  const { chosen = [], completeMedProfile } = route.params ?? {};
  const [message, setMessage] = useState('');

  const scripts = useReading('scripts', async () => {
    const answer: ServiceAnswer<PatientScripts> = (await getScripts()) ?? fetchFail(errorConstants.TryAgain);
    setMessage(ownMessage(answer) ?? '');
    return answer.fetch_status === 'Fail' || answer.errors?.length ? undefined : answer;
  });
  const visitor = useReading('visitor', async () => !(await isSignedIn()));
  const profile = useReading('patient', async () => (await getPharmacyProfile()) ?? undefined);

  const scriptHistory = scripts.value ?? {};
  const refills = refillRows(scriptHistory).map((row) => ({ ...row, key: refillKey(row, scriptHistory) }));
  const canOrder = ({ _hasBlockRepeatScriptLag }: RefillRow) => !_hasBlockRepeatScriptLag;
  const selected = chosen.flatMap((key) => refills.find((row) => row.key === key && canOrder(row)) ?? []);

  const isEmpty = refills.length === 0 && ![scripts, visitor, profile].some(({ isReading }) => isReading);
  const patient = profile.value?.fetch_status === 'Fail' ? undefined : profile.value;
  const isPending = isEmpty && !!scripts.value && patient?.patient?.validated === false;
  useEffect(() => {
    if (isPending) tellValidationPending();
  }, [isPending]);

  /** Why there is nothing to choose from, and the way on. */
  const notice = () => {
    if (visitor.value) {
      return {
        title: prescriptionTexts.SignInForScripts,
        note: appConstants.BackAfterSignIn,
        action: appConstants.SignIn,
        onPress: openSignInPage,
      };
    }
    if (patient && !patient.patient && patient.result?.code === '10') {
      return {
        title: errorConstants.PleaseRegisterForPharmacyServices,
        action: appConstants.Register,
        onPress: () =>
          navigation.navigate(pageConstants.CompleteYourMedicalProfilePage, { newScript: true, completeMedProfile }),
      };
    }
    // Only who is known to have no scripts may be sent to submit a new one: others may have repeats.
    const hindrance = scripts.value ? profileMessage(profile.value) : message;
    if (hindrance || !scripts.value?.patient) {
      return {
        picture: imageConstants.ErrorScenario,
        title: errorConstants.SomethingWentWrong,
        note: hindrance ?? '',
        action: appConstants.Retry,
        onPress: retry,
      };
    }
    return {
      title: errorConstants.NoScriptsAvailable,
      action: appConstants.AddScript,
      onPress: () => navigation.navigate(pageConstants.MedicationTypePage),
    };
  };
  const retry = () => {
    scripts.retry();
    profile.retry();
  };

  return {
    refills,
    selected,
    isReading: !refills.length && !isEmpty,
    notice: isEmpty ? notice() : undefined,
    toggle: (row: (typeof refills)[number]) => {
      if (!canOrder(row)) return setMessage(appConstants.ThisScriptDueForRepeat);
      const keys = selected.map(({ key }) => key);
      const next = keys.includes(row.key) ? keys.filter((key) => key !== row.key) : [...keys, row.key];
      navigation.setParams({ chosen: next });
    },
    viewOrder: () =>
      navigation.navigate(pageConstants.YourOrderPage, {
        selectedScript: selected.map(({ key: _key, ...row }) => row),
        scriptHistory,
        isRepeatScript: true,
      }),
    message,
    hideMessage: () => setMessage(''),
  };
}
