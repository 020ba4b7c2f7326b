/*
 * Asks in one sheet whether an order is delivered or collected, and closes once the choice is
 * saved. useSurroundings is searched on mount and feeds both halves with one address and one list
 * of stores, so switching between them starts no new search. For a form, the switch and the
 * current place are left out, and saved or new addresses remain. Every action that waits for
 * something goes through the same `run`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { usePalette } from '../../../shell/colorThemes';
import { heightPx } from '../../../shell/sizing';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { HalfSwitch } from '../../../shell/widgets/HalfSwitch';
import { OverlaySheet } from '../../../shell/widgets/OverlaySheet';
import { ToastMessage } from '../../../shell/widgets/ToastMessage';
import { pickedAddress } from '../addresses';
import { deliverTo } from '../deliverTo';
import { enableLocation } from '../EnableLocationOverlay';
import { type AddressDetails, shortAddress } from '../places';
import { saveShoppingMode } from '../shoppingMode';
import type { Store } from '../stores';
import { pickStore } from './CollectYourOrder';
import { CurrentPlaceRow } from './CurrentPlaceRow';
import { PickUpStores } from './PickUpStores';
import { SavedAddressRow } from './SavedAddressRow';
import { findAddress } from './SearchAddress';
import { choiceTexts } from './texts';
import { findAddressHere, findStoresHere, useSurroundings } from './useSurroundings';

/**
 * closeModal gets no address in several cases: the sheet was left, a store was chosen, or the
 * customer shops on with an unsaved address. A caller that must tell them apart has to read the
 * saved shopping mode.
 */
type UpfrontReturningProps = {
  /** The saved ones. */
  addresses: AddressDetails[];
  /** The address book only looks empty: it can't be had. */
  hasFailed?: boolean;
  /** The code of the store from which the customer collects now. */
  storeCode?: string;
  /** Only asks for an address, such as a form's. */
  physicalAddress?: boolean;
  /** Whoever shops may go on with an address that can't be saved. */
  main?: boolean;
  /** The choice is made, or the sheet was left; with the address when one was chosen. */
  closeModal: (address?: AddressDetails) => void;
};

/** Asks a customer with an address book how the order shall reach them. */
export function UpfrontReturning({
  addresses,
  hasFailed = false,
  storeCode,
  physicalAddress,
  main = false,
  closeModal,
}: UpfrontReturningProps) {
  const { GrayWhite } = usePalette();
  const { run } = useOneAtATime();
  const { address, stores, failure, notice, hideNotice, search } = useSurroundings();
  // Starts with delivery, even when a storeCode is given.
  const [isPickUp, setIsPickUp] = useState(false);
  // Copies hasFailed once, so that the toast can be dismissed while the prop stays true.
  const [saysFailure, setSaysFailure] = useState(hasFailed);

  // A form needs the address alone, so no stores are sought for it. findAddressHere is itself the
  // search, whereas findStoresHere is called to make one.
  const look = () => search(physicalAddress ? findAddressHere : findStoresHere());
  // An effect event may be left out of the dependencies, so the search runs on mount and not again
  // whenever `look` is made anew.
  const start = useEffectEvent(look);
  useEffect(() => void start(), []);

  const allowPosition = async () => {
    if (await enableLocation()) look();
  };
  // Without an address it asks for the position. With one that has no readable text, it looks
  // again, so deliverTo never gets a place that the customer couldn't read. Otherwise the place is
  // delivered to.
  const takeCurrent = async () => {
    if (!address) return allowPosition();
    if (!shortAddress(address)) return look();
    delivered(await deliverTo(address, main));
  };
  // The mode is saved before the sheet closes, so whoever opened it already finds the new choice.
  // It hands over mode.data, the address as it was saved, and not the one from the list.
  const choose = async (saved: AddressDetails) => {
    const mode = pickedAddress(saved);
    await saveShoppingMode(mode);
    closeModal(mode.data);
  };
  // Undefined means that nothing was settled, and the sheet stays open. Null means shopping on
  // without a saved address; it closes, with null turned into undefined for closeModal.
  const delivered = (place: AddressDetails | null | undefined) => {
    if (place !== undefined) closeModal(place ?? undefined);
  };
  // Keeps the whole list beside the chosen store, so that the same stores can be offered when the
  // customer wants to change.
  const collect = async (store: Store) => {
    await saveShoppingMode({ data: store, code: '1', storeResults: stores });
    closeModal();
  };
  // pickStore has saved its choice by the time it answers, so there is nothing to save here.
  const chooseAnotherStore = async () => {
    if (await pickStore()) closeModal();
    else if (!address) look(); // the position may have been allowed there
  };

  // More than five addresses don't make the sheet taller; they scroll.
  const rows = Math.min(addresses.length, 5);
  // Three addresses give 210 + 130 + 225 = 565 when shopping. A form with three needs no extra 130
  // and gets 435; with six it gets 210 + 130 + 375 = 715. Collecting has a fixed height, whatever
  // number of stores is found.
  const height = isPickUp ? 710 : 210 + (physicalAddress && addresses.length <= 5 ? 0 : 130) + 75 * rows;

  return (
    <OverlaySheet
      modalVisible
      closeModal={() => closeModal()}
      heading={physicalAddress ? choiceTexts.YourLocation : choiceTexts.Question}
      headingStyle={!physicalAddress && styles.question}
      type={physicalAddress ? undefined : 'cashBack'}
      height={heightPx(height)}
      rootStyle={styles.whole}
    >
      {!physicalAddress && (
        <View style={styles.ways}>
          <HalfSwitch
            aria-label={choiceTexts.Question}
            leftText={appConstants.Delivery}
            rightText={appConstants.ClickAndCollect}
            isRight={isPickUp}
            onSwitch={setIsPickUp}
          />
        </View>
      )}
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {isPickUp ? (
          <PickUpStores
            address={address}
            stores={stores}
            failure={failure}
            storeCode={storeCode}
            onAllowPosition={() => run(allowPosition)}
            onChosen={(store) => run(() => collect(store))}
            onOther={() => run(chooseAnotherStore)}
          />
        ) : (
          <>
            {!physicalAddress && <CurrentPlaceRow address={address} onPress={() => run(takeCurrent)} />}
            {addresses.map((saved, index) => (
              <SavedAddressRow
                key={saved.pk ?? index}
                address={saved}
                isLast={index === addresses.length - 1}
                onPress={() => run(() => choose(saved))}
              />
            ))}
            <CustomButton
              type="pharmacyWhite"
              color={GrayWhite}
              width="100%"
              marginTop={heightPx(16)}
              onPress={() =>
                run(async () => delivered(await findAddress({ from: address ?? undefined, canShopOn: main })))
              }
            >
              {appConstants.AddNewLocation}
            </CustomButton>
          </>
        )}
      </ScrollView>
      <ToastMessage hasOwnPlace visible={!!notice} message={notice ?? ''} onDismiss={hideNotice} />
      <ToastMessage
        hasOwnPlace
        visible={saysFailure}
        message={errorConstants.PleaseTryAgain}
        onDismiss={() => setSaysFailure(false)}
      />
    </OverlaySheet>
  );
}

/**
 * Holds no colours, so it needs no palette and is made once for the module.
 */
const styles = StyleSheet.create({
  whole: { flex: 1 },
  // Two lines of equal length, on any phone.
  question: { maxWidth: heightPx(190), marginRight: 'auto' },
  ways: { marginTop: heightPx(20), marginBottom: heightPx(8) },
  content: { paddingTop: heightPx(8), paddingBottom: heightPx(24) },
});
