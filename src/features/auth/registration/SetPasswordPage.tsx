import { Pressable, StyleSheet, View } from 'react-native';
import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { type PageProps, useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CheckBox } from '../../../shell/widgets/CheckBox';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Indicator } from '../../../shell/widgets/Indicator';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { Feedback } from '../../../shell/widgets/Feedback';
import { Text } from '../../../shell/widgets/Text';
import { BiometricsModal } from '../BiometricsModal';
import { BiometricsRow } from '../BiometricsRow';
import { FormPage } from '../../../shell/widgets/FormPage';
import { NewPasswordFields } from '../NewPasswordFields';
import { useSetPassword } from './useSetPassword';

/** The last step of a registration: creates the account and signs the new customer in. */
export function SetPasswordPage(props: PageProps<'SetPasswordPage'>) {
  const page = useSetPassword(props);
  const { form, asksEmail } = page;
  const common = { type: 'login', editable: !page.isSettled };

  return (
    <>
      <FormPage
        header={
          <>
            <Header back />
            {asksEmail ? <Indicator stepperDouble activeIndex={2} /> : <Indicator activeIndex={3} />}
          </>
        }
        title={asksEmail ? appConstants.PasswordHeaderHAasOnlineAccount : appConstants.PasswordHeader}
        note={appConstants.SetUpPasswordDescription}
        width={widthPx(327)}
      >
        <View style={styles.fields}>
          {asksEmail && (
            <InputFieldLabel
              {...common}
              {...form.field('email', appConstants.EmailAddress)}
              maxLength={50}
              keyboardType="email-address"
              autoComplete="email"
            />
          )}
          <NewPasswordFields
            password={{ ...common, ...form.iconField('password', appConstants.Password) }}
            confirmation={{ ...common, ...form.iconField('confirmation', appConstants.ConfirmPassword) }}
            onSubmit={page.validateDetails}
          />
        </View>
        <TermsRow isAccepted={page.hasAccepted} onToggle={page.toggleAccepted} />
        <BiometricsRow isOn={page.biometrics} onSwitch={page.onBiometricsSwitch} />
        <CustomButton width={widthPx(327)} marginTop={heightPx(16)} onPress={page.validateDetails}>
          {appConstants.Continue}
        </CustomButton>
      </FormPage>
      <Feedback {...page.feedback} />
      <BiometricsModal {...page.offer} />
    </>
  );
}

function TermsRow({ isAccepted, onToggle }: { isAccepted: boolean; onToggle: () => void }) {
  const navigation = useAppNavigation();
  const look = termsStyles(usePalette());
  const openTerms = () =>
    navigation.navigate(pageConstants.WebviewNavigator, {
      screen: pageConstants.WebviewPage,
      params: { url: apiConstants.TermsAndConditionsUrl },
    });
  return (
    <View style={look.row}>
      <CheckBox
        aria-label={appConstants.IAccept + appConstants.TermsAndConditions}
        checked={isAccepted}
        handleCheckList={onToggle}
        style={look.box}
      />
      <Pressable aria-hidden tabIndex={-1} onPress={onToggle} style={look.touchArea}>
        <Text style={look.text}>{appConstants.IAccept.trimEnd()}</Text>
      </Pressable>
      <Pressable role="link" onPress={openTerms} style={look.touchArea}>
        <Text style={[look.text, look.link]}>{appConstants.TermsAndConditions}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({ fields: { width: widthPx(327), gap: heightPx(10) } });

const termsStyles = themed((palette) =>
  StyleSheet.create({
    row: { width: widthPx(327), marginTop: heightPx(8), flexDirection: 'row', alignItems: 'center' },
    box: { marginLeft: 0 },
    touchArea: { minHeight: 44, justifyContent: 'center', paddingRight: widthPx(4) },
    text: { ...typeScale.body, color: palette.Gray900 },
    link: { fontFamily: 'Roboto-Medium', textDecorationLine: 'underline', color: palette.PrimaryColor },
  }),
);
