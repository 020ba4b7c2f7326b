import { apiConstants } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import type { MedicalAidRecord, PatientAddress, PatientMember, PatientProfile } from '../../core/patientRecords';
import { isoDate, readDate } from '../../platform/calendarDate';
import { getAge, idBirthDate } from '../../shell/forms/birthDate';
import { isCellNumber } from '../../shell/forms/cellNumber';
import { type GenderText, type Person, personRules } from '../../shell/forms/personRules';
import { SaIdValidator } from '../../shell/forms/SaIdValidator';
import type { Rules } from '../../shell/forms/useForm';
import { type PreferredPharmacy, pharmacyOnFile } from './pharmacyStore';
import { pharmacyTexts } from './texts';

/** What the customer tells the pharmacy about themselves. Residents give their ID number, others their birth date. */
export type PatientForm = Person & {
  title: string;
  idNumber: string;
  /** "1990-03-05", or as the date picker writes it: "5 March 1990". */
  dateOfBirth: string;
  contactNumber: string;
  gender: GenderText;
  address?: PatientAddress | null;
  medicalAid?: MedicalAidRecord | null;
  pharmacy?: PreferredPharmacy;
  isRepeatPatient?: boolean;
  doctor: string;
  isResident: boolean;
};

/** What the phone keeps of the customer's account. */
export type AccountFacts = {
  firstName?: string | null;
  lastName?: string | null;
  mobileNumber?: string | null;
  idNumber?: string | null;
  dateOfBirth?: string | null;
  isResident: boolean;
};

export const genderText = (gender?: string): GenderText =>
  gender ? (['M', 'Male'].includes(gender) ? 'Male' : 'Female') : '';

export const genderCode = (gender?: string) => (genderText(gender) === 'Male' ? 'M' : 'F');

/** The calendar day that a text begins with, whatever time and zone stand behind it; "" when there is none. */
export function birthDay(text?: string | null): string {
  const date = readDate(text);
  return date ? isoDate(date) : '';
}

/** The form as it opens: what the pharmacy has on file stands before what the account says. */
export function patientForm(account: AccountFacts, onFile?: PatientMember): PatientForm {
  const details = onFile?.patientDetails;
  return {
    title: details?.title ?? '',
    firstName: details?.firstName || account.firstName || '',
    lastName: details?.lastName || account.lastName || '',
    idNumber: `${details?.idNumber || account.idNumber || ''}`,
    dateOfBirth: birthDay(details?.dateOfBirth) || details?.dateOfBirth || birthDay(account.dateOfBirth),
    contactNumber: `${details?.contactNumber || account.mobileNumber || ''}`,
    gender: genderText(details?.gender),
    address: details?.physicalAddress,
    medicalAid: details?.medicalAid,
    pharmacy: pharmacyOnFile(details),
    isRepeatPatient: details?.isRepeatScriptLoadedWithHalwen,
    doctor: details?.repeatPrescribingDoctor || '',
    isResident: account.isResident,
  };
}

/** A text that is no date gives no age, and then the back end judges. */
const isUnder18 = (date: string) => (getAge(date) ?? 18) < 18;

export const patientNameRules = personRules({
  firstName: errorConstants.PleaseProvideYourFirstName,
  lastName: errorConstants.PleaseProvideYourSurname,
});

/** True, or what to say under the field. */
export const patientRules = {
  title: (title) => title !== '' || pharmacyTexts.ProvideTitle,
  ...patientNameRules,
  idNumber: (idNumber, { isResident }) =>
    !isResident ||
    (idNumber.trim() !== '' && !isUnder18(idBirthDate(idNumber))) ||
    `${errorConstants.PleaseProvideYour}  ID number`,
  dateOfBirth: (date, { isResident }) =>
    isResident || (date !== '' && !isUnder18(date)) || `${errorConstants.PleaseProvideYour} Date of Birth`,
  contactNumber: (text) => isCellNumber(text) || errorConstants.PleaseProvideYourContactNumber,
  gender: (gender) => gender !== '' || pharmacyTexts.ProvideGender,
  address: (address) => !!address?.line1 || errorConstants.PleaseProvide + appConstants.Address,
  pharmacy: (pharmacy) => !!pharmacy?.preferredPharmacy || pharmacyTexts.ProvidePharmacy,
  doctor: (doctor, { isRepeatPatient }) =>
    !isRepeatPatient || doctor.trim() !== '' || `${errorConstants.PleaseProvideYour}prescribing doctor details`,
} satisfies Rules<PatientForm>;

const isFilled = (text: string) => text !== '';

/** The same for the account's medical details, which look more closely at ID numbers and less at names. */
export const medicalDetailsRules = {
  title: (title) => isFilled(title) || errorConstants.PleaseProvide + appConstants.Title,
  firstName: isFilled,
  lastName: isFilled,
  contactNumber: isFilled,
  idNumber: (idNumber, { isResident }) =>
    !isResident ||
    (SaIdValidator(idNumber).valid && !isUnder18(idBirthDate(idNumber))) ||
    `${errorConstants.PleaseProvideYour} ID number`,
  dateOfBirth: patientRules.dateOfBirth,
  gender: (gender) => isFilled(gender) || errorConstants.PleaseProvide + appConstants.Gender,
  address: (address) => !!address || errorConstants.PleaseProvide + appConstants.Address,
  pharmacy: (pharmacy) => !!pharmacy?.preferredPharmacy || `${errorConstants.PleaseProvide}preferred pharmacy`,
  // The pharmacy may have the answer on file without the doctor: that holds up no other change.
  doctor: (doctor, form, known?: PatientForm) =>
    (form.isRepeatPatient === known?.isRepeatPatient && doctor === known?.doctor) || patientRules.doctor(doctor, form),
} satisfies Rules<PatientForm>;

/** A patient who registers again would have two records, with the allergies in one and the scripts in the other. */
export const savePatientUrl = (profile?: PatientProfile | null, keptOstrandId?: string | null) =>
  profile?.patient?.patientIdentifier?.ostrandId || keptOstrandId
    ? apiConstants.UpdateProfile
    : apiConstants.RegisterProfile;

/** Whose card it is and what the pharmacy has on file: an update replaces all that it names. */
type About = { perklineNumber?: string | null; onFile?: PatientMember };

function saidInBoth(form: PatientForm, onFile?: PatientMember) {
  const { isRepeatScriptLoadedWithHalwen, repeatPrescribingDoctor } = onFile?.patientDetails ?? {};
  const isAnswered = form.isRepeatPatient !== undefined;
  return {
    title: form.title,
    firstName: form.firstName,
    gender: genderCode(form.gender),
    dateOfBirth: form.isResident ? idBirthDate(form.idNumber) : form.dateOfBirth,
    isRepeatScriptLoadedWithHalwen: isAnswered ? form.isRepeatPatient : isRepeatScriptLoadedWithHalwen === true,
    repeatPrescribingDoctor: form.doctor || (!isAnswered && repeatPrescribingDoctor) || false,
  };
}

/** The registration on the way to a prescription, and its update. */
export const patientRegistration = (form: PatientForm, { perklineNumber, onFile }: About) => ({
  ...saidInBoth(form, onFile),
  acceptGeneric: true,
  allergies: onFile?.patientDetails?.allergies ?? '',
  preferredPharmacy: form.pharmacy?.preferredPharmacy,
  storeName: form.pharmacy?.storeName ?? null,
  storeContactNumber: form.pharmacy?.storeContactNumber ?? null,
  lastName: form.lastName,
  medicalAid: form.medicalAid ?? onFile?.patientDetails?.medicalAid ?? {},
  idNumber: form.idNumber,
  contactNumber: form.contactNumber,
  perklineId: perklineNumber || null,
  myMedicinePatient: true,
  physicalAddress: form.address,
});

/** The same from the account's medical details, which say nothing of allergies. */
export const medicalDetails = (form: PatientForm, { perklineNumber, onFile }: About) => ({
  ...saidInBoth(form, onFile),
  acceptGeneric: false,
  perklineId: perklineNumber || '',
  contactNumber: form.contactNumber || null,
  idNumber: form.idNumber || null,
  lastName: form.lastName || null,
  myMedicinePatient: onFile?.validated ?? false,
  physicalAddress: form.address ?? null,
  medicalAid: form.medicalAid ?? onFile?.patientDetails?.medicalAid ?? null,
  ...form.pharmacy,
});
