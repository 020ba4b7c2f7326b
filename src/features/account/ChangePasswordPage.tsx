/*
 * Shows the form for a new password and leaves checking, sending and what follows to
 * `useChangePassword`. The fields and the button share one `submit`, so both ways of sending go
 * through the same checks.
 */
import { View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { heightPx } from '../../shell/sizing';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Feedback } from '../../shell/widgets/Feedback';
import { FormPage } from '../../shell/widgets/FormPage';
import { NewPasswordFields } from '../auth/NewPasswordFields';
import { useChangePassword } from './useChangePassword';

const { ChangePassword, CurrentPassword, NewPassword, ConfirmNewPassword, UpdatePassword } = appConstants;

export function ChangePasswordPage() {
  const { form, submit, feedback } = useChangePassword();
  const { GrayWhite } = usePalette();
  // The outer view fills the screen and holds the message beside the form, not within it. The
  // names given to `iconField` are the keys under which the form keeps its texts, so they have to
  // match those in the hook.
  return (
    <View style={{ flex: 1, backgroundColor: GrayWhite }}>
      <FormPage
        header={
          <Header back color={GrayWhite}>
            {' '}
          </Header>
        }
        title={ChangePassword}
        color={GrayWhite}
      >
        <NewPasswordFields
          current={form.iconField('currentPassword', CurrentPassword)}
          password={form.iconField('newPassword', NewPassword)}
          confirmation={form.iconField('confirmNewPassword', ConfirmNewPassword)}
          onSubmit={submit}
        />
        <CustomButton marginTop={heightPx(24)} onPress={submit}>
          {UpdatePassword}
        </CustomButton>
      </FormPage>
      <Feedback {...feedback} actionText=" " hasOwnPlace />
    </View>
  );
}
