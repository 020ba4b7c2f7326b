import { appConstants } from '../../../core/appConstants';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Feedback } from '../../../shell/widgets/Feedback';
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
          password={page.form.iconField('password', appConstants.NewPassword)}
          confirmation={page.form.iconField('confirmation', appConstants.ConfirmNewPassword)}
          onSubmit={page.submitOtp}
        />
        <CustomButton marginTop={heightPx(24)} onPress={page.submitOtp}>
          {appConstants.SignIn}
        </CustomButton>
      </FormPage>
      <Feedback {...page.feedback} />
    </>
  );
}
