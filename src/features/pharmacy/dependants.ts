import { errorConstants } from '../../core/errorConstants';
import type { MedicalAidRecord, PatientDetails, PatientMember } from '../../core/patientRecords';
import { isoDate } from '../../platform/calendarDate';
import { getAge, idBirthDate } from '../../shell/forms/birthDate';
import type { GenderText, Person } from '../../shell/forms/personRules';
import type { Rules } from '../../shell/forms/useForm';
import { type Built, lacking } from './built';
import { genderCode, type PatientForm, patientNameRules, patientRules } from './patientRegistration';
import { pharmacyTexts } from './texts';

/** A child whom the customer adds. South African citizens have an ID number, others a birth date. */
export type DependantForm = Person & {
  title: string;
  isCitizen: boolean;
  idNumber: string;
  birthDate?: Date;
  gender: GenderText;
  medicalAid?: MedicalAidRecord | null;
  isRepeatPatient?: boolean;
  doctor: string;
};

/** What is wrong with a child's age, if it can be read; the last year before 18 reads as a wrong ID number. */
function ageFault(date: string, toldFrom: number, otherwise: string): string | true {
  const age = getAge(date);
  if (age === undefined || age <= 16) return true;
  return age >= toldFrom ? pharmacyTexts.DependantOver18 : otherwise;
}

const wrongIdNumber = `${errorConstants.PleaseProvideYour}  ID number`;
const wrongBirthDate = `${errorConstants.PleaseProvideYour} Date of Birth`;

/** True, or what to say under the field. */
export const dependantRules = {
  title: patientRules.title,
  ...patientNameRules,
  idNumber: (idNumber, { isCitizen }) =>
    !isCitizen || (idNumber.trim() ? ageFault(idBirthDate(idNumber), 18, wrongIdNumber) : wrongIdNumber),
  birthDate: (date, { isCitizen }) =>
    isCitizen || (date ? ageFault(isoDate(date), 17, wrongBirthDate) : wrongBirthDate),
  gender: patientRules.gender,
  doctor: (doctor, { isRepeatPatient }) =>
    !isRepeatPatient || doctor.trim() !== '' || errorConstants.PleaseProvidePrescribingDoctor,
} satisfies Rules<DependantForm>;

export type NewDependant = { firstName: string; lastName: string; dateOfBirth: string; [more: string]: unknown };

/** A new child of the main member, who gives address, number and pharmacy. */
export function dependantRegistration(
  form: DependantForm,
  mainMember: PatientMember | undefined,
  perklineNumber?: string | null,
): Built<NewDependant> {
  const linkedOstrandId = mainMember?.patientIdentifier?.ostrandId;
  if (!linkedOstrandId) return lacking('patient');
  const { contactNumber, physicalAddress, preferredPharmacy, storeName, storeContactNumber } =
    mainMember.patientDetails ?? {};
  const { isCitizen, idNumber, birthDate } = form;
  return {
    body: {
      title: form.title,
      firstName: form.firstName,
      lastName: form.lastName,
      perklineId: perklineNumber || '',
      contactNumber,
      dateOfBirth: isCitizen || !birthDate ? idBirthDate(idNumber) : isoDate(birthDate),
      gender: genderCode(form.gender),
      idNumber,
      physicalAddress,
      acceptGeneric: true,
      preferredPharmacy,
      linkedOstrandId,
      relationship: 'Child',
      medicalAid: form.medicalAid ?? {},
      storeName,
      storeContactNumber,
      myMedicinePatient: true,
      isRepeatScriptLoadedWithHalwen: form.isRepeatPatient === true,
      repeatPrescribingDoctor: (form.isRepeatPatient && form.doctor) || false,
    },
  };
}

/** A new child from the account's medical details, where the customer may be registering too and have no id yet. */
export const newDependant = (
  child: PatientDetails,
  { contactNumber, address, pharmacy }: Pick<PatientForm, 'contactNumber' | 'address' | 'pharmacy'>,
  perklineNumber?: string | null,
): NewDependant => ({
  relationship: 'Child',
  lastName: child.lastName ?? '',
  acceptGeneric: true,
  perklineId: perklineNumber || '',
  gender: genderCode(child.gender),
  dateOfBirth: child.dateOfBirth ?? '',
  title: child.title ?? null,
  idNumber: child.idNumber ?? null,
  firstName: child.firstName ?? '',
  medicalAid: child.medicalAid ?? null,
  contactNumber: child.contactNumber || contactNumber,
  myMedicinePatient: true,
  isRepeatScriptLoadedWithHalwen: false,
  physicalAddress: address ?? null,
  ...pharmacy,
});

/** A child as it shall be from now on: the back end takes a medical aid that is left out from the child. */
export function dependantEdit(
  { patientIdentifier, patientDetails: child = {} }: PatientMember,
  { address, pharmacy }: Pick<PatientForm, 'address' | 'pharmacy'>,
  perklineNumber?: string | null,
): Built<object> {
  const ostrandId = patientIdentifier?.ostrandId;
  if (!ostrandId) return lacking('patient');
  return {
    body: {
      patientIdentifier: { ostrandId },
      patientDetails: {
        relationship: 'Child',
        preferredPharmacy: pharmacy?.preferredPharmacy,
        lastName: child.lastName,
        acceptGeneric: true,
        perklineId: perklineNumber || '',
        idNumber: child.idNumber,
        gender: genderCode(child.gender),
        dateOfBirth: child.dateOfBirth,
        title: child.title,
        firstName: child.firstName,
        myMedicinePatient: child.myMedicinePatient ?? false,
        isRepeatScriptLoadedWithHalwen: 'false',
        physicalAddress: address,
        medicalAid: child.medicalAid ?? undefined,
      },
    },
  };
}
