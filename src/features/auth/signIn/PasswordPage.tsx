import { Platform, StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { Loader } from '../../../shell/widgets/Loader';
import { ToastMessage } from '../../../shell/widgets/ToastMessage';
import { BiometricsModal } from '../BiometricsModal';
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
          label={appConstants.Password}
          defaultValue={page.password}
          emitText={page.setPassword}
          hasError={page.hasError}
          errorMessage={errorConstants.ValidPassword}
          autoComplete="current-password"
          autoFocus
          // A phone's "done" only closes the keyboard.
          onSubmitEditing={Platform.OS === 'web' ? page.submitDetails : undefined}
        />
        <View style={styles.button}>
          <FadingButton onPress={page.submitDetails}>{appConstants.SignIn}</FadingButton>
        </View>
        <ResetLink>{appConstants.ForgotYourPassword}</ResetLink>
      </FormPage>
      <ToastMessage
        visible={page.message !== ''}
        message={page.message}
        extraFunction={page.canRetry ? appConstants.Retry : undefined}
        onExtraFunction={navigation.goBack}
        onDismiss={page.hideMessage}
      />
      <BiometricsModal canShow={page.isOffering} closeDisplay={page.onCloseBiometricsModal} />
      <Loader showLoader={page.isLoading} />
    </>
  );
}

const styles = StyleSheet.create({ button: { marginTop: heightPx(24) } });
