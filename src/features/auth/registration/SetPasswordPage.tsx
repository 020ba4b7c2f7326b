import { StyleSheet, View } from 'react-native';
import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Indicator } from '../../../shell/widgets/Indicator';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { Feedback } from '../../../shell/widgets/Feedback';
import { TermsRow } from '../../../shell/widgets/TermsRow';
import { BiometricsRow } from '../BiometricsRow';
import { FormPage } from '../../../shell/widgets/FormPage';
import { NewPasswordFields } from '../NewPasswordFields';
import { useSetPassword } from './useSetPassword';

/** The last step of a registration: creates the account and signs the new customer in. */
export function SetPasswordPage(props: PageProps<'SetPasswordPage'>) {
  const page = useSetPassword(props);
  const { form, asksEmail } = page;
  const common = { type: 'login', editable: !page.isSettled } as const;

  return (
    <>
      <FormPage
        header={
          <>
            <Header back />
            {asksEmail ? <Indicator stepperDouble activeIndex={2} /> : <Indicator activeIndex={3} />}
          </>
        }
        title={asksEmail ? appConstants.PasswordHeaderHAasOnlineAccount : appConstants.PasswordHeader}
        note={appConstants.SetUpPasswordDescription}
        width={widthPx(327)}
      >
        <View style={styles.fields}>
          {asksEmail && (
            <InputFieldLabel
              {...common}
              {...form.field('email', appConstants.EmailAddress)}
              maxLength={50}
              keyboardType="email-address"
              autoComplete="email"
            />
          )}
          <NewPasswordFields
            password={{ ...common, ...form.iconField('password', appConstants.Password) }}
            confirmation={{ ...common, ...form.iconField('confirmation', appConstants.ConfirmPassword) }}
            onSubmit={page.validateDetails}
          />
        </View>
        <TermsRow
          url={apiConstants.TermsAndConditionsUrl}
          isAccepted={page.hasAccepted}
          onToggle={page.toggleAccepted}
        />
        <BiometricsRow isOn={page.biometrics} onSwitch={page.onBiometricsSwitch} />
        <CustomButton width={widthPx(327)} marginTop={heightPx(16)} onPress={page.validateDetails}>
          {appConstants.Continue}
        </CustomButton>
      </FormPage>
      <Feedback {...page.feedback} />
    </>
  );
}

const styles = StyleSheet.create({ fields: { width: widthPx(327), gap: heightPx(10) } });
