import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Feedback } from '../../../shell/widgets/Feedback';
import { TextLink } from '../../../shell/widgets/TextLink';
import { FormPage } from '../../../shell/widgets/FormPage';
import { ScanField } from '../../../shell/widgets/ScanField';
import { useEnterPerkline } from './useEnterPerkline';

/** The first step of a registration: whoever has a loyalty card is perhaps known already. */
export function EnterPerklinePage({ navigation }: PageProps<'EnterPerklinePage'>) {
  const page = useEnterPerkline(navigation);

  return (
    <>
      <FormPage header={<Header back />} title={appConstants.HaveHalwenPerkline}>
        <ScanField
          {...page.form.iconField('card', appConstants.EnterHalwenPerklineNumber)}
          keyboardType="numeric"
          onSubmitEditing={page.validatePerklineNum}
        />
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
      <Feedback {...page.feedback} />
    </>
  );
}
