import { apiConstants } from '../src/core/apiConstants';
import { clearLoginCache } from '../src/core/cacheGroups';
import { loginService } from '../src/core/services';
import { Utility } from '../src/core/Utility';

/** Signs one of the local back end's customers in, as the sign-in pages do. */
export async function signIn(name: 'thandi' | 'pieter' | 'maria' | 'ayesha' | 'johan' | 'naledi' | 'siobhan') {
  const password = name === 'thandi' ? 'Rooibos&1=+a' : 'Perkline#1';
  const form = { username: `${name}@example.com`, password };
  const answer = await loginService.serviceCall<{ access_token: string }>(apiConstants.Auth_URL, form, false);
  if (typeof answer === 'string' || !answer.access_token) throw new Error(`${name} could not sign in`);
  await Utility.setSecureValue('AccessToken', answer.access_token, 11);
  await clearLoginCache();
}
