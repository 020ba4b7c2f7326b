import type { GoogleUser } from './googleSignIn';
import { askOutside } from './outside';

type Account = GoogleUser & { accessToken: string };

let chosen: Account | undefined;

export const googleSignIn = {
  /** The page's own origin is all that the accounts service needs. */
  configure(_clients: object) {},

  /** Lets the user choose an account; fails when the choice is cancelled. */
  async signIn(): Promise<{ user: GoogleUser }> {
    const device = await askOutside<{ googleAccounts?: Account[] }>('/device');
    chosen = await chooseAccount(device?.googleAccounts ?? []);
    if (!chosen) throw new Error('The Google sign-in was cancelled');
    const { email, givenName, familyName } = chosen;
    return { user: { email, givenName, familyName } };
  },

  async getTokens(): Promise<{ accessToken: string }> {
    if (!chosen) throw new Error('No Google account is signed in');
    return { accessToken: chosen.accessToken };
  },

  async signOut() {
    chosen = undefined;
  },
};

/** The browser's own dialog lies above everything, also above an open sheet of the app. */
function chooseAccount(accounts: Account[]): Promise<Account | undefined> {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('aria-label', 'Choose an account');
  dialog.style.cssText = 'border:0;border-radius:16px;padding:24px;width:279px;font:16px Roboto-Regular,sans-serif';
  const heading = document.createElement('h2');
  heading.textContent = 'Choose an account';
  heading.style.cssText = 'margin:0 0 16px;font:20px Roboto-Medium,sans-serif';
  dialog.append(heading);

  return new Promise((resolve) => {
    const addChoice = (label: string, account?: Account) => {
      const button = document.createElement('button');
      button.textContent = label;
      button.style.cssText =
        'display:block;width:100%;min-height:48px;border:0;background:none;font:inherit;text-align:left;cursor:pointer';
      button.onclick = () => {
        resolve(account);
        dialog.close();
      };
      dialog.append(button);
    };
    for (const account of accounts) addChoice(`${account.givenName} ${account.familyName}`, account);
    addChoice('Cancel');
    dialog.onclose = () => {
      dialog.remove();
      resolve(undefined); // the Escape key; after a press on a button this changes nothing
    };
    document.body.append(dialog);
    dialog.showModal();
  });
}
