import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { heightPx } from '../../../shell/sizing';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { OverlaySheet } from '../../../shell/widgets/OverlaySheet';
import { openSheet } from '../../../shell/widgets/openSheet';
import { ToastMessage } from '../../../shell/widgets/ToastMessage';
import { deliverTo } from '../deliverTo';
import { enableLocation } from '../EnableLocationOverlay';
import { type AddressDetails, shortAddress } from '../places';
import { CurrentPlaceRow } from './CurrentPlaceRow';
import { findAddress } from './SearchAddress';
import { choiceTexts } from './texts';
import { findAddressHere, useSurroundings } from './useSurroundings';

/** Asks a customer without an address book where to deliver; true once that is settled. */
export const pickDeliveryPlace = (main: boolean) =>
  openSheet<true>((answer) => <DeliveryLocation main={main} closeModal={answer} />);

type DeliveryLocationProps = {
  /** Whoever shops may go on with an address that can't be saved. */
  main: boolean;
  closeModal: (isSettled?: true) => void;
};

function DeliveryLocation({ main, closeModal }: DeliveryLocationProps) {
  const { run } = useOneAtATime();
  const { address, notice, hideNotice, search } = useSurroundings();
  const start = useEffectEvent(() => search(findAddressHere));
  useEffect(() => void start(), []);

  const settle = (delivered: AddressDetails | null | undefined) => {
    if (delivered !== undefined) closeModal(true);
  };
  const takeCurrent = async () => {
    if (address && !shortAddress(address)) search(findAddressHere);
    else if (address) settle(await deliverTo(address, main));
    else if (await enableLocation()) search(findAddressHere);
  };

  return (
    <OverlaySheet
      modalVisible
      closeModal={() => closeModal()}
      heading={address ? choiceTexts.YourLocation : choiceTexts.AddLocation}
      type="cashBack"
      enableAutoHeight="auto"
      height={heightPx(264)}
    >
      <View style={styles.content}>
        <CurrentPlaceRow isLast address={address} onPress={() => run(takeCurrent)} />
        <CustomButton
          width="100%"
          marginTop={heightPx(12)}
          onPress={() => run(async () => settle(await findAddress({ from: address ?? undefined, canShopOn: main })))}
        >
          {address ? choiceTexts.ChooseOnMap : appConstants.AddNewLocation}
        </CustomButton>
      </View>
      <ToastMessage hasOwnPlace visible={!!notice} message={notice ?? ''} onDismiss={hideNotice} />
    </OverlaySheet>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: heightPx(16), paddingBottom: heightPx(24) } });
