import { appConstants } from '../../../core/appConstants';
import { usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Indicator } from '../../../shell/widgets/Indicator';
import { InputFieldLabelIcon } from '../../../shell/widgets/InputFieldLabelIcon';
import { Feedback } from '../../../shell/widgets/Feedback';
import { FormPage } from '../../../shell/widgets/FormPage';
import { GoogleChoice } from '../GoogleChoice';
import { useSignUpWithEmail } from './useSignUpWithEmail';

/** The step that finds out whether somebody has an online account already. */
export function SignUpWithEmailPage(props: PageProps<'SignUpWithEmailPage'>) {
  const page = useSignUpWithEmail(props);
  const { PrimaryColor } = usePalette();

  return (
    <>
      <FormPage
        header={
          <>
            <Header back />
            <Indicator activeIndex={1} />
          </>
        }
        title={appConstants.SignUpWithEmail}
        width={widthPx(327)}
      >
        <InputFieldLabelIcon
          type="login"
          {...page.form.iconField('email', appConstants.EmailAddress)}
          required
          maxLength={50}
          keyboardType="email-address"
          autoComplete="email"
          onSubmitEditing={page.validateEmail}
        />
        <CustomButton
          width={widthPx(327)}
          marginTop={heightPx(24)}
          marginBottom={heightPx(12)}
          onPress={page.validateEmail}
        >
          {appConstants.Continue}
        </CustomButton>
        <GoogleChoice color={PrimaryColor} onPress={page.googleLogin}>
          {appConstants.ContinueGoogle}
        </GoogleChoice>
      </FormPage>
      <Feedback {...page.feedback} actionText="x" />
    </>
  );
}
