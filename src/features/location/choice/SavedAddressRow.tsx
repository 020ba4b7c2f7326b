import { imageConstants } from '../../../core/imageConstants';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import { type AddressDetails, capitalised } from '../places';

type SavedAddressRowProps = { address: AddressDetails; isLast?: boolean; onPress: () => void };

/** A saved address to choose: its nickname, and the street below it. */
export function SavedAddressRow({ address: { type, line1, line2, suburb }, ...row }: SavedAddressRowProps) {
  const street = [line1, line2].filter((part) => part?.trim()).join(' ');
  return (
    <LeadingRow
      {...row}
      role="button"
      picture={imageConstants.PinDropBlueOutline}
      name={capitalised(type)}
      note={[street, suburb].filter(Boolean).join(', ')}
      hasShortNote
    />
  );
}
