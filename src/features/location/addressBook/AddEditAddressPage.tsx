import { StyleSheet } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Feedback } from '../../../shell/widgets/Feedback';
import { FormPanel, LongFormPage } from '../../../shell/widgets/FormPage';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { AddressForm } from '../AddressForm';
import { AddressNickname } from '../AddressNickname';
import { useAddEditAddress } from './useAddEditAddress';

/** Adds an address to the address book, corrects a saved one, or deletes it. */
export function AddEditAddressPage(props: PageProps<'AddEditAddressPage'>) {
  const { form, saved, onSubmit, remove, feedback } = useAddEditAddress(props);
  const { GrayWhite, Red900 } = usePalette();

  return (
    <>
      <LongFormPage
        header={
          <Header back color={GrayWhite}>
            {props.route.params?.title ?? appConstants.AddNewDeliveryAddress}
          </Header>
        }
      >
        <AddressForm form={form} />
        <FormPanel>
          <AddressNickname form={form} question={appConstants.AddressNickname} />
          {saved && <DeleteAddress onPress={remove} />}
          <CustomButton marginTop={heightPx(10)} onPress={onSubmit}>
            {appConstants.Continue}
          </CustomButton>
        </FormPanel>
      </LongFormPage>
      <Feedback {...feedback} bgColor={Red900} />
    </>
  );
}

function DeleteAddress({ onPress }: { onPress: () => void }) {
  const styles = deleteStyles(usePalette());
  return (
    <Touchable role="button" onPress={onPress} style={styles.row}>
      <Picture source={imageConstants.Delete} width={widthPx(24)} height={widthPx(24)} />
      <Text style={styles.text}>{appConstants.DeleteAddress}</Text>
    </Touchable>
  );
}

const deleteStyles = themed((palette) =>
  StyleSheet.create({
    row: { minHeight: 44, alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: widthPx(8) },
    text: { ...typeScale.link, color: palette.PrimaryColor },
  }),
);
