import { dateDigits, dateText, isoDate, readDate } from './calendarDate';

test.each([
  ['1990-03-05T00:00:00+0200', '5 March 1990', '19900305', '1990-03-05'],
  ['1990-03-05T23:30:00Z', '5 March 1990', '19900305', '1990-03-05'],
  ['1990/12/31', '31 December 1990', '19901231', '1990-12-31'],
  ['19900305', '5 March 1990', '19900305', '1990-03-05'],
])('%s is %s', (text, shown, digits, iso) => {
  const date = readDate(text);
  expect(date && [dateText(date), dateDigits(date), isoDate(date)]).toEqual([shown, digits, iso]);
});

test.each(['', null, '5 March 1990', '1990-02-30', '1990-13-01', '199003051'])('%s is no date', (text) =>
  expect(readDate(text)).toBeUndefined(),
);
