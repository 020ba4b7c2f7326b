import { Platform } from 'react-native';
import { errorConstants } from '../../core/errorConstants';
import {
  askForPosition,
  findPosition,
  isPositionAllowed,
  type NoPosition,
  offerExactPositions,
} from '../../platform/position';
import { TrackError } from '../../platform/trackError';
import { locationTexts } from './texts';

/** Where a map or a search for stores begins. */
export type MapRegion = {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
  /** True: the centre is where the customer is. False: nobody knows that, and it is the default one. */
  fetchPosition: boolean;
  /** Tells the customer why there is no position, for a toast; only without one. */
  notice?: string;
};

const patience = 15_000;

/** The centre of Cape Town. */
export const defaultCentre = { latitude: -33.91721604150768, longitude: 18.41862515300616 };

const span = { latitudeDelta: 0.0522, longitudeDelta: 0.0521 };

/** A browser opens no settings, so that it's up to the sentence to say what to do. */
const browserNotices: Record<NoPosition, string> = {
  refused: locationTexts.AllowInBrowser,
  'switched off': locationTexts.SwitchOnInBrowser,
  'not found': locationTexts.NotFoundInBrowser,
};

const noPosition = (reason: NoPosition): MapRegion => ({
  ...defaultCentre,
  ...span,
  fetchPosition: false,
  notice: Platform.OS === 'web' ? browserNotices[reason] : errorConstants.LocationNotAvilable,
});

/** Whether the app may know where the customer is. Asks nobody. */
export async function LocationUtils(): Promise<boolean> {
  try {
    return await isPositionAllowed();
  } catch (error) {
    TrackError(error);
    return false;
  }
}

/** Asks the customer: "granted", or anything else. Only for an answer to a tap, see `enableLocation`. */
export async function RequestLocationUtils(): Promise<'granted' | 'denied' | ''> {
  try {
    return (await askForPosition()) ? 'granted' : 'denied';
  } catch (error) {
    TrackError(error);
    return '';
  }
}

/** The region around the customer, or the default one when the phone doesn't know within 15 seconds. */
export async function RegionUtils(): Promise<MapRegion> {
  try {
    const found = await findPosition(patience);
    if (typeof found === 'object') return { ...found, ...span, fetchPosition: true };
    TrackError(new Error(`No position: ${found}`));
    return noPosition(found);
  } catch (error) {
    TrackError(error);
    return noPosition('not found');
  }
}

/** Has Android offer to switch exact positions on. Nobody waits for the answer. */
export async function requestResolutionSettings(): Promise<void> {
  await offerExactPositions().catch(() => {}); // the customer said no
}
