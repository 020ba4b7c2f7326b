import type { PatientScripts } from '../../../core/patientRecords';
import { medicineKey, type RefillRow, sourceOf } from '../../pharmacy/refillRows';

/** Names one medicine of one person in every answer. Its place doesn't: that changes with each new prescription. */
export function refillKey(row: RefillRow, scripts: PatientScripts): string {
  const { patientIdentifier, patientDetails = {} } = sourceOf(row, scripts)?.patient ?? {};
  const { firstName, lastName, dateOfBirth } = patientDetails;
  const person = patientIdentifier?.ostrandId || [firstName, lastName, dateOfBirth];
  return medicineKey(person, row._scriptNumber, row._itemId, row._scriptLineNo);
}
