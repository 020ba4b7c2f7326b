import { refillRows, sourceOf } from './refillRows';

const line = (itemId: number, scriptLineNo: number) => ({ itemId, scriptLineNo, name: `M${itemId}`, repeatTotal: 6 });
const member = (firstName: string, ...scriptCurrent: object[]) => ({
  result: { code: '0' },
  patient: { patientDetails: { firstName, lastName: 'Nkosi' } },
  scriptCurrent,
});

test('every medicine has a row that leads back to it, also beside records that say little', () => {
  const scripts = {
    patient: member(
      'Thandi',
      { scriptLines: [{ ...line(1, 1), repeatNumber: 2 }] },
      {},
      {
        prescriptionDetails: { scriptNo: 8, doctorDetails: { name: 'Dr A' } },
        scriptLines: [line(2, 1), line(2, 2)],
      },
    ),
    dependants: [{ result: { code: '0' } }, member('Sipho', { scriptLines: [line(1, 1)] })],
  };
  const rows = refillRows(scripts);
  expect(
    rows.map((row) => [row._patientName, row._medicationName, row._repeatsRemaining, row._dependantIndex]),
  ).toEqual([
    ['Thandi Nkosi', 'M1', 4, -1],
    ['Thandi Nkosi', 'M2', 6, -1],
    ['Thandi Nkosi', 'M2', 6, -1],
    ['Sipho Nkosi', 'M1', 6, 1],
  ]);
  expect(sourceOf(rows[2], scripts)?.line.scriptLineNo).toBe(2);
  expect(sourceOf(rows[3], scripts)?.patient.patientDetails?.firstName).toBe('Sipho');
  expect(sourceOf(rows[3], { patient: scripts.patient })).toBeUndefined();
});
