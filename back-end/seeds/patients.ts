/*
 * Builds what the pharmacy answers for the sample customers: who the patient is and, for two of
 * them, which scripts there are. Family members are made first and the same objects go into both
 * answers, so their details cannot differ between the two. The result code tells the cases apart.
 * Birth dates of the children and repeat dates are relative, so they are worked out when
 * `seedPatients` is called.
 */
import type { CustomerRecord, MemberScripts, PatientMember } from '../backEnd';
import { birthDate, dateAgo } from './customers';

type Patient = Partial<CustomerRecord>;

/**
 * Spread into the details of Thandi and Sipho. Store '410' is written out again in `script`, so
 * change both together.
 */
const seaPointPharmacy = {
  preferredPharmacy: '410',
  storeId: '410',
  storeName: 'Halwen Sea Point',
  storeAddress: 'Sea Point, Cape Town',
  storeContactNumber: '021 555 0110',
};

/**
 * Code '0' and no `scriptCurrent` is the answer for a member without scripts; members with scripts
 * get '42'.
 */
export const withoutScripts = (patient: PatientMember): MemberScripts => ({ result: { code: '0' }, patient });

/** Thandi as a patient, her three children and everybody's scripts. */
function thandisFamily(): Patient {
  const physicalAddress = { line1: '7 Beach Road', line2: '', suburb: 'Sea Point', postalCode: '8005' };
  // Thandi's own code is '0'. Sipho and Zola copy the rest and replace the code with '2' and '3'.
  const medicalAid = { code: 'SHP01', name: 'Sample Health Plan', number: '901234567', dependantCode: '0' };
  // The ID number starts with the birth date, 850312 for 1985-03-12, so change the two together.
  const thandi: PatientMember = {
    patientIdentifier: { ostrandId: 'OST-1001', hybrisId: 'P1001' },
    validated: true,
    patientDetails: {
      title: 'Mrs',
      firstName: 'Thandi',
      lastName: 'Nkosi',
      gender: 'F',
      dateOfBirth: '1985-03-12',
      idNumber: '8503120123083',
      contactNumber: '0821234567',
      physicalAddress,
      medicalAid,
      ...seaPointPharmacy,
      allergies: 'Penicillin',
      myMedicinePatient: true,
      perklineId: '0211111111111',
      isRepeatScriptLoadedWithHalwen: true,
      repeatPrescribingDoctor: 'Dr Adams',
    },
  };
  // An empty `ostrandId` leaves out `patientIdentifier` altogether, because spreading an empty
  // string adds nothing. `more` is spread last, so it can replace any detail set before it.
  const child = (firstName: string, age: number, title: string, ostrandId: string, more: object): PatientMember => ({
    ...(ostrandId && { patientIdentifier: { ostrandId, hybrisId: 'P1001' } }),
    validated: true,
    patientDetails: {
      title,
      firstName,
      lastName: 'Nkosi',
      gender: title === 'Mr' ? 'M' : 'F',
      dateOfBirth: birthDate(age),
      contactNumber: '0821234567',
      physicalAddress,
      relationship: 'Child',
      linkedOstrandId: 'OST-1001',
      ...more,
    },
  });
  // The child without an identifier, a medical aid or a pharmacy.
  const lerato = child('Lerato', 15, 'Miss', '', {});
  const sipho = child('Sipho', 8, 'Mr', 'OST-1002', {
    medicalAid: { ...medicalAid, dependantCode: '2' },
    ...seaPointPharmacy,
    myMedicinePatient: true,
  });
  // Has a medical aid like Sipho, but no pharmacy.
  const zola = child('Zola', 6, 'Miss', 'OST-1003', { medicalAid: { ...medicalAid, dependantCode: '3' } });

  // `due` sets two fields that must agree: a due line has a repeat date two days back and is not
  // blocked, while one that is not due has a date 20 days ahead and is blocked. Line numbers come
  // from the item, so 5003 gives 3 and they do not start again with each script.
  const line = (
    itemId: number,
    name: string,
    repeatNumber: number,
    repeatTotal: number,
    RPSFlag = 'N',
    due = true,
  ) => ({
    itemId,
    name,
    quantity: 1,
    repeatNumber,
    repeatTotal,
    nextRepeatDate: dateAgo(due ? 2 : -20),
    RPSFlag,
    blockRepeatScript: !due,
    schedule: 3,
    scriptLineNo: itemId - 5000,
  });
  const script = (scriptNo: string, doctor: string, ...scriptLines: ReturnType<typeof line>[]) => ({
    prescriptionDetails: { scriptNo, scriptType: 'REPEAT', doctorDetails: { name: doctor, practiceNumber: '0123456' } },
    scriptLines,
    pharmacy: { storeId: '410' },
  });
  // The scripts list the children in the same order as the patient answer, with an entry even for
  // those without scripts.
  return {
    patient: { result: { code: '0' }, patient: thandi, dependants: [lerato, sipho, zola] },
    scripts: {
      patient: {
        result: { code: '42' },
        patient: thandi,
        scriptCurrent: [
          script(
            '880011',
            'Dr A Naidoo',
            line(5001, 'Kardolin 20mg Tablets 30 units', 2, 6),
            line(5002, 'Glukanor 500mg Tablets 60 units', 1, 6, 'Y'),
          ),
          script('880012', 'Dr B Khumalo', line(5003, 'Lungella Inhaler', 1, 3, 'N', false)),
        ],
      },
      dependants: [
        withoutScripts(lerato),
        {
          result: { code: '42' },
          patient: sipho,
          scriptCurrent: [script('880021', 'Dr A Naidoo', line(5004, 'Brontela Syrup 100ml', 0, 3))],
        },
        withoutScripts(zola),
      ],
    },
  };
}

/** Registered, but not yet checked by the pharmacy. */
function ayesha(): Patient {
  const patient: PatientMember = {
    patientIdentifier: { ostrandId: 'OST-1004', hybrisId: 'P1004' },
    validated: false,
    patientDetails: {
      title: 'Miss',
      firstName: 'Ayesha',
      lastName: 'Patel',
      gender: 'F',
      dateOfBirth: '1990-11-23',
      idNumber: '9011230123083',
      contactNumber: '0824567891',
      perklineId: '0216666666666',
    },
  };
  // Nobody depends on Ayesha, so both lists are empty, not left out.
  return {
    patient: { result: { code: '0' }, patient, dependants: [] },
    scripts: { patient: withoutScripts(patient), dependants: [] },
  };
}

/** What the pharmacy knows of the customers, by e-mail address. Nobody else has registered. */
export const seedPatients = (): Record<string, Patient> => ({
  'thandi@example.com': thandisFamily(),
  'ayesha@example.com': ayesha(),
  'maria@example.com': { patient: { result: { code: '10', message: 'Patient is not registered' } } },
  'johan@example.com': { patient: { result: { code: '14' } } },
  'naledi@example.com': { patient: { result: { code: '7', message: 'Please use my medicine' } } },
});
