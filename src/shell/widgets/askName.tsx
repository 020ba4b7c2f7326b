import { useState } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';
import { errorConstants } from '../../core/errorConstants';
import { usePalette } from '../colorThemes';
import { heightPx } from '../sizing';
import { CustomButton } from './CustomButton';
import { InputFieldLabel } from './InputFieldLabel';
import { OverlaySheet } from './OverlaySheet';
import { openSheet } from './openSheet';

type NameOptions = {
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
export const askName = (options: NameOptions) =>
  openSheet<string>((answer) => <NameSheet {...options} onAnswer={answer} />);

type NameSheetProps = NameOptions & { onAnswer: (name?: string) => void };

function NameSheet({
  title,
  buttonText,
  value = '',
  placeholder = 'List name',
  maxLength = 30,
  hasBack,
  onAnswer,
}: NameSheetProps) {
  const { PrimaryColor, PrimaryLighterColor } = usePalette();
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
  const look = { heading: title, type: 'cashBack', enableAutoHeight: 'auto' } as const;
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
        <CustomButton isGrey={!name.trim()} onPress={confirm}>
          {buttonText}
        </CustomButton>
      </View>
    </OverlaySheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: heightPx(24), alignItems: 'center', gap: heightPx(16) },
});
