import { appConstants } from '../../../core/appConstants';
import { capitalised } from '../../../core/capitalised';
import { errorConstants } from '../../../core/errorConstants';
import type { MedicalAidRecord, PatientDetails } from '../../../core/patientRecords';
import { isoDate, readDate } from '../../../platform/calendarDate';
import { getAge, idBirthDate } from '../../../shell/forms/birthDate';
import { type GenderText, type Person, personRules } from '../../../shell/forms/personRules';
import type { Rules } from '../../../shell/forms/useForm';
import { hasMedicalAid } from '../../pharmacy/medicalAid';
import { genderCode, genderText } from '../../pharmacy/patientRegistration';
import { pharmacyTexts } from '../../pharmacy/texts';
import { accountTexts } from '../texts';

/** A child of the customer. South African citizens have an ID number, others a birth date. */
export type ChildForm = Person & {
  title: string;
  isCitizen: boolean;
  idNumber: string;
  birthDate?: Date;
  gender: GenderText;
  hasAid: boolean;
  scheme: string;
  dependantCode: string;
  number: string;
};

/** Only the pharmacy changes an aid that it has checked. */
export const isAidFixed = (child?: PatientDetails) => !!child?.preferredPharmacy && hasMedicalAid(child.medicalAid);

/** The form as it opens: for a new child, or with what is on file. */
export const childForm = (onFile?: PatientDetails): ChildForm => ({
  title: capitalised(onFile?.title ?? ''),
  firstName: onFile?.firstName ?? '',
  lastName: onFile?.lastName ?? '',
  isCitizen: !onFile || !!onFile.idNumber,
  idNumber: onFile?.idNumber ?? '',
  birthDate: readDate(onFile?.dateOfBirth),
  gender: genderText(onFile?.gender),
  hasAid: hasMedicalAid(onFile?.medicalAid),
  scheme: onFile?.medicalAid?.name ?? '',
  dependantCode: `${onFile?.medicalAid?.dependantCode ?? ''}`,
  number: onFile?.medicalAid?.number ?? '',
});

const isOver18 = (date: string) => (getAge(date) ?? 0) > 18;

/** Of an aid that the customer can't change, nothing is asked. */
export function childRules(isFixed: boolean): Rules<ChildForm> {
  const aidRule =
    (complaint: string) =>
    (text: string, { hasAid }: ChildForm) =>
      isFixed || !hasAid || text !== '' || complaint;
  return {
    title: (title) => title !== '' || pharmacyTexts.ProvideTitle,
    ...personRules({ firstName: errorConstants.InvalidFirstName, lastName: errorConstants.InvalidSurname }),
    idNumber(idNumber, { isCitizen }) {
      if (!isCitizen) return true;
      if (!idNumber.trim()) return accountTexts.InvalidIdNumber;
      return !isOver18(idBirthDate(idNumber)) || pharmacyTexts.DependantOver18;
    },
    birthDate(date, { isCitizen }) {
      if (isCitizen) return true;
      if (!date) return `${errorConstants.PleaseProvideYour} ${appConstants.DateOfBirth}`;
      return !isOver18(isoDate(date)) || pharmacyTexts.DependantOver18;
    },
    gender: (gender) => gender !== '' || pharmacyTexts.ProvideGender,
    scheme: aidRule(errorConstants.InvalidMedicalAidScheme),
    dependantCode: aidRule(errorConstants.InvalidDependentCode),
    number: aidRule(errorConstants.InvalidSchemeNumber),
  };
}

/** A scheme keeps its code as long as it keeps its name, and the card its photos as long as it keeps its number. */
function enteredAid({ scheme, dependantCode, number }: ChildForm, onFile?: MedicalAidRecord | null): MedicalAidRecord {
  return {
    code: scheme === onFile?.name ? onFile.code : '',
    name: scheme,
    number,
    dependantCode,
    scriptImage: (number === onFile?.number && onFile.scriptImage) || [null, null],
  };
}

/** The child as the form has it. What the form doesn't ask for stays as it is on file. */
export function enteredChild(form: ChildForm, onFile?: PatientDetails): PatientDetails {
  const { title, firstName, lastName, isCitizen, idNumber, birthDate, gender, hasAid } = form;
  return {
    relationship: 'Child',
    ...onFile,
    title,
    firstName,
    lastName,
    idNumber: isCitizen ? idNumber : undefined,
    dateOfBirth: isCitizen || !birthDate ? idBirthDate(idNumber) : isoDate(birthDate),
    gender: genderCode(gender),
    ...(!isAidFixed(onFile) && { medicalAid: hasAid ? enteredAid(form, onFile?.medicalAid) : undefined }),
  };
}
