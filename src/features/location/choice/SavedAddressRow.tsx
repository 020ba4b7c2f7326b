/*
 * Draws a saved address as a pressable LeadingRow.
 */
import { capitalised } from '../../../core/capitalised';
import { imageConstants } from '../../../core/imageConstants';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import { type AddressDetails, streetAddress } from '../places';

/**
 * Everything but the address is spread onto the row first, so the role, picture, name and note set
 * after it can't be overridden by a caller.
 */
type SavedAddressRowProps = { address: AddressDetails; isChosen?: boolean; isLast?: boolean; onPress: () => void };

/** A saved address to choose: its nickname, and the street below it. */
export const SavedAddressRow = ({ address, ...row }: SavedAddressRowProps) => (
  <LeadingRow
    {...row}
    role="button"
    picture={imageConstants.PinDropBlueOutline}
    name={capitalised(address.type)}
    note={streetAddress(address)}
    hasShortNote
  />
);
