import { act, screen } from '@testing-library/react-native';
import { backEndAnswers } from '../../../../test/backEnd';
import { renderPage } from '../../../../test/renderPage';
import { dBConstants } from '../../../core/dBConstants';
import { Utility } from '../../../core/Utility';
import { AuthNavigator } from './AuthNavigator';

test('a signed-in customer who confirms a new number by PIN stays signed in', async () => {
  backEndAnswers({});
  await Utility.setSecureValue(dBConstants.AccessToken, 'customer');
  const parameter = { changeUserDetails: { label: 'Cell number', value: '0825550111' }, token: 't' } as const;

  await renderPage('AuthNavigator', () => <AuthNavigator isExistingUser />, {
    screen: 'OtpPage',
    params: { parameter },
  });

  expect(await screen.findByLabelText('Enter OTP')).toBeOnTheScreen();
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.queryByText('Sign into your Halwen account.', { includeHiddenElements: true })).toBeNull();
  expect(await Utility.getSecureValue(dBConstants.AccessToken)).toBe('customer');
});
