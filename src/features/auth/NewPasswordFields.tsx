import { type ComponentProps, type Ref, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { heightPx } from '../../shell/sizing';
import type { FieldHandle } from '../../shell/widgets/OutlinedField';
import { PasswordField } from '../../shell/widgets/PasswordField';
import { PasswordRules } from './PasswordRules';

type Field = ComponentProps<typeof PasswordField>;

type NewPasswordFieldsProps = {
  password: Field & { defaultValue: string };
  confirmation: Field;
  onSubmit: () => void;
  /** Focuses the first of the two. */
  ref?: Ref<FieldHandle>;
};

/** A new password, typed twice, with its rules for as long as the first of the fields is in use. */
export function NewPasswordFields({ password, confirmation, onSubmit, ref }: NewPasswordFieldsProps) {
  const [canShowRules, setCanShowRules] = useState(false);
  const second = useRef<FieldHandle>(null);
  return (
    <View style={styles.fields}>
      <PasswordField
        {...password}
        ref={ref}
        autoComplete="new-password"
        returnKeyType="next"
        onFocus={() => {
          password.onFocus?.();
          setCanShowRules(true);
        }}
        onSubmitEditing={() => second.current?.focus()}
      />
      {canShowRules && <PasswordRules password={password.defaultValue} />}
      <PasswordField
        {...confirmation}
        ref={second}
        autoComplete="new-password"
        onFocus={() => {
          confirmation.onFocus?.();
          setCanShowRules(false);
        }}
        onSubmitEditing={onSubmit}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: heightPx(10) } });
