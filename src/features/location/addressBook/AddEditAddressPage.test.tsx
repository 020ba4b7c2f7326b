import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { backEndAnswers, type SentRequest } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { Utility } from '../../../core/Utility';
import { AddEditAddressPage } from './AddEditAddressPage';
import type { AddressDetails } from '../places';

const send = 'POST /rest/v2/halwen/halwenapp/address';
const list = 'GET /rest/v2/halwen/halwenapp/fetchAddress';

const home: AddressDetails = {
  ...{ pk: '8801', type: 'home', line1: '12 Main Road', line2: '', suburb: 'Claremont' },
  ...{ town: 'Cape Town', province: 'Western Cape', pinCode: '7708' },
};

const edit = (address = home) =>
  renderPage('AddEditAddressPage', AddEditAddressPage, { mockData: address, title: 'Edit address' });
const goOn = () => userEvent.press(screen.getByText('Continue'));
const notice = () => Utility.getValue('Address Update');

beforeEach(() => Utility.setValue('Address Update', ''));

test.each([
  ['Street address', ['', '  '], 'Please provide a valid street address'],
  ['Suburb', ['', 'Gordon-Heights', 'Unit 9', 'St. James'], 'Please provide a valid suburb'],
  ['City/town', [' ', 'Port-Elizabeth'], 'Please provide a valid city/town'],
  ['Postal code', ['', '770', '77o8', '0000'], 'Please provide a valid postal code'],
])('%s: a wrong one is refused with its own sentence', async (label, texts, message) => {
  await edit();
  for (const text of texts) {
    fireEvent.changeText(screen.getByLabelText(label), text);
    await goOn();
    expect(screen.getByText(message)).toBeOnTheScreen();
    expect(screen.getAllByText(/^Please provide/)).toHaveLength(1);
  }
});

test('a new address needs all but its building; its own name is cut short on the page alone', async () => {
  const sent = backEndAnswers({ [send]: { code: '0', message: '8901' } });
  await renderPage('AddEditAddressPage', AddEditAddressPage);
  await goOn();
  expect(screen.getAllByText(/^Please provide/)).toHaveLength(6);
  expect(screen.queryByText('Delete address')).toBeNull();

  const texts = { 'Street address': ' 1 Kloof Street ', Suburb: ' Gardens', 'City/town': 'Cape Town' };
  for (const [label, text] of Object.entries(texts)) fireEvent.changeText(screen.getByLabelText(label), text);
  fireEvent.changeText(screen.getByLabelText('Postal code'), '8001');
  fireEvent.press(screen.getByLabelText('Province'));
  fireEvent.press(screen.getByText('KwaZulu-Natal'));
  fireEvent.press(screen.getByText('Custom'));
  fireEvent.changeText(screen.getByLabelText('Address Name'), "Ouma's house");
  await userEvent.press(screen.getByText('Save Address'));
  expect(screen.getByRole('radio', { name: "Ouma's hou..." })).toBeChecked();

  fireEvent.press(screen.getByText('Continue'));
  await goOn();
  expect(sent).toEqual([
    {
      request: send,
      body: {
        ...{ action: 'add', line1: '1 Kloof Street', line2: '', town: 'Cape Town', pinCode: '8001' },
        ...{ province: 'KwaZulu-Natal', suburb: 'Gardens', type: "Ouma's house", pk: null },
        ...{ isShippingAddress: true, isBillingAddress: false },
      },
    },
  ]);
  expect([openRoute()?.name, await notice()]).toEqual(['PreviousPage', 'Address added']);
});

test('a saved address keeps its key and its place; "home" is the usual Home', async () => {
  const sent = backEndAnswers({ [send]: { code: '01', message: '8801' } });
  await edit({ ...home, suburb: 'Bo-Kaap' });
  expect(screen.getByRole('radio', { name: 'Home' })).toBeChecked();
  await goOn();
  expect(sent[0].body).toMatchObject({ action: 'update', pk: '8801', type: 'Home', suburb: 'Bo-Kaap' });
  expect([openRoute()?.name, await notice()]).toEqual(['PreviousPage', 'Address updated']);
});

test('an address is deleted only after a second question', async () => {
  const sent = backEndAnswers({ [send]: { code: '02', message: '8801' } });
  await edit();
  await userEvent.press(screen.getByText('Delete address'));
  expect(screen.getByText('This will delete “home” from your saved addresses.')).toBeOnTheScreen();
  expect(sent).toHaveLength(0);
  await userEvent.press(screen.getByText('Yes, delete'));
  expect(sent).toEqual<SentRequest[]>([{ request: send, body: { action: 'delete', pk: '8801' } }]);
  expect([openRoute()?.name, await notice()]).toEqual(['PreviousPage', 'Address deleted']);
});

const lost = () => new Response('<html>');
const sorry = 'Sorry, it looks like something went wrong. Try again later or send us a message if it persists.';

test.each([
  ['the postal code is refused', { code: '06', message: 'x' }, 'Please provide a valid postal code'],
  [
    'the back end says why',
    { code: '04', message: 'This address is no longer saved' },
    'This address is no longer saved',
  ],
  ['nobody says why', { errors: [{ type: 'ServerError' }] }, sorry],
  ['the answer is lost', lost, sorry],
])('the form stays filled when %s', async (_case, answer, message) => {
  backEndAnswers({ [send]: answer, [list]: { result: { code: '0' }, addresses: [home] } });
  await edit({ ...home, line1: '14 Main Road' });
  await goOn();
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(screen.getByLabelText('Street address')).toHaveDisplayValue('14 Main Road');
  expect([openRoute()?.name, await notice()]).toEqual(['AddEditAddressPage', '']);
});
