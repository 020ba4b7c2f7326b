import { act, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../test/backEnd';
import { openRoute, renderPage } from '../../test/renderPage';
import { signIn } from '../../test/signIn';
import { googleSignIn } from '../platform/googleSignIn';
import { apiConstants } from './apiConstants';
import { getCustomerDetails } from './customerProfile';
import { leaveAccount } from './leaveAccount';
import { navigationRef } from './navigationRef';
import { getService, postService } from './services';
import { isSignedIn } from './signIn';
import { Utility } from './Utility';

const signInPage = { name: 'LoginPage', params: { frompage: 'profilepage' } };

async function openApp() {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await renderPage('MyAccountPage', () => null);
  return backEnd;
}

const askForOrders = () => getService.serviceCall(apiConstants.OrderHistoryUrl, {}, true);

test('nothing of the customer is left but what the sign-in page shows', async () => {
  const backEnd = await openApp();
  await getCustomerDetails();
  await Utility.setJsonValue('ExistingCart', { name: 'Thandi' });

  await act(leaveAccount);

  expect(openRoute()).toEqual(signInPage);
  expect(navigationRef.getRootState()?.routes).toHaveLength(1); // nothing to go back to
  expect(await isSignedIn()).toBe(false);
  const keys = ['AccessToken', 'CurrentData', 'LoyaltyDetails', 'MobileNumber', 'DOB', 'PersonID'] as const;
  for (const key of keys) {
    expect([key, await Utility.getSecureValue(key)]).toEqual([key, null]);
  }
  expect(await Utility.getValue('ExistingCart')).toBeNull();
  expect(await Utility.getSecureValue('UserEmail')).toBe('thandi@example.com');
  expect(await backEnd.events('chat')).toEqual([expect.objectContaining({ name: 'resetUser' })]);
});

test('a Google service that fails keeps nobody signed in', async () => {
  await openApp();
  await Utility.setJsonValue('IsGoogleSignIn', true);
  jest.spyOn(googleSignIn, 'signOut').mockRejectedValueOnce(new Error('no answer'));
  await act(leaveAccount);
  expect(await Utility.getSecureValue('AccessToken')).toBeNull();
  expect(await Utility.getJsonValue('IsGoogleSignIn')).toBe(false);
  expect(openRoute()).toEqual(signInPage);
});

describe('a refused token', () => {
  test('signs the customer out once, however many requests it was refused for', async () => {
    const backEnd = await openApp();
    await backEnd.control({ withdraw: 'thandi@example.com' });
    const [answer] = await act(() => Promise.all([askForOrders(), askForOrders(), askForOrders()]));
    expect(answer).toEqual({ errors: [expect.objectContaining({ type: 'InvalidTokenError' })] });
    await waitFor(() => expect(openRoute()).toEqual(signInPage));
    expect(await backEnd.events('chat')).toHaveLength(1);
  });

  test('that has run out on the phone ends the sign-in too', async () => {
    await openApp();
    await Utility.clearSecureValue('AccessToken');
    await act(askForOrders);
    await waitFor(() => expect(openRoute()).toEqual(signInPage));
  });

  const stays = async () => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(await isSignedIn()).toBe(true);
    expect(openRoute()?.name).toBe('MyAccountPage');
  };

  test('of a former sign-in leaves the new one alone', async () => {
    const backEnd = await openApp();
    await backEnd.control({ answer: { path: '/orderHistory', hold: 'slow' } });
    const slow = askForOrders();
    await signIn('pieter');
    await backEnd.control({ release: { name: 'slow', json: { errors: [{ type: 'InvalidTokenError' }] } } });
    expect(await slow).toHaveProperty('errors');
    await stays();
  });

  test('of the phone leaves the customer alone', async () => {
    await openApp();
    await postService.serviceCall(apiConstants.OrderHistoryUrl, { token: 'of the phone' }, true, true);
    await stays();
  });

  test.each([
    ['an error of another type', { errors: [{ type: 'ServerError' }], error: 'invalid_client' }],
    ['an empty list', { errors: [] }],
    ['a list that is none', { errors: null }],
  ])('is not meant by %s', async (_case, json) => {
    const backEnd = await openApp();
    await backEnd.control({ answer: { path: '/orderHistory', json } });
    await askForOrders();
    await stays();
  });
});
