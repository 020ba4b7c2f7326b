import { Pressable, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import { imageConstants } from '../../core/imageConstants';
import { type ThemePalette, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Indicator } from '../../shell/widgets/Indicator';
import { InputFieldLabelIcon } from '../../shell/widgets/InputFieldLabelIcon';
import { Loader } from '../../shell/widgets/Loader';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { ToastMessage } from '../../shell/widgets/ToastMessage';
import { FormPage } from './FormPage';
import { useSignUpWithEmail } from './useSignUpWithEmail';

/** The step that finds out whether somebody has an online account already. */
export function SignUpWithEmailPage(props: PageProps<'SignUpWithEmailPage'>) {
  const page = useSignUpWithEmail(props);
  const palette = usePalette();
  const styles = pageStyles(palette);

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
          label={appConstants.EmailAddress}
          required
          defaultValue={page.email}
          emitText={page.setEmail}
          hasError={page.hasError}
          errorMessage={errorConstants.PleaseProvideYour + appConstants.EmailAddress}
          maxLength={50}
          outlineColor={palette.PrimaryLighterColor}
          keyboardType="email-address"
          autoComplete="email"
          onSubmitEditing={page.validateEmail}
        />
        <CustomButton width={widthPx(327)} marginTop={heightPx(24)} onPress={page.validateEmail}>
          {appConstants.Continue}
        </CustomButton>
        <View style={styles.divider}>
          <View style={styles.line} />
          <Text style={styles.or}>{appConstants.OR}</Text>
          <View style={styles.line} />
        </View>
        <Pressable
          role="button"
          onPress={page.googleLogin}
          style={({ pressed }) => [styles.google, pressed && styles.pressed]}
        >
          <Picture source={imageConstants.Google} width={24} height={24} />
          <Text style={styles.googleText}>{appConstants.ContinueGoogle}</Text>
        </Pressable>
      </FormPage>
      <ToastMessage visible={page.message !== ''} message={page.message} actionText="x" onDismiss={page.hideMessage} />
      <Loader showLoader={page.isLoading} />
    </>
  );
}

const pageStyles = (palette: ThemePalette) =>
  StyleSheet.create({
    divider: {
      width: widthPx(327),
      marginVertical: heightPx(24),
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(12),
    },
    line: { flex: 1, height: 1, backgroundColor: '#E6EBF0' },
    or: { fontFamily: 'Roboto-Regular', fontSize: fontPx(14), lineHeight: fontPx(20), color: palette.Gray700 },
    google: {
      width: widthPx(327),
      height: heightPx(52),
      borderWidth: 1,
      borderRadius: heightPx(26),
      borderColor: palette.PrimaryColor,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: widthPx(12),
    },
    pressed: { opacity: 0.6 },
    googleText: {
      fontFamily: 'Roboto-Medium',
      fontSize: fontPx(16),
      lineHeight: fontPx(20),
      color: palette.PrimaryColor,
    },
  });
