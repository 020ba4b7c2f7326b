import { useState } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';
import { errorConstants } from '../../core/errorConstants';
import { usePalette } from '../../shell/colorThemes';
import { heightPx } from '../../shell/sizing';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { InputFieldLabel } from '../../shell/widgets/InputFieldLabel';
import { OverlaySheet } from '../../shell/widgets/OverlaySheet';
import { openSheet } from '../../shell/widgets/openSheet';

type NameListOptions = {
  title: string;
  buttonText: string;
  /** The name to begin with. */
  value?: string;
  placeholder?: string;
  maxLength?: number;
  /** Shows an arrow that leads to the sheet beneath. */
  hasBack?: boolean;
};

/** Asks for the name of a list, or of anything else; undefined when the customer gives none. */
export const nameList = (options: NameListOptions) =>
  openSheet<string>((answer) => <AddEditListOverlay {...options} onAnswer={answer} />);

type AddEditListOverlayProps = NameListOptions & { onAnswer: (name?: string) => void };

function AddEditListOverlay({
  title,
  buttonText,
  value = '',
  placeholder = 'List name',
  maxLength = 30,
  hasBack,
  onAnswer,
}: AddEditListOverlayProps) {
  const { PrimaryColor, Gray90, PrimaryLighterColor } = usePalette();
  const [name, setName] = useState(value);
  const [isWrong, setIsWrong] = useState(false);

  const confirm = () => {
    Keyboard.dismiss();
    setIsWrong(false);
    if (!name.trim()) return;
    if (/[A-Za-z0-9]/.test(name)) onAnswer(name);
    else setIsWrong(true);
  };

  const close = () => onAnswer();
  const look = { heading: title, type: 'cashBack', enableAutoHeight: 'auto' };
  return (
    <OverlaySheet modalVisible closeModal={close} onBack={hasBack ? close : undefined} {...look}>
      <View style={styles.content}>
        <InputFieldLabel
          label={placeholder}
          value={name}
          emitValue={setName}
          maxLength={maxLength}
          autoFocus
          autoCapitalize="sentences"
          keyboardType={Platform.select({ ios: 'ascii-capable' })}
          outlineColor={name ? PrimaryColor : PrimaryLighterColor}
          hasError={isWrong}
          errorMessage={errorConstants.PleaseProvideValidListName}
          onSubmitEditing={confirm}
        />
        <CustomButton color={name.trim() ? PrimaryColor : Gray90} onPress={confirm}>
          {buttonText}
        </CustomButton>
      </View>
    </OverlaySheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: heightPx(24), alignItems: 'center', gap: heightPx(16) },
});
