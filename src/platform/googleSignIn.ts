export type GoogleUser = { email: string; givenName: string; familyName: string };

type GoogleClients = { androidClientId: string; iosClientId: string };

const missing = () => new Error('Google sign-in is not available in this build');

/**
 * The vendor's own package does the sign-in on a phone, and this build has none: whoever asks for an account is told so.
 * A build that links it answers the same four calls here.
 */
export const googleSignIn = {
  configure(_clients: GoogleClients) {},

  /** Lets the user choose an account; fails with an error named "AbortError" when they choose none. */
  async signIn(): Promise<{ user: GoogleUser }> {
    throw missing();
  },

  async getTokens(): Promise<{ accessToken: string }> {
    throw missing();
  },

  async signOut() {},
};
