import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { InputFieldLabelIcon } from '../../../shell/widgets/InputFieldLabelIcon';
import { Feedback } from '../../../shell/widgets/Feedback';
import { Text } from '../../../shell/widgets/Text';
import { BiometricsRow } from '../BiometricsRow';
import { FormPage } from '../../../shell/widgets/FormPage';
import { PasswordField } from '../../../shell/widgets/PasswordField';
import { ResetLink } from '../ResetLink';
import { useWelcomeBack } from './useWelcomeBack';

/** Signs in somebody who set out to register and turned out to have an account. */
export function WelcomeBackPage(props: PageProps<'WelcomeBackPage'>) {
  const firstName = props.route.params?.parameter?.firstName;
  const page = useWelcomeBack(props);
  const { bottom } = useSafeAreaInsets();
  const styles = pageStyles(usePalette());

  return (
    <>
      <FormPage
        header={<Header back />}
        title={
          <>
            <Text>{appConstants.WelcomeBack}</Text>
            {!!firstName && <Text>{` ${firstName}`}</Text>}
          </>
        }
        width={widthPx(327)}
        note={appConstants.WelcomeBackDescription}
        footer={
          <BiometricsRow
            isOn={page.biometrics}
            onSwitch={page.toggleBiometrics}
            style={[styles.footer, { marginBottom: heightPx(16) + bottom }]}
          />
        }
      >
        <View style={styles.fields}>
          <InputFieldLabelIcon
            type="login"
            {...page.form.iconField('email', appConstants.EmailAddress)}
            maxLength={50}
            keyboardType="email-address"
            autoComplete="username"
          />
          <PasswordField
            type="login"
            {...page.form.iconField('password', appConstants.Password)}
            autoComplete="current-password"
            onSubmitEditing={page.validateFunction}
          />
        </View>
        <CustomButton width={widthPx(327)} marginTop={heightPx(24)} onPress={page.validateFunction}>
          {appConstants.SignIn}
        </CustomButton>
        <ResetLink>{appConstants.ForgotPassword}</ResetLink>
      </FormPage>
      <Feedback {...page.feedback} />
    </>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    fields: { width: widthPx(327), gap: heightPx(10) },
    footer: {
      marginBottom: heightPx(16),
      paddingTop: heightPx(12),
      borderTopWidth: 1,
      borderTopColor: palette.Line,
      alignSelf: 'center',
    },
  }),
);
