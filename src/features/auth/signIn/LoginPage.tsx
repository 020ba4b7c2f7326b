import { StyleSheet } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { useKeyboardShown } from '../../../shell/useKeyboardShown';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Feedback } from '../../../shell/widgets/Feedback';
import { Text } from '../../../shell/widgets/Text';
import { TextLink } from '../../../shell/widgets/TextLink';
import { FormPage } from '../../../shell/widgets/FormPage';
import { GoogleChoice } from '../GoogleChoice';
import { QuickCard } from './QuickCard';
import { ScanField } from '../../../shell/widgets/ScanField';
import { SignedOutCard } from './SignedOutCard';
import { useLogin } from './useLogin';

/** Where every sign-in begins: finds out who somebody is, and how they sign in. */
export function LoginPage({ route, navigation }: PageProps<'LoginPage'>) {
  const login = useLogin(navigation);
  const isKeyboardShown = useKeyboardShown();
  const styles = pageStyles(usePalette());

  const canReturn = login.lastUser?.isKnown === false || route.params?.frompage === 'visitorspage';
  const register = () =>
    navigation.navigate(pageConstants.RegistrationNavigator, { screen: pageConstants.EnterPerklinePage });

  return (
    <>
      <FormPage
        header={<Header back={canReturn && navigation.canGoBack()} />}
        title={appConstants.SignIntoYourHalwenAccount}
        footer={login.lastUser?.hasQuickCard && !isKeyboardShown && <QuickCard />}
      >
        <ScanField
          {...login.form.iconField('identifier', appConstants.EmailPerklineCellphone)}
          maxLength={50}
          keyboardType="email-address"
          autoComplete="username"
          returnKeyType="next"
          onSubmitEditing={login.validateDetails}
        />
        <CustomButton marginTop={heightPx(24)} marginBottom={heightPx(4)} onPress={login.validateDetails}>
          {appConstants.Continue}
        </CustomButton>
        <TextLink
          isUnderlined={false}
          onPress={() =>
            navigation.navigate(pageConstants.ResetPasswordNavigator, { screen: pageConstants.ResetPasswordPage })
          }
        >
          {appConstants.ForgotSignIn}
        </TextLink>
        <GoogleChoice onPress={login.googleLogin}>{appConstants.SignInWithGoogle}</GoogleChoice>
        <Text style={styles.question}>{appConstants.DontHaveHalwenAccount}</Text>
        <TextLink isUnderlined={false} onPress={register}>
          {appConstants.CreateNewAccount}
        </TextLink>
      </FormPage>
      {route.params?.frompage === 'profilepage' && <SignedOutCard />}
      <Feedback
        {...login.feedback}
        extraFunction={login.offersRegistration ? appConstants.Register : undefined}
        onExtraFunction={register}
      />
    </>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    question: {
      ...typeScale.body,
      marginTop: heightPx(24),
      marginBottom: heightPx(-6), // the link below brings space of its own
      textAlign: 'center',
      color: palette.Gray800,
    },
  }),
);
