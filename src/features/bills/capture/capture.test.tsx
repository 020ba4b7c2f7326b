/*
 * Drives the four capture pages through their rendered fields and buttons, against a back end
 * whose answers each test supplies by request. `open` signs in, renders a page and waits for its
 * first reading; the tests then type or tap, and check the visible messages, the open route and
 * the requests that were sent. Answers held back in a promise let a test act while a verification
 * is still under way.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { backEndAnswers } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { navigationRef } from '../../../core/navigationRef';
import { Utility } from '../../../core/Utility';
import { AddBillPage } from './AddBillPage';
import { AddDStvPage } from './AddDStvPage';
import { AddPrepaidMeterPage } from './AddPrepaidMeterPage';
import { PayTrafficFinePage } from './PayTrafficFinePage';

const base = 'POST /rest/v2/halwen/halwenapp/utilityPayment';
/**
 * Each page reads this when it opens. The answer may carry the list of saved billers, which
 * decides whether the meter page starts with a list or with the entry of a number.
 */
const texts = `${base}/fetchServiceByType`;
const verify = `${base}/verifyUtilityDetails`;
const save = `${base}/saveUserBillerDetails`;

const pages = { AddBillPage, PayTrafficFinePage, AddDStvPage, AddPrepaidMeterPage };
const services = {
  AddBillPage: 'EASYPAY',
  PayTrafficFinePage: 'TRAFFICFINES',
  AddDStvPage: 'DSTV',
  AddPrepaidMeterPage: 'PREPAIDELECTRICITY',
};
type Name = keyof typeof pages;

/**
 * The query gives null for a missing indicator instead of throwing, so this passes as soon as no
 * loading is shown, also when none was.
 */
const ready = () => waitFor(() => expect(screen.queryByRole('progressbar', { name: 'Loading...' })).toBeNull());

/** Opens a page as its tile does, with a back end that answers so. */
async function open(name: Name, answers: Record<string, unknown>, details: object = {}) {
  await Utility.setSecureValue('AccessToken', 'thandi');
  // The test's own answers are spread last, so they can replace the default one for the texts.
  // `details` merely adds fields to that default.
  const sent = backEndAnswers({ [texts]: { code: 'Success', title: 'Pay', ...details }, ...answers });
  const parameter = { name: 'Thandi', email: 'thandi@example.com', serviceType: services[name], uid: '1' };
  // The casts satisfy the types for a union of page names; at run time the real name and page are
  // used.
  await renderPage(name as 'AddBillPage', pages[name] as typeof AddBillPage, { parameter });
  await ready();
  // A function, because requests go on being added to `sent` after `open` has returned.
  return { sent, verified: () => sent.filter(({ request }) => request === verify) };
}

const goOn = async () => {
  await userEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await ready();
};
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const success = (dataResponse: object) => ({ code: 'Success', dataResponse });

/**
 * Enough for a bill to pass every check while no amount is fixed. The same answer fails for a
 * fine, which must come with an amount.
 */
const payable = { utilityBillerPayable: true, utilityResponseMessage: 'Successful', utilityBiller: 'Umhlanga Water' };
const bill = 'EasyPay number';
const fine = 'EasyPay or fine notice number';

// The amount decides the page. Nothing, null or '0.0' leaves it to the customer, while 450.75 is
// 45075 cents, which floors to 450 whole rands and skips the choice. Amounts may come as text or
// as a number.
test.each([
  ['without an amount', {}, 'SelectAmountPage', ''],
  ['null', { correctAmount: null }, 'SelectAmountPage', ''],
  ['nothing', { correctAmount: '0.0' }, 'SelectAmountPage', ''],
  ['a fixed amount', { correctAmount: '450.75' }, 'TrafficFineDetailsPage', '450'],
  ['a number', { correctAmount: 1250.5 }, 'TrafficFineDetailsPage', '1250'],
])('a bill that owes %s', async (_case, owed, page, totalAmount) => {
  const { verified } = await open('AddBillPage', { [verify]: success({ ...payable, ...owed }) });
  type(bill, '91234');
  await goOn();
  // A bill is verified under a type of its own, whereas the next page receives the service type of
  // the tile, EASYPAY.
  expect(verified()[0].body).toMatchObject({ dataRequest: { utilityType: 'BILLPAYMENT', easypayNumber: '91234' } });
  const { name, params } = openRoute() ?? {};
  expect(name).toBe(page);
  const { easyPayNumber, billData, ...more } = params as Record<string, unknown>;
  expect(easyPayNumber).toBe('91234');
  // The two pages may hold these fields at the top or within `billData`, so both levels are merged
  // before the check; the top one wins.
  expect({ ...(billData as object), ...more }).toMatchObject({ totalAmount, utilityType: 'EASYPAY' });
});

const notPayable = 'EasyPay Number is not payable';
const wrongBill = 'Please provide valid EasyPay number';
const wrongFine = 'Please provide valid EasyPay or fine notice number';
const connection = 'Currently, we are facing connectivity issue. Please try after some time.';
// The order of the checks in `judge` shows here. A bill needs `utilityBillerPayable` to be exactly
// true, a fine is stopped only by false. A refused fine counts as a wrong number even with that
// field false, because its code is looked at first. 0.80 is 80 cents and floors to no rands, which
// makes a bill not payable and a fine wrong. A fine's answer without any code passes the code
// check, then fails for lack of a `dataResponse`.
test.each<[string, Name, object, string]>([
  ['a bill that nobody may pay', 'AddBillPage', success({ ...payable, utilityBillerPayable: undefined }), notPayable],
  ['a bill of some cents', 'AddBillPage', success({ ...payable, correctAmount: '0.80' }), notPayable],
  ['an unknown bill', 'AddBillPage', success({ ...payable, utilityResponseMessage: 'Unknown' }), wrongBill],
  ['a bill that the service refuses', 'AddBillPage', { code: 'Error' }, 'error in accessing data'],
  [
    'a paid fine',
    'PayTrafficFinePage',
    success({ ...payable, utilityBillerPayable: false }),
    'Traffic fine already paid',
  ],
  ['a refused fine', 'PayTrafficFinePage', { code: 'Error', dataResponse: { utilityBillerPayable: false } }, wrongFine],
  ['a fine of some cents', 'PayTrafficFinePage', success({ ...payable, correctAmount: '0.80' }), wrongFine],
  ['a fine without an amount', 'PayTrafficFinePage', success(payable), connection],
  ['a fine nobody speaks of', 'PayTrafficFinePage', {}, connection],
])('%s stays where it is', async (_case, name, answer, message) => {
  await open(name, { [verify]: answer });
  type(name === 'AddBillPage' ? bill : fine, '91234');
  if (name === 'PayTrafficFinePage') type('Fine name', 'Speeding');
  await goOn();
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(openRoute()?.name).toBe(name);
});

// Every row fails in the form. An empty field gets the text for a missing value, any other
// mismatch the one for a wrong value: '9123', '81234' and '9123 4' are refused although '91234'
// passes elsewhere.
test.each<[Name, Record<string, string>, string[]]>([
  ['AddBillPage', { [bill]: '' }, ['Please provide your EasyPay number']],
  ['AddBillPage', { [bill]: '9123' }, [wrongBill]],
  ['AddBillPage', { [bill]: '81234' }, [wrongBill]],
  ['AddBillPage', { [bill]: '9123 4' }, [wrongBill]],
  ['PayTrafficFinePage', {}, [`Please provide your ${fine}`, 'Please provide your Fine name']],
  ['PayTrafficFinePage', { [fine]: '02-47', 'Fine name': ' ' }, [wrongFine]],
  ['AddDStvPage', {}, ['Please provide your ID, Smart Card or Customer number']],
  ['AddPrepaidMeterPage', {}, ['Please provide your Meter number', 'Please provide your Meter name']],
  ['AddPrepaidMeterPage', { 'Meter number': '04 1', 'Meter name': 'Home' }, ['Please provide valid Meter number']],
])('%s sends nothing of %j', async (name, fields, messages) => {
  const { verified } = await open(name, {});
  for (const [label, text] of Object.entries(fields)) type(label, text);
  await goOn();
  for (const message of messages) expect(screen.getByText(message)).toBeOnTheScreen();
  // The reading of the texts has been sent by now, so just the verifications are counted.
  expect(verified()).toEqual([]);
});

/**
 * The two numbers differ in their last digit alone, so a mix-up between the meters would show.
 */
const home = { pk: '7701', billerDetails: '04123456781', billerCustomName: 'Home' };
const granny = { pk: '7702', billerDetails: '04123456780', billerCustomName: 'Granny' };
const meters = { userSavedBillerDetailsList: [home, granny] };
const processed = 'Request successfully processed';

test('of two meters tapped quickly the first is paid for, under the number that was verified', async () => {
  // The promise runs its executor at once, so `answer` already resolves it when the test calls it;
  // the empty function is just a starting value.
  let answer = (_value: object) => {};
  const late = new Promise<object>((resolve) => {
    answer = resolve;
  });
  const { verified } = await open('AddPrepaidMeterPage', { [verify]: late }, meters);
  const [first, second] = [screen.getByText('Home'), screen.getByText('Granny')];
  fireEvent.press(first);
  // Nothing is awaited between the presses, so the second one falls into the first verification.
  // `start` lets one action run at a time and drops it.
  fireEvent.press(second);
  // This answer names no meter, so `verifyNumber` fills in the number it was asked about. That is
  // why `dataResponse.meterNumber` can be checked below.
  await act(async () => answer(success({ utilityResponseMessage: processed })));
  await waitFor(() => expect(openRoute()?.name).toBe('SelectAmountPage'));
  expect(verified()).toHaveLength(1);
  expect(openRoute()?.params).toMatchObject({
    meterName: 'Home',
    meterNumber: home.billerDetails,
    pk: '7701',
    billData: { dataResponse: { meterNumber: home.billerDetails } },
  });
});

test('an answer that comes after the customer has left opens nothing', async () => {
  let answer = (_value: object) => {};
  const late = new Promise<object>((resolve) => {
    answer = resolve;
  });
  const { sent } = await open('AddPrepaidMeterPage', { [verify]: late, [save]: { code: 'Success' } });
  type('Meter number', '07070707071');
  type('Meter name', 'Home');
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  // `verify` awaits the sign-in check before it sends, so the test must see the request go out
  // before it leaves the page. Otherwise the answer would not be late.
  await waitFor(() => expect(sent.at(-1)?.request).toBe(verify));
  await act(async () => navigationRef.navigate('NotificationPage'));
  await act(async () => answer(success({ utilityResponseMessage: processed })));
  await ready();
  expect(openRoute()?.name).toBe('NotificationPage');
  // The verification is still the last request: `isHere` was false once the answer came, so the
  // new meter was not saved either.
  expect(sent.at(-1)?.request).toBe(verify);
});

// Meters are compared without spaces and leading zeros. '4123 456781' and the saved '04123456781'
// both become 4123456781 and match; '04123456780' becomes 4123456780, which counts as a wrong
// number.
test.each([
  ['the same meter without its zero', '4123 456781', 'SelectAmountPage'],
  ['another meter', '04123456780', 'AddPrepaidMeterPage'],
])('verified for %s', async (_case, meterNumber, page) => {
  const answer = success({ utilityResponseMessage: processed, meterNumber });
  await open('AddPrepaidMeterPage', { [verify]: answer }, meters);
  await userEvent.press(screen.getByText('Home'));
  await ready();
  expect(openRoute()?.name).toBe(page);
});

test('a new meter is paid for once it is saved', async () => {
  // Taken one per save: the first attempt fails, the second succeeds.
  const codes = ['Error', 'Success'];
  const { sent } = await open('AddPrepaidMeterPage', {
    [verify]: success({ utilityResponseMessage: processed }),
    [save]: () => ({ code: codes.shift() }),
  });
  type('Meter number', 'W7070701');
  type('Meter name', "O'Brien");
  await goOn();
  expect(screen.getByText('error in saving meter')).toBeOnTheScreen();
  expect(openRoute()?.name).toBe('AddPrepaidMeterPage');
  // The entry stays filled in after a failed save, so Continue can be pressed again without
  // retyping. That verifies the number anew before it is saved.
  expect(screen.getByLabelText('Meter name')).toHaveDisplayValue("O'Brien");

  await goOn();
  expect(openRoute()).toMatchObject({ name: 'SelectAmountPage', params: { billerName: "O'Brien" } });
  const dataRequest = { utilityType: 'PREPAIDELECTRICITY', billerName: "O'Brien", meterNumber: 'W7070701' };
  // Both attempts sent a save, hence the last one is taken. The email comes from the route's
  // parameter.
  expect(sent.filter(({ request }) => request === save).at(-1)?.body).toMatchObject({
    userEmail: 'thandi@example.com',
    dataRequest,
  });
});

test('a television account is verified by its customer number, to the full stop of the answer', async () => {
  // The success text is compared to the letter, and for television accounts it ends with a full
  // stop. The first answer lacks it and is refused; the second, for the same number, goes through.
  const messages = [processed, `${processed}.`];
  const { sent } = await open('AddDStvPage', {
    [verify]: () =>
      success({ utilityResponseMessage: messages.shift(), customerInitial: 'T', customerSurname: 'Nkosi' }),
    [save]: { code: 'Success' },
  });
  type('ID, Smart Card or Customer number', '10203042');
  await goOn();
  expect(screen.getByText('Please provide valid ID, Smart Card or Customer number')).toBeOnTheScreen();
  await goOn();
  expect(openRoute()).toMatchObject({
    name: 'SelectAmountPage',
    params: { fromPage: 'payDsTV', billData: { customerNumber: '10203042', customerSurname: 'Nkosi' } },
  });
  // The last request is the save, which calls the number `dstvNumber`, while the verification
  // sends it as `customerNumber`. The surname is the one from the verified answer.
  expect(sent.at(-1)?.body).toMatchObject({ dataRequest: { dstvNumber: '10203042', customerSurname: 'Nkosi' } });
});

test('a list that could not be read offers the entry of a number, an empty one stays a list', async () => {
  await open('AddPrepaidMeterPage', {}, { userSavedBillerDetailsList: [] });
  expect(screen.getByText('Select your meter')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Buy for another meter' })).toBeOnTheScreen();
  // Removes the first page, so that the texts looked for below can come only from the second.
  screen.unmount();

  // The first reading fails, which leaves no list and so shows the entry of a number. Retry raises
  // the attempt count, which makes the page read again, and the empty list then counts as a list.
  const answers = [{ code: 'Error' }, { code: 'Success', userSavedBillerDetailsList: [] }];
  await open('AddPrepaidMeterPage', { [texts]: () => answers.shift() });
  expect(screen.getByText('error in accessing data')).toBeOnTheScreen();
  expect(screen.getByText('Add your meter')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(await screen.findByText('Select your meter')).toBeOnTheScreen();
});
