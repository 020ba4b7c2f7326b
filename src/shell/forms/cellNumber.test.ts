import { groupCellNumber } from './cellNumber';

test('ten digits typed one by one stand in groups, and can be taken back', () => {
  const typed = [...'0825550100'].reduce((shown, digit) => groupCellNumber(shown + digit), '');
  expect(typed).toBe('082 555 0100');

  const steps = Array.from({ length: 9 }).reduce<string[]>(
    (shown) => [...shown, groupCellNumber((shown.at(-1) ?? typed).slice(0, -1))],
    [],
  );
  expect(steps).toEqual(['082 555 010', '082 555 01', '082 555 0', '082 555', '082 55', '082 5', '082', '08', '0']);
});
