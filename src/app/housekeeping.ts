import { clearCMSCache } from '../core/cacheGroups';
import { dBConstants } from '../core/dBConstants';
import { isSignedIn } from '../core/signIn';
import { Utility } from '../core/Utility';
import { getVersion } from '../platform/device';
import { TrackError } from '../platform/trackError';
import { getAppVersion, updateDataItems } from './backgroundRefresh';
import { remoteConfigs } from './remoteOrders';

/** What the app sees to each time that a screen has come, while nobody waits for it. */
export function keepHouse() {
  remoteConfigs();
  refreshForCustomer().catch(TrackError);
}

/** Keeps the stored data of a signed-in customer fresh. */
async function refreshForCustomer() {
  if (!(await isSignedIn()) || (await Utility.getJsonValue<boolean>(dBConstants.GetTempData)) !== true) return;
  const reported = await Utility.getJsonValue<string>(dBConstants.AppVersion);
  if (reported !== (await getVersion())) {
    await Utility.clearSingleValue(dBConstants.AppVersion);
    await getAppVersion();
    if (reported) clearCMSCache(); // pages laid out for the version before
  }
  updateDataItems();
}
