import { FormSheet } from '../../../shell/widgets/FormSheet';
import { openSheet } from '../../../shell/widgets/openSheet';
import { AddressForm } from '../../location/AddressForm';
import type { AddressDetails } from '../../location/places';
import { useAddressForm } from '../../location/useAddressForm';
import { checkoutTexts } from '../texts';

/** Asks for an address to send the bill to; undefined when the customer left it as it was. */
export const askBillingAddress = (address: AddressDetails) =>
  openSheet<AddressDetails>((answer) => <AddEditBillingAddressOverLay addressDetails={address} closeModal={answer} />);

type OverlayProps = { addressDetails: AddressDetails; closeModal: (address?: AddressDetails) => void };

function AddEditBillingAddressOverLay({ addressDetails, closeModal }: OverlayProps) {
  const form = useAddressForm(addressDetails);
  const confirm = () => {
    const { type: _nickname, ...address } = form.values;
    if (form.validate()) closeModal(address);
  };
  return (
    <FormSheet
      heading={addressDetails.line1 ? checkoutTexts.EditBillingAddress : checkoutTexts.AddABillingAddress}
      button={checkoutTexts.Confirm}
      closeModal={() => closeModal()}
      onConfirm={confirm}
    >
      <AddressForm form={form} onPlace={form.fill} />
    </FormSheet>
  );
}
