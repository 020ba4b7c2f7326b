import { act, screen, userEvent } from '@testing-library/react-native';
import { backEndAnswers } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { navigationRef } from '../../core/navigationRef';
import type { SuccessPageParams } from './routes';
import { SuccessPage } from './SuccessPage';

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test.each<[string, SuccessPageParams, string, string, object | undefined]>([
  [
    'a paid cart',
    { headerText: 'Payment successful!', forPage: 'shoppingCart', cartId: 'c1', storeID: '' },
    'Payment successful!',
    'ShoppingOrderConfirmationPage',
    { cartId: 'c1', storeID: '' },
  ],
  [
    'a paid fine',
    { headerText: 'Payment successful', fromPage: 'trafficFine', isBillPaymentSuccess: true, guid: 'g1' },
    'Payment successful',
    'TransactionDetaisPage',
    { fromPage: 'trafficFine', guid: 'g1' },
  ],
  [
    'a refused medication order',
    { headerText: 'Medication order not submitted!', forPage: 'otcCart', isVoucherSuccess: false },
    'Medication order not submitted!',
    'DrawerNavigator',
    undefined,
  ],
])('%s', async (_case, params, title, next, nextParams) => {
  await renderPage('SuccessPage', SuccessPage, params);
  expect(screen.getByText(title)).toBeOnTheScreen();

  // Going back would lead to what was just paid.
  await act(async () => navigationRef.goBack());
  await pass(2900);
  expect(openRoute()?.name).toBe('SuccessPage');

  await pass(200);
  expect(openRoute()).toEqual({ name: next, params: nextParams });
});

test('a new member says who may write to them, and a refusal keeps their choice', async () => {
  const answers: Record<string, unknown> = {
    'GET /rest/v2/halwen/halwenapp/cms/page/onboarding/congratulations-perkline': {
      components: [{ code: 'onboarding-congratulations-heading', title: 'Your Perkline is ready', visible: true }],
    },
    'POST /rest/v2/halwen/halwenapp/updateUserProfile': { code: '10' },
  };
  const sent = backEndAnswers(answers);
  await renderPage('SuccessPage', SuccessPage, { isNewUser: true });
  expect(screen.getByText('Registration successful')).toBeOnTheScreen();
  await pass(3100);
  expect(screen.getByText('Your Perkline is ready')).toBeOnTheScreen();

  await user.press(screen.getByRole('checkbox', { name: 'Yes, via email' }));
  await user.press(screen.getByRole('button', { name: 'Done' }));
  await pass(100);
  expect(screen.getByText(/This Mobile number already exists/)).toBeOnTheScreen();
  expect(sent.at(-1)?.body).toEqual({ marketingEmailConsentInfo: true, marketingSMSConsentInfo: false });
  expect(screen.getByRole('checkbox', { name: 'Yes, via email' })).toBeChecked();

  answers['POST /rest/v2/halwen/halwenapp/updateUserProfile'] = { code: '07' };
  await user.press(screen.getByRole('button', { name: 'Done' }));
  await pass(700);
  expect(openRoute()?.name).toBe('DrawerNavigator');
});
