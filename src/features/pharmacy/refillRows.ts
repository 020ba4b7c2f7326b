import type { MemberScripts, PatientScripts, ScriptLine } from '../../core/patientRecords';
import { recordsIn } from '../../core/records';

/** One medicine of the family's current prescriptions, as lists show it. */
export type RefillRow = {
  _scriptNumber?: string | number;
  _doctorName?: string;
  _itemId: number;
  _scriptLineNo?: number;
  _medicationName: string;
  _repeatTotal: number;
  _patientName: string;
  _repeatsRemaining: number;
  _nextRepeatDate?: string;
  /** Whose it is: the place among the dependants, or -1 for the main member. */
  _dependantIndex: number;
  _hasRPSFlag?: string;
  _hasBlockRepeatScriptLag?: boolean;
};

/** Adds a row for each medicine of one person's current prescriptions. */
export function addCurrentScript(member: MemberScripts | null | undefined, rows: RefillRow[], dependantIndex: number) {
  const { firstName, lastName } = member?.patient?.patientDetails ?? {};
  for (const { prescriptionDetails, scriptLines } of recordsIn(member?.scriptCurrent)) {
    for (const line of recordsIn(scriptLines)) {
      const repeatTotal = line.repeatTotal ?? 0;
      rows.push({
        _scriptNumber: prescriptionDetails?.scriptNo,
        _doctorName: prescriptionDetails?.doctorDetails?.name,
        _itemId: line.itemId,
        _scriptLineNo: line.scriptLineNo,
        _medicationName: line.name ?? '',
        _repeatTotal: repeatTotal,
        _patientName: [firstName, lastName].filter(Boolean).join(' '),
        _repeatsRemaining: repeatTotal - (line.repeatNumber ?? 0),
        _nextRepeatDate: line.nextRepeatDate,
        _dependantIndex: dependantIndex,
        _hasRPSFlag: line.RPSFlag,
        _hasBlockRepeatScriptLag: line.blockRepeatScript,
      });
    }
  }
}

/** The main member's medicines, then each dependant's. */
export function refillRows({ patient, dependants }: PatientScripts): RefillRow[] {
  const rows: RefillRow[] = [];
  addCurrentScript(patient, rows, -1);
  for (const [index, dependant] of (dependants ?? []).entries()) addCurrentScript(dependant, rows, index);
  return rows;
}

/** The member, prescription and line that a row was made from; nothing when the scripts no longer hold them. */
export function sourceOf(row: RefillRow, { patient, dependants }: PatientScripts) {
  const member = row._dependantIndex < 0 ? patient : dependants?.[row._dependantIndex];
  const isLine = ({ itemId, scriptLineNo }: ScriptLine) => itemId === row._itemId && scriptLineNo === row._scriptLineNo;
  const script = recordsIn(member?.scriptCurrent).find(
    ({ prescriptionDetails, scriptLines }) =>
      prescriptionDetails?.scriptNo === row._scriptNumber && recordsIn(scriptLines).some(isLine),
  );
  const line = recordsIn(script?.scriptLines).find(isLine);
  return member?.patient && script && line ? { patient: member.patient, script, line } : undefined;
}

/** Names one medicine of one person in every answer. */
export const medicineKey = (person: unknown, scriptNo: unknown, itemId: unknown, lineNo: unknown) =>
  JSON.stringify([person, scriptNo, itemId, lineNo]);
