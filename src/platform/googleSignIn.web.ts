import type { GoogleUser } from './googleSignIn';
import { askOutside } from './outside';

type Account = GoogleUser & { accessToken: string };

let chosen: Account | undefined;

export const googleSignIn = {
  /** Lets the user choose an account; fails with an "AbortError" when they choose none. */
  async signIn(): Promise<{ user: GoogleUser }> {
    const device = await askOutside<{ googleAccounts?: Account[] }>('/device');
    chosen = await chooseAccount(device?.googleAccounts ?? []);
    if (!chosen) throw new DOMException('The Google sign-in was cancelled', 'AbortError');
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

const look = `
  dialog { width: 311px; padding: 24px 8px 8px; border: 0; border-radius: 16px; color: #222222;
    font: 16px/22px Roboto-Regular, sans-serif; box-shadow: 0 8px 20px rgba(0, 50, 104, 0.18); }
  dialog::backdrop { background: rgba(0, 0, 0, 0.5); }
  dialog h2 { margin: 0 16px 12px; color: #003268; font: 22px/28px ITCAvantGardeStd-Demi, sans-serif; }
  dialog button { display: block; width: 100%; min-height: 48px; padding: 10px 16px; border: 0; border-radius: 8px;
    background: none; color: inherit; font: inherit; text-align: left; cursor: pointer; }
  dialog button:hover { background: #f2f6fb; }
  dialog button:active { opacity: 0.6; }
  dialog small { display: block; color: #4e4e4e; font-size: 14px; line-height: 20px; }
  dialog button:last-child { color: #005baa; font-family: Roboto-Medium, sans-serif; text-align: center; }
`;

/** The browser's own dialog lies above everything, also above an open sheet of the app. */
function chooseAccount(accounts: Account[]): Promise<Account | undefined> {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('aria-label', 'Choose an account');
  const add = (parent: Element, tag: string, text: string) => {
    const element = document.createElement(tag);
    element.textContent = text;
    parent.append(element);
    return element;
  };
  add(dialog, 'style', look);
  add(dialog, 'h2', 'Choose an account');

  return new Promise((resolve) => {
    const addChoice = (label: string, account?: Account) => {
      const button = add(dialog, 'button', label);
      if (account) add(button, 'small', account.email);
      button.onclick = () => {
        resolve(account);
        dialog.close();
      };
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
