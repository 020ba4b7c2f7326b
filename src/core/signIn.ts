import { dBConstants } from './dBConstants';
import { Utility } from './Utility';

export const isSignedIn = async () => (await Utility.getJsonValue<boolean>(dBConstants.IsLoggedIn)) === true;

const currentToken = () => Utility.getSecureValue<string>(dBConstants.AccessToken);

/** The customer is signed in, but the token's time is over: the next request would be refused, and end the sign-in. */
export const hasSignInRunOut = async () => (await isSignedIn()) && !(await currentToken());

/**
 * Remembers whose sign-in holds now; the question it gives tells later whether it still does. An answer may arrive
 * after its customer has left, and must then not be stored for the next one. Start the writes right after the question,
 * without waiting in between: leaving the account then removes them again.
 */
export async function sameSignIn(): Promise<() => Promise<boolean>> {
  const token = await currentToken();
  return async () => (await currentToken()) === token;
}
