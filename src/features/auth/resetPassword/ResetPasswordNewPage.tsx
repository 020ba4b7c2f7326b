import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Loader } from '../../../shell/widgets/Loader';
import { ToastMessage } from '../../../shell/widgets/ToastMessage';
import { FormPage } from '../../../shell/widgets/FormPage';
import { NewPasswordFields } from '../NewPasswordFields';
import { useNewPassword } from './useNewPassword';

/** The last step to a new password: sets it and signs the customer in. */
export function ResetPasswordNewPage({ route }: PageProps<'ResetPasswordNewPage'>) {
  const page = useNewPassword(route.params.parameter);

  return (
    <>
      <FormPage header={<Header back />} title={appConstants.EnterYourNewPassword}>
        <NewPasswordFields
          password={{
            label: appConstants.NewPassword,
            defaultValue: page.password,
            emitText: page.setPassword,
            hasError: page.wrongField === 'password',
            errorMessage: errorConstants.PleaseProvideYour + appConstants.NewPassword,
          }}
          confirmation={{
            label: appConstants.ConfirmNewPassword,
            defaultValue: page.confirmation,
            emitText: page.setConfirmation,
            hasError: page.wrongField === 'confirmation',
            errorMessage: errorConstants.PleaseProvideYour + appConstants.ConfirmNewPassword,
          }}
          onSubmit={page.submitOtp}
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
