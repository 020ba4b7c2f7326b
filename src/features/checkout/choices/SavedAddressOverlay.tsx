import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { recordsIn } from '../../../core/records';
import { usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import { OverlaySheet } from '../../../shell/widgets/OverlaySheet';
import { openSheet } from '../../../shell/widgets/openSheet';
import { fetchSavedAddresses } from '../../location/addresses';
import { RowPlaces } from '../../location/choice/CurrentPlaceRow';
import { SavedAddressRow } from '../../location/choice/SavedAddressRow';
import { findAddress } from '../../location/chooseShoppingMode';
import type { AddressDetails } from '../../location/places';
import { checkoutTexts } from '../texts';

/**
 * Lets the customer choose one of their saved addresses, or save another; undefined when they left. Only a new one also
 * becomes where all orders go. `pk` is the key of the address that is chosen already.
 */
export const pickSavedAddress = (pk?: string) =>
  openSheet<AddressDetails>((answer) => <SavedAddressOverlay pk={pk} closeModal={answer} />);

type SavedAddressOverlayProps = { pk?: string; closeModal: (address?: AddressDetails) => void };

function SavedAddressOverlay({ pk, closeModal }: SavedAddressOverlayProps) {
  const { GrayWhite } = usePalette();
  const { run } = useOneAtATime();
  const [addresses, setAddresses] = useState<AddressDetails[] | 'no answer'>();

  useEffect(() => {
    if (addresses) return;
    fetchSavedAddresses().then((answer) =>
      setAddresses(answer.fetch_status === 'Fail' || answer.errors ? 'no answer' : recordsIn(answer.addresses)),
    );
  }, [addresses]);
  const saved = Array.isArray(addresses) ? addresses : [];

  const addNew = async () => {
    const address = await findAddress();
    if (address) closeModal(address);
  };
  const isChosen = (address?: AddressDetails) => !!pk && address?.pk === pk;

  return (
    <OverlaySheet
      modalVisible
      closeModal={() => closeModal()}
      heading={checkoutTexts.SavedAddresses}
      type="cashBack"
      height={heightPx(210 + (Array.isArray(addresses) ? 75 * Math.min(saved.length, 5) : 68))}
      rootStyle={styles.whole}
    >
      <ScrollView showsVerticalScrollIndicator={false} style={styles.scroll} contentContainerStyle={styles.content}>
        {!addresses && <RowPlaces count={1} />}
        {addresses === 'no answer' && (
          <LeadingRow
            isCard
            isBlue
            role="button"
            name={appConstants.Retry}
            note={checkoutTexts.NoSavedAddresses}
            onPress={() => setAddresses(undefined)}
          />
        )}
        {saved.map((address, index) => (
          <SavedAddressRow
            key={address.pk ?? index}
            address={address}
            isChosen={isChosen(address) || undefined}
            isLast={index === saved.length - 1 || isChosen(saved[index + 1])}
            onPress={() => closeModal(address)}
          />
        ))}
        <CustomButton type="pharmacyWhite" color={GrayWhite} marginTop={heightPx(16)} onPress={() => run(addNew)}>
          {checkoutTexts.AddNewAddress}
        </CustomButton>
      </ScrollView>
    </OverlaySheet>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  // From edge to edge: the ground of the chosen row reaches beyond the others.
  scroll: { marginHorizontal: widthPx(-16) },
  content: { paddingTop: heightPx(8), paddingBottom: heightPx(24), paddingHorizontal: widthPx(16) },
});
