import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Feedback } from '../../../shell/widgets/Feedback';
import { Text } from '../../../shell/widgets/Text';
import { FormPage } from '../../../shell/widgets/FormPage';
import { ScanField } from '../../../shell/widgets/ScanField';
import { useResetPassword } from './useResetPassword';

/** The first step to a new password: has a PIN sent to whoever the account belongs to. */
export function ResetPasswordPage({ navigation }: PageProps<'ResetPasswordPage'>) {
  const page = useResetPassword(navigation);
  const styles = pageStyles(usePalette());

  return (
    <>
      <FormPage header={<Header back />} title={appConstants.EnterTheFollowing}>
        <View role="list" style={styles.kinds}>
          {[appConstants.EmailAddress, appConstants.PerklineNumber, appConstants.IDnumber].map((kind) => (
            <View key={kind} role="listitem" style={styles.kind}>
              <View style={styles.bullet} />
              <Text style={styles.kindText}>{kind}</Text>
            </View>
          ))}
        </View>
        <ScanField
          {...page.form.iconField('identifier', appConstants.EnterDetails)}
          maxLength={50}
          keyboardType="email-address"
          autoComplete="username"
          returnKeyType="next"
          onSubmitEditing={page.submitUserName}
        />
        <CustomButton marginTop={heightPx(24)} onPress={page.submitUserName}>
          {appConstants.Continue}
        </CustomButton>
      </FormPage>
      <Feedback {...page.feedback} />
    </>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    kinds: { width: '100%', marginBottom: heightPx(24), gap: heightPx(8) },
    kind: { flexDirection: 'row', alignItems: 'center', gap: widthPx(12) },
    bullet: { width: 8, height: 8, borderRadius: 4, backgroundColor: palette.PrimaryDarkColor },
    kindText: { ...typeScale.lead, color: palette.Gray800 },
  }),
);
