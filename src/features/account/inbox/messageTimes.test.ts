import { calculateDates, isWithin } from './messageTimes';

afterEach(() => jest.useRealTimers());

const at = (now: string) => jest.useFakeTimers({ now: new Date(now) });

test.each([
  ['2027-03-05T12:00:00', '05/03/2027, 12:00:00', 'Just Now', 'TODAY'],
  ['2027-03-05T12:00:20', '05/03/2027, 12:00:00', '0  minutes ago', 'TODAY'],
  ['2027-03-05T12:00:45', '05/03/2027 12:00:00', '1  minutes ago', 'TODAY'],
  ['2027-03-05T12:01:10', '05/03/2027, 12:00:00', '1  minute ago', 'TODAY'],
  ['2027-03-05T12:12:00', '05/03/2027, 12:00:00', '12  minutes ago', 'TODAY'],
  ['2027-03-05T12:00:00', '05/03/2027, 10:30:00', '2 hour ago', 'TODAY'],
  ['2027-03-05T12:00:00', '05/03/2027, 09:00:00', '3 hours ago', 'TODAY'],
  ['2027-03-06T00:20:00', '05/03/2027, 23:50:00', '30  minutes ago', 'YESTERDAY'],
  ['2027-04-01T00:20:00', '31/03/2027, 23:50:00', '30  minutes ago', 'YESTERDAY'],
  ['2027-01-01T08:00:00', '31/12/2026, 12:00:00', '20 hours ago', 'YESTERDAY'],
  ['2027-03-05T12:00:00', '04/03/2027, 00:00:00', '2 days ago', 'YESTERDAY'],
  ['2027-03-09T12:00:00', '02/03/2027, 00:00:00', '8 days ago', 'LAST 7 DAYS'],
  ['2027-03-15T12:00:00', '01/03/2027, 12:00:00', '14 days ago', 'LAST 14 DAYS'],
  ['2027-03-21T12:00:00', '01/03/2027, 12:00:00', '20 days ago', 'THIS MONTH'],
  ['2027-04-05T12:00:00', '05/03/2027, 12:00:00', '+30 days ago', '+30 days ago'],
  ['2027-04-05T12:00:00', undefined, '+30 days ago', '+30 days ago'],
  ['2027-04-05T12:00:00', 'soon', '+30 days ago', '+30 days ago'],
])('at %s a message of %s reads "%s" under "%s"', (now, sent, timeAgo, dateHeading) => {
  at(now);
  expect(calculateDates(sent)).toEqual({ timeAgo, dateHeading });
});

test.each([
  ['05/04/2027, 08:00:00', ['All time', 'Today', 'Yesterday']],
  ['04/04/2027, 20:00:00', ['All time', 'Yesterday']],
  ['29/03/2027, 00:00:00', ['All time', 'Last 7 days', 'Last 14 days']],
  ['26/03/2027, 12:00:00', ['All time', 'Last 14 days']],
  ['05/03/2027, 12:00:00', ['All time', 'This month']],
  [null, ['All time']],
])('on 5 April a message of %s is found under %j', (sent, found) => {
  at('2027-04-05T12:00:00');
  const choices = ['All time', 'Today', 'Yesterday', 'Last 7 days', 'Last 14 days', 'This month'];
  expect(choices.filter((choice) => isWithin(choice, sent))).toEqual(found);
});
