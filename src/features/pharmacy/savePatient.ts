import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { fetchPatient, forgetPatient } from '../../core/patientRecords';
import { postService } from '../../core/services';
import { sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { type AccountFacts, type PatientForm, patientRegistration, savePatientUrl } from './patientRegistration';
import { type PharmacyAnswer, profileMessage, registrationRefusal } from './pharmacyAnswers';

/** What the phone keeps of the signed-in customer; of a former one it gives nothing. */
export async function accountFacts(): Promise<AccountFacts> {
  if (!(await getCustomerDetails())) return { isResident: true };
  const { FirstName, LastName, MobileNumber, IDNumber, DOB, SAResident } = dBConstants;
  const keys = [FirstName, LastName, MobileNumber, IDNumber, DOB] as const;
  const texts = await Promise.all(keys.map((key) => Utility.getSecureValue<string>(key)));
  const [firstName, lastName, mobileNumber, idNumber, dateOfBirth] = texts;
  const isResident = (await Utility.getSecureValue(SAResident)) === true;
  return { firstName, lastName, mobileNumber, idNumber, dateOfBirth, isResident };
}

/** Why nothing was saved, or whether the customer is a patient only from now on. */
type Saved = { refusal?: string; isNew?: boolean };

/** Registers the customer as a patient, or corrects the record that there is. */
export async function savePatient(form: PatientForm, bodyOf: BodyOf = patientRegistration): Promise<Saved> {
  const isSame = await sameSignIn();
  if (!(await getCustomerDetails())) return { refusal: errorConstants.TryAgain };
  // Not the kept record: the pharmacy may have added an allergy since, and the body replaces what it names.
  const profile = await fetchPatient();
  if (!profile || profile.fetch_status === 'Fail')
    return { refusal: profileMessage(profile) ?? errorConstants.TryAgain };
  const keptId = await Utility.getSecureValue<string>(dBConstants.OstrandId);
  const onFile = profile.patient;
  // Nobody knows just now whether there is a record, and the customer must not get a second one.
  if (!onFile && (!profile.result || profile.result.code === '14'))
    return { refusal: errorConstants.PleaseTryAgainComeBackLater };

  const perklineNumber = await Utility.getSecureValue<string>(dBConstants.PerklineNumber);
  const body = bodyOf(form, { perklineNumber, onFile });
  if (!(await isSame())) return { refusal: errorConstants.TryAgain }; // the next customer's record would take this one's place
  const answer = await postService.serviceCall<PharmacyAnswer>(savePatientUrl(profile, keptId), body, true);
  if (!(await isSame())) return { refusal: errorConstants.TryAgain };
  const refusal = registrationRefusal(answer);
  const ostrandId = answer.fetch_status === 'Fail' ? undefined : answer.ostrandId;
  if (!refusal && ostrandId) Utility.setSecureValue(dBConstants.OstrandId, ostrandId);
  await forgetPatient(); // also after a lost answer
  return refusal ? { refusal } : { isNew: !!ostrandId };
}

type BodyOf = (form: PatientForm, about: Parameters<typeof patientRegistration>[1]) => object;
