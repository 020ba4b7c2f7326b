/*
 * Checks how a store's closing time is worded: 12-hour clock, minutes only when given, midnight
 * for hour 24, and 'Closed' when it closes at its opening hour.
 */
import { closingTime } from './closingTime';

const wednesday = new Date(2025, 0, 1);
const day = (hour?: number, minute?: number) => ({ openingTime: { hour: 8 }, closingTime: { hour, minute } });

test.each([
  [day(19), 'Closes 7pm'],
  [day(17, 5), 'Closes 5:05pm'],
  [day(12, 30), 'Closes 12:30pm'],
  [day(24), 'Closes 12am'],
  [day(8), 'Closed'],
  [{}, undefined],
])('%j', (opening, text) => {
  // The opening stands at index 3, which is what getDay gives for a Wednesday; the other days are
  // empty, so a wrong index would find no hours.
  const weekDayOpeningList = [{}, {}, {}, opening, {}, {}, {}];
  expect(closingTime({ openingHoursList: [{ weekDayOpeningList }] }, wednesday)).toBe(text);
});
