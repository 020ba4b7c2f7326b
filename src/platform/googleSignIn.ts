import { settings } from './settings';

export type GoogleUser = { email: string; givenName: string; familyName: string };

let isConfigured = false;

/** The vendor's package, loaded when somebody first needs it: a sign-out may be the first after a restart. */
function google() {
  const { GoogleSignin } =
    require('@react-native-google-signin/google-signin') as typeof import('@react-native-google-signin/google-signin');
  // Android needs no identifier: Google knows the app there by its package name and signing key.
  if (!isConfigured)
    GoogleSignin.configure({ iosClientId: settings.googleClientIdIos, forceCodeForRefreshToken: true });
  isConfigured = true;
  return GoogleSignin;
}

export const googleSignIn = {
  /** Lets the user choose an account; fails with an error named "AbortError" when they choose none. */
  async signIn(): Promise<{ user: GoogleUser }> {
    await google().hasPlayServices({ showPlayServicesUpdateDialog: true });
    const answer = await google().signIn();
    if (answer.type === 'cancelled') {
      throw Object.assign(new Error('The Google sign-in was cancelled'), { name: 'AbortError' });
    }
    const { email, givenName, familyName } = answer.data.user;
    return { user: { email, givenName: givenName ?? '', familyName: familyName ?? '' } };
  },

  async getTokens(): Promise<{ accessToken: string }> {
    const { accessToken } = await google().getTokens();
    return { accessToken };
  },

  async signOut(): Promise<void> {
    await google().signOut();
  },
};
