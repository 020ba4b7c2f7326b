import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { area } from '../../shell/area';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { heightPx } from '../../shell/sizing';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { InputFieldLabelIcon } from '../../shell/widgets/InputFieldLabelIcon';
import { Loader } from '../../shell/widgets/Loader';
import { Picture } from '../../shell/widgets/Picture';
import { ToastMessage } from '../../shell/widgets/ToastMessage';
import { FormPage } from './FormPage';
import { TextLink } from './TextLink';
import { useEnterPerkline } from './useEnterPerkline';

const ScannerModal = area(async () => (await import('../../shell/widgets/ScannerModal')).ScannerModal, null);

/** The first step of a registration: whoever has a loyalty card is perhaps known already. */
export function EnterPerklinePage({ navigation }: PageProps<'EnterPerklinePage'>) {
  const page = useEnterPerkline(navigation);
  const [isScanning, setIsScanning] = useState(false);
  const takeCode = (code: string) => {
    page.setPerklineNumber(code);
    setIsScanning(false);
  };

  return (
    <>
      <FormPage header={<Header back />} title={appConstants.HaveHalwenPerkline}>
        <InputFieldLabelIcon
          label={appConstants.EnterHalwenPerklineNumber}
          defaultValue={page.perklineNumber}
          emitText={page.setPerklineNumber}
          hasError={page.hasError}
          errorMessage={errorConstants.PleaseProvideYour + appConstants.PerklineNumber}
          keyboardType="numeric"
          onSubmitEditing={page.validatePerklineNum}
        >
          <Pressable
            role="button"
            aria-label={appConstants.ScanPerkline}
            onPress={() => setIsScanning(true)}
            style={({ pressed }) => [styles.scan, pressed && styles.pressed]}
          >
            <Picture source={imageConstants.Barcode} width={25} height={25} />
          </Pressable>
        </InputFieldLabelIcon>
        <CustomButton marginTop={heightPx(24)} onPress={page.validatePerklineNum}>
          {appConstants.Continue}
        </CustomButton>
        <TextLink
          onPress={() =>
            navigation.navigate(pageConstants.RegistrationNavigator, { screen: pageConstants.SignUpWithEmailPage })
          }
        >
          {appConstants.DontHavePerkline}
        </TextLink>
      </FormPage>
      {isScanning && (
        <ScannerModal
          canShow
          title={appConstants.ScanPerkline}
          setbarcodeInput={takeCode}
          closeDisplay={() => setIsScanning(false)}
        />
      )}
      <ToastMessage visible={page.message !== ''} message={page.message} onDismiss={page.hideMessage} />
      <Loader showLoader={page.busy} />
    </>
  );
}

const styles = StyleSheet.create({
  scan: { width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
