import { apiConstants } from '../../../core/apiConstants';
import { dBConstants } from '../../../core/dBConstants';
import { TrackError } from '../../../core/trackError';
import { type CmsComponent, getCmsComponents } from '../../content/contentPage';
import { renewDeviceToken } from '../deviceToken';

type Slides = readonly CmsComponent[];

let asked: Promise<Slides> | undefined;

/** Asks for the slides while their page is still loading; it takes what was asked for. */
export function askForWalkthrough() {
  asked = readSlides();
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
