/*
 * Draws the form around the one field that `useContactEntry` supplies, and picks limit, keyboard
 * and autofill by whether it takes an e-mail address. The label also completes the title and the
 * note, in small letters.
 */
import { appConstants } from '../../core/appConstants';
import { usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Feedback } from '../../shell/widgets/Feedback';
import { FormPage } from '../../shell/widgets/FormPage';
import { InputFieldLabel } from '../../shell/widgets/InputFieldLabel';
import { useContactEntry } from './useContactEntry';

/** Takes a new e-mail address or number, and has a PIN sent there that proves whose it is. */
export function EnterNewDetailsPage(props: PageProps<'EnterNewDetailsPage'>) {
  const { label, isEmail, field, isChanged, submit, feedback } = useContactEntry(props);
  const { GrayWhite } = usePalette();
  // A number is shown in groups, and '082 123 4567' has 12 characters with its spaces, hence 12
  // and not 10. The button waits for `isChanged`, but the keyboard's own key calls `submit`
  // regardless, so the hook can be asked to send an unchanged value.
  return (
    <>
      <FormPage
        header={
          <Header back color={GrayWhite}>
            {' '}
          </Header>
        }
        title={appConstants.EnterNew + label.toLowerCase()}
        note={appConstants.SendOTP + label.toLowerCase()}
        width={widthPx(327)}
        color={GrayWhite}
      >
        <InputFieldLabel
          type="login"
          {...field}
          maxLength={isEmail ? 50 : 12}
          keyboardType={isEmail ? 'email-address' : 'phone-pad'}
          autoComplete={isEmail ? 'email' : 'tel'}
          onSubmitEditing={submit}
        />
        {isChanged && (
          <CustomButton width={widthPx(327)} marginTop={heightPx(24)} onPress={submit}>
            {appConstants.SendOTPButton}
          </CustomButton>
        )}
      </FormPage>
      <Feedback {...feedback} />
    </>
  );
}
