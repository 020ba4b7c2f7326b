import { getVersion } from '../platform/device';
import { remoteConfiguration } from '../platform/remoteConfiguration';
import { TrackError } from '../platform/trackError';
import { dBConstants } from './dBConstants';

type ConfigName =
  | 'accountTime'
  | 'clearAccount'
  | 'clearPharmacy'
  | 'forceLogout'
  | 'forceUpdate'
  | 'maintenance'
  | 'pharmacyTime'
  | 'softUpdate'
  | 'softUpdateTime'
  | 'versionNumber';

const usualHours = 8;
const patience = 4000;

/** The value of a parameter, to be read as a flag, a number or a text. */
export function getConfigValue(name: ConfigName) {
  try {
    return remoteConfiguration.getValue(name);
  } catch (error) {
    TrackError(error);
  }
}

/** A lifetime in hours; 8 when none is set. */
export const cacheExpire = (name: ConfigName) => getConfigValue(name)?.asNumber() || usualHours;

/**
 * Fetches the remote values and puts them in force. On a slow network the app starts after a few seconds without them;
 * they come into force when they arrive.
 */
export async function setRemoteSettings(): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const enough = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, patience);
  });
  await Promise.race([remoteConfiguration.fetchAndActivate().catch(TrackError), enough]);
  clearTimeout(timer);
}

/** Sets what holds where the service gives no value. Orders for certain versions then concern the installed one. */
export async function setDefaultsConfig(): Promise<void> {
  remoteConfiguration.setDefaults({
    [dBConstants.ForceUpdate]: false,
    [dBConstants.SoftUpdate]: false,
    [dBConstants.ForceLogout]: false,
    [dBConstants.Maintenance]: false,
    [dBConstants.VersionNumber]: await getVersion(),
    [dBConstants.AccountTime]: usualHours,
    [dBConstants.PharmacyTime]: usualHours,
    [dBConstants.SoftUpdateTime]: usualHours,
    [dBConstants.ClearAccount]: false,
    [dBConstants.ClearPharmacy]: false,
  });
}
