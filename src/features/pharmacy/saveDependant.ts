import { apiConstants } from '../../core/apiConstants';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import {
  fetchPatient,
  forgetPatient,
  getPharmacyProfile,
  identified,
  type PatientDetails,
  type PatientMember,
} from '../../core/patientRecords';
import { postService } from '../../core/services';
import { sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import type { Built } from './built';
import { dependantEdit, type NewDependant } from './dependants';
import { birthDay, type PatientForm } from './patientRegistration';
import {
  dependantEditRefusal,
  dependantRefusal,
  type EditAnswer,
  type PharmacyAnswer,
  profileMessage,
} from './pharmacyAnswers';

type Child = Pick<PatientDetails, 'firstName' | 'lastName' | 'dateOfBirth'>;

/** A child whom the pharmacy may have got unheard. */
export const isSameChild = (child: Child, { patientDetails: onFile = {} }: PatientMember) =>
  onFile.firstName === child.firstName &&
  onFile.lastName === child.lastName &&
  birthDay(onFile.dateOfBirth) === child.dateOfBirth;

/** Why no child was added; or all whom the pharmacy has now, if it can say. */
type Added = { refusal?: string; dependants?: PatientMember[] };

type BodyOf = (mainMember: PatientMember | undefined, perklineNumber: string | null) => Built<NewDependant>;

/** Adds a child to the customer's record. */
export async function addDependant(bodyOf: BodyOf): Promise<Added> {
  const isSame = await sameSignIn();
  if (!(await getCustomerDetails())) return { refusal: errorConstants.TryAgain };
  const profile = await fetchPatient();
  if (!profile || profile.fetch_status === 'Fail')
    return { refusal: profileMessage(profile) ?? errorConstants.TryAgain };
  const perklineNumber = await Utility.getSecureValue<string>(dBConstants.PerklineNumber);
  const child = bodyOf(profile.patient, perklineNumber);
  if (child.missing) return { refusal: profileMessage(profile) ?? child.message };
  // The answer to an earlier try may have been lost: sent again, the child would be there twice.
  if (profile.dependants?.some((onFile) => isSameChild(child.body, onFile))) return { dependants: profile.dependants };

  if (!(await isSame())) return { refusal: errorConstants.TryAgain };
  const answer = await postService.serviceCall<PharmacyAnswer>(apiConstants.RegisterDependentAPI, child.body, true);
  if (!(await isSame())) return { refusal: errorConstants.TryAgain };
  await forgetPatient();
  const refusal = dependantRefusal(answer);
  if (refusal && answer.fetch_status !== 'Fail') return { refusal };
  const after = await getPharmacyProfile();
  const dependants = after?.fetch_status === 'Fail' ? undefined : after?.dependants;
  // After a lost answer the record tells whether the child was added.
  return refusal && !dependants?.some((onFile) => isSameChild(child.body, onFile)) ? { refusal } : { dependants };
}

/** Corrects the details of a child whom the pharmacy has on file. Gives why it didn't take them. */
export async function changeDependant(
  onFile: PatientMember,
  patientDetails: PatientDetails,
  mainMember: Pick<PatientForm, 'address' | 'pharmacy'>,
): Promise<string | undefined> {
  const isSame = await sameSignIn();
  const known = (await getCustomerDetails()) ? await identified(onFile) : undefined;
  const perklineNumber = await Utility.getSecureValue<string>(dBConstants.PerklineNumber);
  const edit = dependantEdit({ ...known, patientDetails }, mainMember, perklineNumber);
  if (edit.missing) return edit.message;
  if (!(await isSame())) return errorConstants.TryAgain;
  const answer = await postService.serviceCall<EditAnswer>(apiConstants.EditDependentAPI, edit.body, true);
  if (!(await isSame())) return errorConstants.TryAgain;
  await forgetPatient(); // also after a lost answer
  return dependantEditRefusal(answer);
}
