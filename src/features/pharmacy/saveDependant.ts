import { apiConstants } from '../../core/apiConstants';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { fetchPatient, forgetPatient, getPharmacyProfile, type PatientMember } from '../../core/patientRecords';
import { postService } from '../../core/services';
import { sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { type DependantForm, dependantRegistration, type NewDependant } from './dependants';
import { birthDay } from './patientRegistration';
import { dependantRefusal, type PharmacyAnswer, profileMessage } from './pharmacyAnswers';

const isSameChild = (child: NewDependant, { patientDetails: onFile }: PatientMember) =>
  onFile?.firstName === child.firstName &&
  onFile.lastName === child.lastName &&
  birthDay(onFile.dateOfBirth) === child.dateOfBirth;

/** Why no child was added; or all whom the pharmacy has now, if it can say. */
type Added = { refusal?: string; dependants?: PatientMember[] };

/** Adds a child to the customer's record. */
export async function addDependant(form: DependantForm): Promise<Added> {
  const isSame = await sameSignIn();
  if (!(await getCustomerDetails())) return { refusal: errorConstants.TryAgain };
  const profile = await fetchPatient();
  if (!profile || profile.fetch_status === 'Fail')
    return { refusal: profileMessage(profile) ?? errorConstants.TryAgain };
  const perklineNumber = await Utility.getSecureValue<string>(dBConstants.PerklineNumber);
  const child = dependantRegistration(form, profile.patient, perklineNumber);
  if (child.missing) return { refusal: profileMessage(profile) ?? child.message };
  // The answer to an earlier try may have been lost: sent again, the child would be there twice.
  if (profile.dependants?.some((onFile) => isSameChild(child.body, onFile))) return { dependants: profile.dependants };

  if (!(await isSame())) return { refusal: errorConstants.TryAgain };
  const answer = await postService.serviceCall<PharmacyAnswer>(apiConstants.RegisterDependentAPI, child.body, true);
  if (!(await isSame())) return { refusal: errorConstants.TryAgain };
  await forgetPatient();
  const refusal = dependantRefusal(answer);
  if (refusal) return { refusal };
  const after = await getPharmacyProfile();
  return { dependants: after?.fetch_status === 'Fail' ? undefined : after?.dependants };
}
