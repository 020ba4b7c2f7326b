import { GreyRow } from '../../../shell/widgets/GreyRow';
import { type PickupStore, pickupStore } from '../../cart/checkoutParams';
import { pickStore } from '../../location/chooseShoppingMode';
import type { Store } from '../../location/stores';
import { checkoutTexts } from '../texts';
import { useAsked } from '../useAsked';

type StoreSelectionButtonProps = {
  storeDetails?: PickupStore;
  /** Those that were offered before. */
  storeResults?: Store[];
  onDataChange: (store: PickupStore) => void;
};

/** Where the order is collected. */
export function StoreSelectionButton({ storeDetails, storeResults, onDataChange }: StoreSelectionButtonProps) {
  const ask = async () => {
    const mode = await pickStore({ storeResults, storeCode: storeDetails?.code });
    return mode && pickupStore(mode.data);
  };
  return (
    <GreyRow
      heading={checkoutTexts.PickUpFrom}
      value={storeDetails?.name}
      lines={storeDetails?.name ? [[storeDetails.line1, storeDetails.line2].filter(Boolean).join(', ')] : []}
      add={checkoutTexts.AddStore}
      onPress={useAsked(ask, onDataChange)}
    />
  );
}
