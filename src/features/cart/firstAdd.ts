import { dBConstants } from '../../core/dBConstants';
import { momentary } from '../../core/momentary';
import { Utility } from '../../core/Utility';
import { chooseShoppingMode } from '../location/chooseShoppingMode';

const ask = momentary(async () => {
  if ((await Utility.getJsonValue(dBConstants.UserUpfrontInteraction)) !== true) await chooseShoppingMode();
});

/**
 * Before the first product goes into a cart, asks where orders go; then never again until the customer signs out. False
 * when they did so meanwhile: the product is nothing for the next one's cart.
 */
export async function beforeFirstAdd(): Promise<boolean> {
  const { answer, isSame } = await ask();
  await answer;
  return isSame();
}
