import { act, screen, userEvent } from '@testing-library/react-native';
import { backEndAnswers } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { navigationRef } from '../../../core/navigationRef';
import { Utility } from '../../../core/Utility';
import { SavedAddressPage } from './SavedAddressPage';

const list = 'GET /rest/v2/halwen/halwenapp/fetchAddress';
const office = {
  ...{ pk: '8802', type: 'office', line1: '5 Long Street', line2: '', suburb: 'Gardens' },
  ...{ town: 'Cape Town', province: 'Western Cape', pinCode: '8001' },
};
const saved = { result: { code: '0' }, addresses: [office, { ...office, pk: '8803', line2: 'Flat 3' }] };
const none = 'You have no saved addresses';

const open = () => renderPage('SavedAddressPage', SavedAddressPage);

beforeEach(() => Utility.setValue('IsLoggedIn', true));

test('addresses stand in one line each and open with all they hold', async () => {
  backEndAnswers({ [list]: saved });
  await Utility.setValue('RecommendedActionsData', '{}');
  await open();
  expect(await screen.findByText('5 Long Street, Flat 3, Gardens, Cape Town, Western Cape, 8001')).toBeOnTheScreen();
  expect(await Utility.getValue('RecommendedActionsData')).toBeNull();

  await userEvent.press(screen.getByText('5 Long Street, Gardens, Cape Town, Western Cape, 8001'));
  expect(openRoute()).toMatchObject({
    name: 'AddEditAddressPage',
    params: { mockData: office, title: 'Edit address' },
  });
});

test('a change is told once; a failure afterwards leaves the list', async () => {
  const answers: unknown[] = [saved, saved, { errors: [{ type: 'ServerError' }] }];
  backEndAnswers({ [list]: () => answers.shift() });
  await Utility.setValue('Address Update', 'Address added');
  await open();
  expect(await screen.findByText('Address added')).toBeOnTheScreen();

  const comeBack = async () => {
    await act(async () => navigationRef.navigate('AddEditAddressPage'));
    await act(async () => navigationRef.goBack());
  };
  await comeBack();
  expect((await screen.findAllByText('Office')).length).toBe(2);
  expect(screen.queryByText('Address added')).toBeNull();
  await comeBack();
  expect(await screen.findByText('Please try again')).toBeOnTheScreen();
  expect(screen.getAllByText('Office')).toHaveLength(2);
});

test.each([
  ['a list without addresses', { result: { code: '0' } }],
  ['the news that none is saved', { result: { code: '03' } }],
  ['a customer who never had any', {}],
])('%s is an empty address book', async (_case, answer) => {
  backEndAnswers({ [list]: answer });
  await open();
  expect(await screen.findByText(none)).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Add Address'));
  expect(openRoute()?.name).toBe('AddEditAddressPage');
});

test.each([
  ['a refusal', { errors: [{ type: 'ServerError' }] }],
  ['a lost answer', () => new Response('<html>')],
])('%s is no empty address book, and can be tried again', async (_case, failure) => {
  const answers = [failure, saved];
  backEndAnswers({
    [list]: () => {
      const answer = answers.shift();
      return typeof answer === 'function' ? answer() : answer;
    },
  });
  await open();
  await userEvent.press(await screen.findByText('Retry'));
  expect(await screen.findAllByText('Office')).toHaveLength(2);
  expect(screen.queryByText(none)).toBeNull();
});
