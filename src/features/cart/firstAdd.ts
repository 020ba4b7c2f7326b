import { dBConstants } from '../../core/dBConstants';
import { Utility } from '../../core/Utility';
import { chooseShoppingMode } from '../location/chooseShoppingMode';

let asking: Promise<void> | undefined;

/** Before the first product goes into a cart, asks where orders go; then never again until the customer signs out. */
export function beforeFirstAdd(): Promise<void> {
  asking ??= askOnce().finally(() => {
    asking = undefined;
  });
  return asking;
}

async function askOnce() {
  if ((await Utility.getJsonValue(dBConstants.UserUpfrontInteraction)) !== true) await chooseShoppingMode();
}
