import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import type { PatientAddress } from '../../../core/patientRecords';
import { useForm } from '../../../shell/forms/useForm';
import { BuildingField, PostalCodeField, StreetField, SuburbField } from '../../../shell/widgets/AddressFields';
import { FormSheet } from '../../../shell/widgets/FormSheet';
import { openSheet } from '../../../shell/widgets/openSheet';

/** Asks where a patient lives, beginning with the address on file; undefined when the customer left it as it was. */
export const enterPhysicalAddress = (addressDetails?: PatientAddress | null) =>
  openSheet<PatientAddress>((answer) => <AddPhysicalAddressPage addressDetails={addressDetails} closeModal={answer} />);

type AddPhysicalAddressPageProps = {
  addressDetails?: PatientAddress | null;
  closeModal: (address?: PatientAddress) => void;
};

function AddPhysicalAddressPage({ addressDetails, closeModal }: AddPhysicalAddressPageProps) {
  const form = useForm(
    {
      line1: addressDetails?.line1 ?? '',
      line2: addressDetails?.line2 ?? '',
      suburb: addressDetails?.suburb ?? '',
      postalCode: addressDetails?.postalCode ?? '',
    },
    {
      line1: (text) => text !== '' || errorConstants.PleaseProvideValidAddressLine1,
      suburb: (text) => text !== '' || errorConstants.PleaseProvideValidSuburb,
      postalCode: (text) => text.trim().length === 4 || errorConstants.PleaseProvideValidValidPostalCode,
    },
  );
  const confirm = () => {
    if (form.validate()) closeModal(form.values);
  };
  return (
    <FormSheet
      heading={appConstants.AddPhysicalAddress}
      button={appConstants.AddPhysicalAddress}
      closeModal={() => closeModal()}
      onConfirm={confirm}
    >
      <StreetField {...form.field('line1', appConstants.AddressLine1)} />
      <BuildingField {...form.field('line2', appConstants.AddressLine2)} />
      <SuburbField {...form.field('suburb', appConstants.Suburb)} />
      <PostalCodeField {...form.field('postalCode', appConstants.PostalCode)} onSubmitEditing={confirm} />
    </FormSheet>
  );
}
