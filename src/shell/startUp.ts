import { dBConstants } from '../core/dBConstants';
import { setDefaultsConfig, setRemoteSettings } from '../core/remoteConfig';
import { isSignedIn } from '../core/signIn';
import { TrackError } from '../core/trackError';
import { Utility } from '../core/Utility';
import { startingLink } from '../platform/incomingLinks';
import { getGuestToken } from './guestToken';
import { type LinkTarget, linkTarget } from './links';
import { AuthNavigator, pageOf } from './pages';

/** What decides the first screen. */
export type Start = { isLoggedInUser: boolean; isExistingUser: boolean; link?: LinkTarget };

/** Reads what decides the first screen, while that screen's code loads. A failure never keeps the app from starting. */
export async function startUp(): Promise<Start> {
  const configuration = Promise.all([setDefaultsConfig(), setRemoteSettings()]).catch(TrackError);
  const start = await firstScreen();
  await configuration;
  return start;
}

async function firstScreen(): Promise<Start> {
  const start: Start = { isLoggedInUser: false, isExistingUser: false };
  try {
    start.isLoggedInUser = await isSignedIn();
    start.isExistingUser = (await Utility.getJsonValue<boolean>(dBConstants.ExistingUser)) === true;
    start.link = linkTarget((await startingLink()) ?? '');
    const isInside = start.isLoggedInUser || !!start.link;
    if (!isInside && !start.isExistingUser) askForWalkthrough().catch(TrackError);
    const first = isInside ? pageOf('DrawerNavigator') : AuthNavigator;
    const home = start.isLoggedInUser && !start.link && pageOf('MyHalwen').warmUp();
    const introduction = start.isLoggedInUser && introduceCustomer();
    await Promise.all([first.warmUp(), home, introduction, start.link && getGuestToken()]);
  } catch (error) {
    TrackError(error);
  }
  return start;
}

/** The first screen of a new phone waits for its slides, but nothing else does. */
const askForWalkthrough = async () => (await import('../features/auth/signIn/walkthrough')).askForWalkthrough();

/** Before the first screen asks for the customer's messages and for the content chosen for them. */
const introduceCustomer = async () => (await import('../core/customerProfile')).introduceCustomer();
