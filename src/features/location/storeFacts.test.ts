import { Linking, Platform } from 'react-native';
import { callStore, closingToday, mayHavePharmacy, measuredFrom, openDirections, openingHours } from './storeFacts';
import { readableStore, type Store } from './stores';

const wednesday = new Date(2026, 2, 4, 12);
const time = (hour?: number, minute?: number) => ({ hour, minute });
type Times = ReturnType<typeof time>;

/** Open at other times on every other day. */
const openOnWednesday = (openingTime?: Times, closingTime?: Times): Store => ({
  openingHoursList: [
    {
      weekDayOpeningList: [0, 1, 2, 3, 4, 5, 6].map((day) =>
        day === 3 ? { weekDay: 'Wednesday', openingTime, closingTime } : { openingTime: time(1), closingTime: time(2) },
      ),
    },
  ],
});

test.each<[string, Store]>([
  ['Closes 18:30', openOnWednesday(time(8), time(18, 30))],
  ['Closes 17:05', openOnWednesday(time(8), time(17, 5))],
  ['Closes 0:00', openOnWednesday(time(8), time(0, 0))],
  ['Closes 17:00', openOnWednesday(time(8))],
  ['Closes 17:00', {}],
  ['Closed', openOnWednesday(time(8, 0), time(8, 0))],
])('%s', (text, store) => {
  expect(closingToday(store, wednesday)).toBe(text);
});

test('the week comes before the special days, in two digits', () => {
  const store: Store = {
    openingHoursList: [
      {
        weekDayOpeningList: [{ weekDay: 'Sunday', openingTime: time(7, 5), closingTime: time(20, 45) }],
        specialDayOpeningList: [
          { name: 'Christmas Day', openingTime: time(8, 0), closingTime: time(8, 0) },
          { name: 'New Year' },
        ],
      },
      { weekDayOpeningList: [{ weekDay: 'Another schedule' }] },
    ],
  };
  expect(openingHours(store)).toEqual([
    { day: 'Sunday', hours: '07:05 - 20:45' },
    { day: 'Christmas Day', hours: 'Closed' },
    { day: 'New Year', hours: 'Closed' },
  ]);
});

describe('links', () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const { OS } = Platform;
  afterEach(() => {
    opened.mockClear();
    Platform.OS = OS;
  });

  test.each<[string, string, Store]>([
    [
      'the first of the last list',
      'tel:0215550125',
      { phoneNumberLists: [{ number: ['1'] }, { number: ['021 555 0125', '2'] }, {}] },
    ],
    ['the call centre', 'tel:0860123456', { phoneNumberLists: [{ number: ['1'] }, { number: [] }] }],
    ['the call centre', 'tel:0860123456', {}],
  ])('"Call store" dials %s', async (_case, link, store) => {
    await callStore(store);
    expect(opened).toHaveBeenCalledWith(link);
  });

  const waterfront = { displayName: 'V&A Waterfront (North)', geoPoint: { latitude: -33.9036, longitude: 18.4207 } };
  test.each([
    ['android', 'geo:0,0?q=-33.9036,18.4207(V%26A%20Waterfront%20%28North%29)'],
    ['ios', 'maps://0,0?q=V%26A%20Waterfront%20%28North%29@-33.9036,18.4207'],
  ] as const)('directions on %s keep the whole name', async (system, link) => {
    Platform.OS = system;
    await openDirections(waterfront);
    expect(opened).toHaveBeenCalledWith(link);
  });
});

test.each<[boolean, string, Store]>([
  [true, 'a store that says nothing of itself', { name: '401' }],
  [true, 'a pharmacy', { featureAttrList: [{ feature: 'Dispensary', pharmacy: true }] }],
  [true, 'a pharmacy by its features', { featureAttrList: [], features: [{ value: 'Pharmacy' }] }],
  [
    false,
    'a clinic',
    { featureAttrList: [{ feature: 'Clinic', clinic: true }], features: [{ value: 'click & collect' }] },
  ],
])('medicine can be made up: %s for %s', (isPossible, _case, store) => {
  expect(mayHavePharmacy(store)).toBe(isPossible);
});

test('how far the customer has to go, wherever they sought', () => {
  const claremont = { latitude: -33.9812, longitude: 18.4649 };
  const seaPoint = { name: '410', formattedDistance: '0.2 Km', geoPoint: { latitude: -33.918, longitude: 18.387 } };
  expect(measuredFrom(claremont, seaPoint).formattedDistance).toBe('10.0 km');
  expect(measuredFrom(claremont, { formattedDistance: '0.2 Km' }).formattedDistance).toBeUndefined();
});

test('a store’s code may come as a number, and a week that lacks a day tells no closing time', () => {
  const day = { openingTime: { hour: 8 }, closingTime: { hour: 20 } };
  const sent: object = { name: 1234, openingHoursList: [{ weekDayOpeningList: [null, day, day, day, day, day, day] }] };
  const store = readableStore(sent);
  expect(store.name).toBe('1234');
  expect(closingToday(store, new Date(2027, 0, 4))).toBe('Closes 17:00');
});
