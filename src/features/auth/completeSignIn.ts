import { CommonActions } from '@react-navigation/native';
import { apiConstants } from '../../core/apiConstants';
import { clearLoginCache } from '../../core/cacheGroups';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { forgetPassword, keepPassword } from '../../core/keptPassword';
import { loginErrorCode } from '../../core/messageMaps';
import { navigationRef } from '../../core/navigationRef';
import { pageConstants } from '../../core/pageConstants';
import { ownMessage } from '../../core/serviceAnswer';
import { loginService } from '../../core/services';
import { visitorsPages } from '../../core/signInPage';
import { Utility } from '../../core/Utility';
import { logLogin, logSignUp } from '../../platform/analytics';
import { sensor } from '../../platform/biometrics';
import { delay } from '../../platform/delay';
import { googleSignIn } from '../../platform/googleSignIn';
import { settings } from '../../platform/settings';
import { TrackError } from '../../platform/trackError';
import { offerBiometrics } from './BiometricsModal';
import { type TokenAnswer, tokenHours } from './deviceToken';

type WithPassword = { username: string; password: string };
/** The position of the page's own biometrics switch. */
type WithSwitch = WithPassword & { biometrics: boolean };

/** What each page that signs somebody in gives. */
type SignInDetails = {
  LoginPage: { googleToken: string };
  PasswordPage: WithPassword;
  OtpPage: { id: string; token: string; otp: string };
  WelcomeBackPage: WithSwitch;
  SetPasswordPage: WithSwitch;
  ResetPasswordNewPage: WithPassword;
};
type SignInPage = keyof SignInDetails;

type Differences<Details> = {
  /** The fields of the token request, in the order in which they are sent. */
  form: (details: Details) => Record<string, string | boolean>;
  /** Says in the customer's words why the back end refused. */
  refusal?: (description: string) => string;
  /** What to show when the request, or what follows it, fails. */
  failure: string;
  /** What must not outlive a failure; it then shows `failure` whatever the reason was. */
  undo?: () => Promise<unknown>;
  /** What the page keeps besides the token, while the last customer's names are still stored. */
  keep?: (details: Details) => Promise<unknown>;
  /** The biometric offer comes so long after the sign-in; without this, never. */
  offerAfter?: number;
};

const session = { rememberMe: true, isRedirectionToHybridUpgradeRequired: true };

const byPassword = {
  form: ({ username, password }: WithPassword) => ({ username, password, ...session }),
  failure: errorConstants.TryAgain,
  keep: ({ username, password }: WithPassword) => keepPassword(username, password),
  offerAfter: 0,
};

const setBiometrics = (isOn: boolean) => Utility.setSecureValue(dBConstants.IsBiometric, isOn);

const pages: { [Page in SignInPage]: Differences<SignInDetails[Page]> } = {
  LoginPage: {
    form: ({ googleToken }) => ({
      ...session,
      social_auth_provider: 'GOOGLE',
      social_token: googleToken,
      join_perkline: true,
    }),
    failure: errorConstants.TheGmailAccountIsNotPresentAtHalwen,
    undo: () => googleSignIn.signOut().catch(TrackError), // the next attempt offers the choice of an account again
    keep: () => Utility.setJsonValue(dBConstants.IsGoogleSignIn, true),
  },
  PasswordPage: {
    ...byPassword,
    form: ({ username, password }) => ({
      ...byPassword.form({ username: username.toLowerCase(), password }),
      join_perkline: true,
    }),
  },
  OtpPage: {
    form: ({ id, token, otp }) => ({ id, token, otp, otpSecret: settings.otpSecret }),
    refusal: (code) => {
      const message = loginErrorCode.getLoginError(code);
      return message === errorConstants.TryAgain ? code : message;
    },
    failure: errorConstants.HalwenOnlineAccountNotFound,
  },
  WelcomeBackPage: {
    ...byPassword,
    keep: async (details) => {
      await byPassword.keep(details);
      if (details.biometrics) await setBiometrics(true);
    },
    offerAfter: 500, // it should not look like the answer to the press
  },
  SetPasswordPage: {
    ...byPassword,
    keep: async (details) => {
      await byPassword.keep(details);
      await setBiometrics(details.biometrics);
    },
  },
  ResetPasswordNewPage: {
    form: ({ username, password }) => byPassword.form({ username: username.toLowerCase(), password }),
    failure: errorConstants.TryAgain,
    keep: forgetPassword, // the kept one has just become invalid
  },
};

const openPage = () => navigationRef.getCurrentRoute()?.key;

let running: { from?: string; outcome: Promise<string | undefined> } | undefined;

/**
 * Signs a customer in with what the open page has gathered, and leads them into the app, past the biometric offer if
 * there is one. Never fails: gives what to tell a customer who was refused. A second call from the page joins the run;
 * once the customer has left the page, an answer no longer counts: the next page may be signing in somebody else.
 */
export function completeSignIn<Page extends SignInPage>(
  page: Page,
  details: SignInDetails[Page],
): Promise<string | undefined> {
  const from = openPage();
  if (running && running.from === from) return running.outcome;
  const run = { from, outcome: signIn(page, details, () => openPage() !== from) };
  running = run;
  return run.outcome.finally(() => {
    if (running === run) running = undefined;
  });
}

async function signIn<Page extends SignInPage>(
  page: Page,
  details: SignInDetails[Page],
  hasLeft: () => boolean,
): Promise<string | undefined> {
  const { form, failure, undo, refusal, keep, offerAfter }: Differences<SignInDetails[Page]> = pages[page];
  const fail = async (message: string) => {
    await undo?.();
    return undo ? failure : message;
  };

  // The service reports its own failures.
  const request = loginService.serviceCall<TokenAnswer>(apiConstants.Auth_URL, form(details), true);
  const answer = await request.catch(() => undefined);
  if (!answer) return fail(failure);
  if (typeof answer === 'string') return fail(answer); // offline
  if (!answer.access_token) return fail(refusalMessage(answer, refusal));
  if (hasLeft()) {
    await undo?.();
    return undefined;
  }

  try {
    await Utility.clearSecureValue(dBConstants.TempAccessToken);
    await Utility.setSecureValue(dBConstants.AccessToken, answer.access_token, tokenHours(answer));
    await keep?.(details);
    await clearLoginCache();
  } catch (error) {
    TrackError(error);
    await Utility.clearSecureValue(dBConstants.AccessToken); // a sign-in that failed must not serve the next link
    return fail(failure);
  }
  if (page === 'SetPasswordPage') logSignUp('halwen app');
  logLogin('halwen app');
  const offers = offerAfter !== undefined && (await canOfferBiometrics());
  if (offers) await delay(offerAfter);
  // Whoever went back meanwhile is signed in all the same.
  if (offers && !hasLeft()) offerBiometrics().then(() => hasLeft() || openApp(page));
  else openApp(page);
  return undefined;
}

function refusalMessage(answer: TokenAnswer, refusal = (description: string) => description) {
  const { error_description: description } = answer;
  if (description === 'User is disabled') return errorConstants.UserLocked;
  return description ? refusal(description) : (ownMessage(answer) ?? errorConstants.TryAgain);
}

async function canOfferBiometrics() {
  try {
    return (await Utility.getSecureValue(dBConstants.IsBiometric)) !== true && (await sensor()).kind !== null;
  } catch (error) {
    TrackError(error); // the customer is signed in all the same
    return false;
  }
}

/**
 * Nothing stays as it was: going back would show the sign-in pages, or what a former customer left open. A visitor who
 * was asked to sign in comes back to where that was.
 */
function openApp(page: SignInPage) {
  const success = { screen: pageConstants.SuccessPage, params: { isNewUser: true } };
  const welcome = { name: pageConstants.CommonNavigator, params: success };
  const pages = page === 'SetPasswordPage' ? [welcome] : visitorsPages();
  const routes = pages.length > 0 ? pages : [{ name: pageConstants.DrawerNavigator }];
  navigationRef.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
}
