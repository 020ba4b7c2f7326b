import { dBConstants } from '../core/dBConstants';
import { leaveAccount } from '../core/leaveAccount';
import { setDefaultsConfig, setRemoteSettings } from '../core/remoteConfig';
import { renewDeviceTokenBy } from '../core/services';
import { hasSignInRunOut, isSignedIn } from '../core/signIn';
import { Utility } from '../core/Utility';
import { askForWalkthrough } from '../features/auth/signIn/walkthrough';
import { startingLink } from '../platform/incomingLinks';
import { loadOnce } from '../platform/loadOnce';
import { TrackError } from '../platform/trackError';
import { drawContentBlocks } from './contentBlocks';
import { getGuestToken } from './guestToken';
import { type LinkTarget, linkTarget } from './links';
import { AuthNavigator, pageOf } from './pages';

/** What decides the first screen. */
export type Start = { isLoggedInUser: boolean; isExistingUser: boolean; link?: LinkTarget };

/**
 * Reads what decides the first screen, and loads that screen's code. Whoever asks while it runs gets the same start. A
 * failure never keeps the app from starting.
 */
export const startUp = loadOnce(async (): Promise<Start> => {
  drawContentBlocks();
  renewDeviceTokenBy(getGuestToken);
  const start: Start = { isLoggedInUser: false, isExistingUser: false };
  const configuration = Promise.all([setDefaultsConfig(), setRemoteSettings()]).catch(TrackError);
  try {
    start.isLoggedInUser = await isSignedIn();
    start.isExistingUser = (await Utility.getJsonValue<boolean>(dBConstants.ExistingUser)) === true;
    start.link = linkTarget((await startingLink()) ?? '');
    if (start.link && (await hasSignInRunOut())) {
      await leaveAccount(); // ended by the first refusal, the sign-in would take away what the link has just opened
      start.isLoggedInUser = false;
    }
    await load(start);
  } catch (error) {
    TrackError(error);
  }
  await configuration;
  return start;
});

async function load({ isLoggedInUser, isExistingUser, link }: Start) {
  const isInside = isLoggedInUser || !!link;
  const slides = !isInside && !isExistingUser && askForWalkthrough();
  const first = isInside ? pageOf('DrawerNavigator') : AuthNavigator;
  const home = isLoggedInUser && !link && pageOf('MyHalwen').warmUp();
  const introduction = isLoggedInUser && introduceCustomer();
  await Promise.all([first.warmUp(), slides, home, introduction]);
}

/** Before the first screen asks for the customer's messages and for the content chosen for them. */
const introduceCustomer = async () => (await import('../core/customerProfile')).introduceCustomer();
