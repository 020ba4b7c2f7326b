import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { heightPx } from '../../shell/sizing';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Loader } from '../../shell/widgets/Loader';
import type { FieldHandle } from '../../shell/widgets/OutlinedField';
import { ToastMessage } from '../../shell/widgets/ToastMessage';
import { FormPage } from './FormPage';
import { PasswordField } from './PasswordField';
import { PasswordRules } from './PasswordRules';
import { useNewPassword } from './useNewPassword';

/** The last step to a new password: sets it and signs the customer in. */
export function ResetPasswordNewPage({ route }: PageProps<'ResetPasswordNewPage'>) {
  const page = useNewPassword(route.params.parameter);
  const [canShowRules, setCanShowRules] = useState(false);
  const confirmation = useRef<FieldHandle>(null);

  return (
    <>
      <FormPage header={<Header back />} title={appConstants.EnterYourNewPassword}>
        <PasswordField
          label={appConstants.NewPassword}
          defaultValue={page.password}
          emitText={page.setPassword}
          hasError={page.wrongField === 'password'}
          errorMessage={errorConstants.PleaseProvideYour + appConstants.NewPassword}
          autoComplete="new-password"
          returnKeyType="next"
          onFocus={() => setCanShowRules(true)}
          onSubmitEditing={() => confirmation.current?.focus()}
        />
        <View style={styles.between}>{canShowRules && <PasswordRules password={page.password} />}</View>
        <PasswordField
          ref={confirmation}
          label={appConstants.ConfirmNewPassword}
          defaultValue={page.confirmation}
          emitText={page.setConfirmation}
          hasError={page.wrongField === 'confirmation'}
          errorMessage={errorConstants.PleaseProvideYour + appConstants.ConfirmNewPassword}
          autoComplete="new-password"
          onFocus={() => setCanShowRules(false)}
          onSubmitEditing={page.submitOtp}
        />
        <CustomButton marginTop={heightPx(24)} onPress={page.submitOtp}>
          {appConstants.SignIn}
        </CustomButton>
      </FormPage>
      <ToastMessage visible={page.message !== ''} message={page.message} onDismiss={page.hideMessage} />
      <Loader showLoader={page.isLoading} />
    </>
  );
}

const styles = StyleSheet.create({ between: { width: '100%', paddingVertical: heightPx(8) } });
