import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import { pageConstants } from '../../core/pageConstants';
import { type ThemePalette, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { fontPx, heightPx } from '../../shell/sizing';
import { Loader } from '../../shell/widgets/Loader';
import { Text } from '../../shell/widgets/Text';
import { ToastMessage } from '../../shell/widgets/ToastMessage';
import { BiometricsModal } from './BiometricsModal';
import { FadingButton } from './FadingButton';
import { FormPage } from './FormPage';
import { PasswordField } from './PasswordField';
import { usePassword } from './usePassword';

export function PasswordPage(props: PageProps<'PasswordPage'>) {
  const { navigation } = props;
  const page = usePassword(props);
  const styles = pageStyles(usePalette());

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
        <View style={styles.row}>
          <Text style={styles.question}>{`${appConstants.ForgotYourPassword}\u00a0`}</Text>
          <Pressable
            role="link"
            onPress={() =>
              navigation.navigate(pageConstants.ResetPasswordNavigator, { screen: pageConstants.ResetPasswordPage })
            }
            style={({ pressed }) => [styles.link, pressed && styles.pressed]}
          >
            <Text style={styles.linkText}>{appConstants.ResetItHere}</Text>
          </Pressable>
        </View>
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

const pageStyles = (palette: ThemePalette) =>
  StyleSheet.create({
    button: { marginTop: heightPx(24) },
    row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    question: { fontFamily: 'Roboto-Regular', fontSize: fontPx(14), lineHeight: fontPx(20), color: palette.Gray800 },
    link: { minHeight: 44, justifyContent: 'center' },
    pressed: { opacity: 0.6 },
    linkText: {
      fontFamily: 'Roboto-Medium',
      fontSize: fontPx(14),
      lineHeight: fontPx(20),
      textDecorationLine: 'underline',
      color: palette.PrimaryColor,
    },
  });
