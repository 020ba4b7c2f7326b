import { appConstants } from '../../../core/appConstants';
import { inCellGroups } from '../../../shell/forms/cellNumber';
import { GreyRow } from '../../../shell/widgets/GreyRow';
import type { UserDetails } from '../../cart/checkoutParams';
import { useAsked } from '../useAsked';
import { askRecipient } from './WhoIsTheOrderForOVerLay';

type CustomerDetailsButtonProps = { userDetails: UserDetails; onDataChange: (userDetails: UserDetails) => void };

/** Who the order is for. */
export function CustomerDetailsButton({ userDetails, onDataChange }: CustomerDetailsButtonProps) {
  const { firstName, surname, contactNumber, emailAddress } = userDetails;
  return (
    <GreyRow
      heading={appConstants.WhoIsTheOrderFor}
      value={[firstName, surname].filter(Boolean).join(' ')}
      lines={[inCellGroups(contactNumber ?? ''), emailAddress ?? '']}
      add={appConstants.WhoIsTheOrderFor}
      onPress={useAsked(() => askRecipient(userDetails), onDataChange)}
    />
  );
}
