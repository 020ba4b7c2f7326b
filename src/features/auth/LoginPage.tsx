import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { area } from '../../shell/area';
import { type ThemePalette, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { useKeyboardShown } from '../../shell/useKeyboardShown';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { InputFieldLabelIcon } from '../../shell/widgets/InputFieldLabelIcon';
import { Loader } from '../../shell/widgets/Loader';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { ToastMessage } from '../../shell/widgets/ToastMessage';
import { FormPage } from './FormPage';
import { QuickCard } from './QuickCard';
import { SignedOutCard } from './SignedOutCard';
import { useLogin } from './useLogin';

const ScannerModal = area(async () => (await import('../../shell/widgets/ScannerModal')).ScannerModal, null);

/** Where every sign-in begins: finds out who somebody is, and how they sign in. */
export function LoginPage({ route, navigation }: PageProps<'LoginPage'>) {
  const login = useLogin(navigation);
  const [isScanning, setIsScanning] = useState(false);
  const isKeyboardShown = useKeyboardShown();
  const styles = pageStyles(usePalette());

  const isNewcomer = login.lastUser?.isKnown === false;
  const register = () =>
    navigation.navigate(pageConstants.RegistrationNavigator, { screen: pageConstants.EnterPerklinePage });
  const takeCode = (code: string) => {
    login.setIdentifier(code);
    setIsScanning(false);
  };

  return (
    <>
      <FormPage
        header={<Header back={isNewcomer && navigation.canGoBack()} />}
        title={appConstants.SignIntoYourHalwenAccount}
        footer={login.lastUser?.hasQuickCard && !isKeyboardShown && <QuickCard />}
      >
        <InputFieldLabelIcon
          label={appConstants.EmailPerklineCellphone}
          defaultValue={login.identifier}
          emitText={login.setIdentifier}
          hasError={login.hasError}
          errorMessage={errorConstants.PleaseProvideYour + appConstants.EmailPerklineCellphone}
          maxLength={50}
          keyboardType="email-address"
          autoComplete="username"
          returnKeyType="next"
          onSubmitEditing={login.validateDetails}
        >
          <Pressable
            role="button"
            aria-label={appConstants.ScanPerkline}
            onPress={() => setIsScanning(true)}
            style={({ pressed }) => [styles.scan, pressed && styles.pressed]}
          >
            <Picture source={imageConstants.Barcode} width={25} height={25} />
          </Pressable>
        </InputFieldLabelIcon>
        <CustomButton marginTop={heightPx(24)} marginBottom={heightPx(4)} onPress={login.validateDetails}>
          {appConstants.Continue}
        </CustomButton>
        <Link
          onPress={() =>
            navigation.navigate(pageConstants.ResetPasswordNavigator, { screen: pageConstants.ResetPasswordPage })
          }
        >
          {appConstants.ForgotSignIn}
        </Link>
        <View style={styles.divider}>
          <View style={styles.line} />
          <Text style={styles.or}>{appConstants.OR}</Text>
          <View style={styles.line} />
        </View>
        <Pressable
          role="button"
          onPress={login.googleLogin}
          style={({ pressed }) => [styles.google, pressed && styles.pressed]}
        >
          <Picture source={imageConstants.Google} width={24} height={24} />
          <Text style={styles.googleText}>{appConstants.SignInWithGoogle}</Text>
        </Pressable>
        <Text style={styles.question}>{appConstants.DontHaveHalwenAccount}</Text>
        <Link onPress={register}>{appConstants.CreateNewAccount}</Link>
      </FormPage>
      {isScanning && (
        <ScannerModal
          canShow
          title={appConstants.ScanPerkline}
          setbarcodeInput={takeCode}
          closeDisplay={() => setIsScanning(false)}
        />
      )}
      <ToastMessage
        visible={login.toast.message !== ''}
        message={login.toast.message}
        extraFunction={login.toast.offersRegistration ? appConstants.Register : undefined}
        onExtraFunction={register}
        onDismiss={login.hideToast}
      />
      {route.params?.frompage === 'profilepage' && <SignedOutCard />}
      <Loader showLoader={login.isLoading} />
    </>
  );
}

function Link({ children, onPress }: { children: string; onPress: () => void }) {
  const styles = pageStyles(usePalette());
  return (
    <Pressable role="link" onPress={onPress} style={({ pressed }) => [styles.link, pressed && styles.pressed]}>
      <Text style={styles.linkText}>{children}</Text>
    </Pressable>
  );
}

const pageStyles = (palette: ThemePalette) =>
  StyleSheet.create({
    pressed: { opacity: 0.6 },
    scan: { width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' },
    link: { minHeight: 44, justifyContent: 'center' },
    linkText: {
      fontFamily: 'Roboto-Medium',
      fontSize: fontPx(14),
      lineHeight: fontPx(20),
      color: palette.PrimaryColor,
    },
    divider: { width: '100%', marginTop: heightPx(12), flexDirection: 'row', alignItems: 'center', gap: widthPx(12) },
    line: { flex: 1, height: 1, backgroundColor: '#E6EBF0' },
    or: { fontFamily: 'Roboto-Regular', fontSize: fontPx(14), lineHeight: fontPx(20), color: palette.Gray700 },
    google: {
      width: '100%',
      height: heightPx(52),
      marginTop: heightPx(20),
      marginBottom: heightPx(24),
      borderWidth: 1,
      borderRadius: heightPx(26),
      borderColor: palette.PrimaryLighterColor,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: widthPx(12),
    },
    googleText: {
      fontFamily: 'Roboto-Medium',
      fontSize: fontPx(16),
      lineHeight: fontPx(20),
      color: palette.PrimaryDarkColor,
    },
    question: {
      fontFamily: 'Roboto-Regular',
      fontSize: fontPx(14),
      lineHeight: fontPx(20),
      marginBottom: heightPx(-6), // the link below brings space of its own
      textAlign: 'center',
      color: palette.Gray800,
    },
  });
