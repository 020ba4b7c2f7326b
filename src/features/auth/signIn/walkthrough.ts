import { apiConstants } from '../../../core/apiConstants';
import { dBConstants } from '../../../core/dBConstants';
import { afterFrame } from '../../../platform/afterFrame';
import { delay } from '../../../platform/delay';
import { comesFirst } from '../../../platform/quietMoment';
import { TrackError } from '../../../platform/trackError';
import { type CmsComponent, getCmsComponents } from '../../content/contentPage';
import { renewDeviceToken } from '../deviceToken';

type Slides = readonly CmsComponent[];

let asked: Promise<Slides> | undefined;

/**
 * Asks for the slides while their page is still loading; it takes what was asked for. Ends when they are there, or
 * soon: the page without them could only show a loader.
 */
export async function askForWalkthrough() {
  asked = readSlides();
  comesFirst(asked.then(afterFrame));
  await Promise.race([asked, delay(300)]);
}

/** The slides; none when they cannot be had. The next visit asks anew. */
export function getWalkthrough(): Promise<Slides> {
  const slides = asked ?? readSlides();
  asked = undefined;
  return slides;
}

async function readSlides(): Promise<Slides> {
  try {
    // Nobody has signed in yet: the page is asked for in the phone's own name.
    const { accessToken } = await renewDeviceToken();
    if (!accessToken) return [];
    const page = await getCmsComponents(apiConstants.OnboardingLandingUrl, dBConstants.OnboardingLandingUrl);
    return page.components ?? [];
  } catch (error) {
    TrackError(error);
    return [];
  }
}
