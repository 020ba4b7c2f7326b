import { appConstants } from '../../core/appConstants';
import { usePalette } from '../../shell/colorThemes';
import type { PageProps } from '../../shell/routes';
import { heightPx } from '../../shell/sizing';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Feedback } from '../../shell/widgets/Feedback';
import { FormPanel, LongFormPage } from '../../shell/widgets/FormPage';
import { TextLink } from '../../shell/widgets/TextLink';
import { AddressForm } from '../location/AddressForm';
import { AddressNickname } from '../location/AddressNickname';
import { checkoutTexts } from './texts';
import { useNewDeliveryAddress } from './useNewDeliveryAddress';

/** Completes the address to which an order goes, and keeps it in the address book. */
export function ConfirmNewDeliveryAddressPage(props: PageProps<'ConfirmNewDeliveryAddressDetailsPage'>) {
  const { GrayWhite, Red900 } = usePalette();
  const { form, fill, hasSaved, pickSaved, onSave, feedback } = useNewDeliveryAddress(props);
  const isKnown = Object.values(props.route.params.addressDetails).some(Boolean);

  return (
    <>
      <LongFormPage title={isKnown ? checkoutTexts.ConfirmNewAddress : checkoutTexts.AddDeliveryAddressTitle}>
        <AddressForm form={form} onPlace={fill}>
          {hasSaved && (
            <TextLink role="button" onPress={pickSaved}>
              {checkoutTexts.UseSavedAddress}
            </TextLink>
          )}
        </AddressForm>
        <FormPanel>
          <AddressNickname form={form} question={appConstants.SaveThisAddressForLater} />
          <CustomButton type="pharmacyWhite" color={GrayWhite} marginTop={heightPx(10)} onPress={onSave}>
            {appConstants.SaveAddress}
          </CustomButton>
        </FormPanel>
      </LongFormPage>
      <Feedback {...feedback} bgColor={Red900} />
    </>
  );
}
