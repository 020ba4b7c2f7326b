import { clearAccountCache, clearPharmacyCache } from '../core/cacheGroups';
import { getCustomerDetails } from '../core/customerProfile';
import { dBConstants } from '../core/dBConstants';
import { forceLogout } from '../core/leaveAccount';
import { getConfigValue } from '../core/remoteConfig';
import { isSignedIn } from '../core/signIn';
import { Utility } from '../core/Utility';
import { getVersion } from '../platform/device';
import { TrackError } from '../platform/trackError';
import { setOverlays } from './overlayState';

type Order = 'forceUpdate' | 'softUpdate' | 'maintenance' | 'forceLogout' | 'clearAccount' | 'clearPharmacy';

/**
 * Does what remote configuration orders: shows the update or maintenance sheet, ends the sign-in, drops stored data.
 * All but maintenance concerns only the versions that `versionNumber` lists.
 */
export async function remoteConfigs() {
  try {
    const isOn = (order: Order) => configValue(order).asBoolean();
    const forceUpdate = isOn('forceUpdate');
    const softUpdate = isOn('softUpdate');
    const maintenance = isOn('maintenance');
    const orders = { logout: isOn('forceLogout'), account: isOn('clearAccount'), pharmacy: isOn('clearPharmacy') };
    const versions = configValue('versionNumber').asString();
    const installed = await getVersion();
    const concernsUs = versions !== '' && versions.includes(installed);

    if (concernsUs) {
      const isPutOff = (await Utility.getValue(dBConstants.ShowSoftUpdate)) !== null;
      setOverlays(isPutOff ? { forceUpdate } : { forceUpdate, softUpdate });
    }
    setOverlays({ maintenance });
    if (concernsUs && (await isSignedIn())) await obey(orders);
  } catch (error) {
    TrackError(error);
  }
}

function configValue(name: Order | 'versionNumber') {
  const value = getConfigValue(name);
  if (!value) throw new Error(`Remote configuration gives no ${name}`);
  return value;
}

let running: Promise<void> | undefined;

/**
 * One run at a time. Screens read the customer's names and e-mail address from what is cleared here, so the profile is
 * loaded again at once.
 */
function obey(orders: { logout: boolean; account: boolean; pharmacy: boolean }) {
  const run = async () => {
    if (orders.logout) await forceLogout();
    if (orders.account) await clearAccountCache();
    if (orders.pharmacy) await clearPharmacyCache();
    if (orders.account) await getCustomerDetails();
  };
  running ??= run().finally(() => {
    running = undefined;
  });
  return running;
}
