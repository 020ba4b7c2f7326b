import { Platform, StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { Feedback } from '../../../shell/widgets/Feedback';
import { FadingButton } from './FadingButton';
import { FormPage } from '../../../shell/widgets/FormPage';
import { PasswordField } from '../../../shell/widgets/PasswordField';
import { ResetLink } from '../ResetLink';
import { usePassword } from './usePassword';

export function PasswordPage(props: PageProps<'PasswordPage'>) {
  const { navigation } = props;
  const page = usePassword(props);

  return (
    <>
      <FormPage header={<Header back />} title={appConstants.Welcome} note={appConstants.EnterPasswordToContinue}>
        <PasswordField
          {...page.form.iconField('password', appConstants.Password)}
          autoComplete="current-password"
          autoFocus={page.isUntried}
          // A phone's "done" only closes the keyboard.
          onSubmitEditing={Platform.OS === 'web' ? page.submitDetails : undefined}
        />
        <View style={styles.button}>
          <FadingButton onPress={page.submitDetails}>{appConstants.SignIn}</FadingButton>
        </View>
        <ResetLink>{appConstants.ForgotYourPassword}</ResetLink>
      </FormPage>
      <Feedback
        {...page.feedback}
        extraFunction={page.canRetry ? appConstants.Retry : undefined}
        onExtraFunction={navigation.goBack}
      />
    </>
  );
}

const styles = StyleSheet.create({ button: { marginTop: heightPx(24) } });
