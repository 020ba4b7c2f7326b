import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { heightPx } from '../../shell/sizing';
import { PasswordField } from '../../shell/widgets/PasswordField';
import { PasswordRules } from './PasswordRules';

type Field = ComponentProps<typeof PasswordField>;

type NewPasswordFieldsProps = {
  /** The password that it replaces, where the customer has to know it. */
  current?: Field;
  password: Field & { defaultValue: string };
  confirmation: Field;
  onSubmit: () => void;
};

/** A new password, typed twice, with its rules for as long as the first of the fields is in use. */
export function NewPasswordFields({ current, password, confirmation, onSubmit }: NewPasswordFieldsProps) {
  const [canShowRules, setCanShowRules] = useState(false);
  return (
    <View style={styles.fields}>
      {current && <PasswordField {...current} autoComplete="current-password" onFocus={() => setCanShowRules(false)} />}
      <PasswordField {...password} autoComplete="new-password" onFocus={() => setCanShowRules(true)} />
      {canShowRules && <PasswordRules password={password.defaultValue} />}
      <PasswordField
        {...confirmation}
        autoComplete="new-password"
        onFocus={() => setCanShowRules(false)}
        onSubmitEditing={onSubmit}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fields: { alignSelf: 'stretch', gap: heightPx(10) } });
