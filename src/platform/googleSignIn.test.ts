import { GoogleSignin, type User } from '@react-native-google-signin/google-signin';
import { googleSignIn } from './googleSignIn';

jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: {
    configure: jest.fn(),
    hasPlayServices: jest.fn(async () => true),
    signIn: jest.fn(),
    signOut: jest.fn(async () => null),
  },
}));

const google = jest.mocked(GoogleSignin);

test('a sign-out after a restart is configured: Android would refuse it', async () => {
  google.signOut.mockImplementation(async () => {
    expect(google.configure).toHaveBeenCalledWith(
      expect.objectContaining({ iosClientId: expect.stringMatching(/\.com$/) }),
    );
    return null;
  });
  await googleSignIn.signOut();
  expect(google.signOut).toHaveBeenCalled();
});

test('an account without a surname signs in, and a cancelled choice is an "AbortError"', async () => {
  const user = { email: 'zoe@example.com', givenName: 'Zoë', familyName: null } as User['user'];
  google.signIn.mockResolvedValueOnce({ type: 'success', data: { user } as User });
  expect(await googleSignIn.signIn()).toEqual({ user: { ...user, familyName: '' } });
  google.signIn.mockResolvedValueOnce({ type: 'cancelled', data: null });
  await expect(googleSignIn.signIn()).rejects.toHaveProperty('name', 'AbortError');
});
