import { type ComponentProps, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { InputFieldLabelIcon } from './InputFieldLabelIcon';
import { Picture } from './Picture';

type PasswordFieldProps = Omit<ComponentProps<typeof InputFieldLabelIcon>, 'secureTextEntry' | 'children'>;

/** A field whose text shows as dots until the eye at its end is pressed. */
export function PasswordField(props: PasswordFieldProps) {
  const [isMasked, setIsMasked] = useState(true);
  return (
    <InputFieldLabelIcon {...props} secureTextEntry={isMasked}>
      <Pressable
        role="switch"
        aria-label={appConstants.ShowTyping}
        aria-checked={!isMasked}
        onPress={() => setIsMasked(!isMasked)}
        style={styles.eye}
      >
        <Picture
          source={isMasked ? imageConstants.PasswordEye : imageConstants.PasswordEyeOff}
          width={24}
          height={24}
        />
      </Pressable>
    </InputFieldLabelIcon>
  );
}

const styles = StyleSheet.create({
  eye: { width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' },
});
