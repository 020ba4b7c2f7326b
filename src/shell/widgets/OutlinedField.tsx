import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, type Ref, useContext, useEffect, useId, useImperativeHandle, useRef, useState } from 'react';
import {
  type ColorValue,
  type NativeMethods,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { themed, usePalette } from '../colorThemes';
import { fontPx, heightPx, touchHeight, widthPx } from '../sizing';
import { FloatingLabel } from './FloatingLabel';
import { asButton, notAControl, openedBy, plainKeyboard, pressedBy, webAttributes, webLook } from './fieldAccess';
import { FieldError } from './LiveRegion';
import { TextInput } from './Text';

/** A field as a form finds it again. */
export type FieldHandle = Pick<NativeMethods, 'focus' | 'measureLayout'>;

/** What `InputFieldLabel` and `InputFieldLabelIcon` have in common. Whatever is a `TextInputProps` goes on to the input. */
export type FieldProps = Omit<
  TextInputProps,
  'value' | 'defaultValue' | 'onChangeText' | 'onFocus' | 'onPressIn' | 'onSubmitEditing' | 'style' | 'children'
> & {
  label?: string;
  required?: boolean;
  /** True turns the outline red. Any other text only shows the message. */
  hasError?: boolean | string;
  errorMessage?: string;
  /** Sizes come already scaled. */
  height?: number;
  outlineColor?: ColorValue;
  activeOutlineColor?: ColorValue;
  placeHolderColor?: ColorValue;
  onFocus?: () => void;
  /** On a field that cannot be edited, the whole field and the Enter key run it. */
  onPressIn?: () => void;
  onSubmitEditing?: () => void;
  ref?: Ref<FieldHandle>;
};

type OutlinedFieldProps = FieldProps & {
  text: string;
  onChangeText?: (text: string) => void;
  minWidth: number;
  labelColor: ColorValue;
  activeLabelColor?: ColorValue;
  /** The star's colour while the field is empty and unfocused. */
  restingStarColor?: ColorValue;
  extraLabel?: ReactNode;
  /** Takes the place of the field's own size. */
  fieldStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /** False: a tap beside the text area leaves the focus where it is. */
  focusOnTap?: boolean;
  /** Content at the right end. */
  children?: ReactNode;
};

/** The drawn text field: a label that rests inside the outline and floats onto it, an icon slot and an error line. */
export function OutlinedField({
  label,
  required,
  hasError = false,
  errorMessage,
  height = heightPx(48),
  outlineColor,
  activeOutlineColor,
  placeHolderColor,
  onFocus,
  onBlur,
  onPressIn,
  onSubmitEditing,
  ref,
  text,
  onChangeText,
  minWidth,
  labelColor,
  activeLabelColor,
  restingStarColor,
  extraLabel,
  fieldStyle,
  inputStyle,
  focusOnTap = true,
  children,
  autoFocus = false,
  autoCapitalize = 'none',
  autoCorrect = false,
  returnKeyType = 'done',
  keyboardType,
  ...inputProps
}: OutlinedFieldProps) {
  const palette = usePalette();
  const styles = fieldStyles(palette);
  const input = useRef<React.ComponentRef<typeof TextInput>>(null);
  const errorId = useId();
  const [isFocused, setIsFocused] = useState(false);
  const { stopFocusing } = useAutoFocus(autoFocus, input);

  useImperativeHandle(ref, () => input.current as FieldHandle, []);

  const { multiline, editable = true } = inputProps;
  const opensOnPress = !editable && !!onPressIn;
  const isFloating = isFocused || text !== '';
  const isRed = hasError === true;
  const message = hasError ? errorMessage : undefined;

  const own = StyleSheet.flatten(fieldStyle);
  const fieldHeight = typeof own?.height === 'number' ? own.height : touchHeight(height);
  const lineWidth = typeof own?.width === 'number' ? own.width : minWidth;
  const lineColor = isFocused ? activeOutlineColor : outlineColor;
  const restingColor = isFocused ? (activeLabelColor ?? palette.PrimaryColor) : labelColor;

  return (
    <Pressable
      {...(opensOnPress && Platform.OS !== 'web'
        ? asButton({ label, text, errorMessage: message, ...inputProps })
        : notAControl)}
      onPress={opensOnPress ? onPressIn : () => focusOnTap && input.current?.focus()}
      style={({ pressed }) => [styles.control, pressed && focusOnTap && styles.pressed]}
    >
      <View
        aria-hidden={opensOnPress && Platform.OS !== 'web'}
        style={[
          styles.field,
          fieldStyle ?? { minWidth, height: fieldHeight },
          { borderColor: isRed ? palette.Red900 : (lineColor ?? palette.PrimaryColor) },
          isFocused && (isRed ? styles.errorRing : styles.ring),
        ]}
      >
        <TextInput
          selectionColor="#004c80"
          placeholderTextColor={label && !isFloating ? 'transparent' : (placeHolderColor ?? palette.Gray700)}
          aria-label={label}
          accessibilityHint={message}
          {...webAttributes(errorId, !!hasError, required)}
          {...(opensOnPress ? openedBy(onPressIn) : pressedBy(onPressIn))}
          {...inputProps}
          autoCapitalize={autoCapitalize}
          autoCorrect={autoCorrect}
          returnKeyType={returnKeyType}
          keyboardType={keyboardType ?? plainKeyboard(inputProps.secureTextEntry)}
          ref={input}
          value={text}
          onChangeText={onChangeText}
          onSubmitEditing={() => {
            stopFocusing();
            onSubmitEditing?.();
          }}
          onFocus={() => {
            onFocus?.();
            setIsFocused(true);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          style={[
            styles.input,
            multiline && styles.severalLines,
            !!children && styles.besideIcon,
            webLook(opensOnPress),
            inputStyle,
          ]}
        />
        {children && <View style={styles.icon}>{children}</View>}
        {!!label && (
          <FloatingLabel
            isFloating={isFloating}
            fieldHeight={multiline ? heightPx(48) : fieldHeight}
            end={widthPx(children ? 54 : 11)}
            color={isRed ? palette.Red900 : restingColor}
            starColor={required ? (!isFloating && restingStarColor) || 'red' : undefined}
            extra={extraLabel}
          >
            {label}
          </FloatingLabel>
        )}
      </View>
      <FieldError id={errorId} maxWidth={lineWidth}>
        {message}
      </FieldError>
    </Pressable>
  );
}

/** Gives a field the cursor whenever its screen shows, until the return key has been used. */
function useAutoFocus(autoFocus: boolean, input: React.RefObject<unknown>) {
  const navigation = useContext(NavigationContext);
  const isOver = useRef(false);

  useEffect(() => {
    if (!autoFocus) return;
    // The browser would scroll a page that is still sliding in to the field.
    const element = input.current as { focus: (options?: object) => void } | null;
    const focus = () => isOver.current || element?.focus({ preventScroll: true });
    focus();
    return navigation?.addListener('focus', focus);
  }, [autoFocus, input, navigation]);

  return {
    stopFocusing: () => {
      isOver.current = true;
    },
  };
}

const fieldStyles = themed((palette) =>
  StyleSheet.create({
    control: { paddingTop: heightPx(6), cursor: 'auto' }, // room for the upper half of the label
    pressed: { opacity: 0.6 },
    field: { borderWidth: 1, borderRadius: heightPx(8), backgroundColor: palette.GrayWhite },
    ring: { boxShadow: '0px 0px 0px 3px rgba(0,91,170,0.12)' },
    errorRing: { boxShadow: '0px 0px 0px 3px rgba(221,0,0,0.12)' },
    input: {
      flex: 1,
      width: '100%',
      paddingVertical: 0,
      paddingHorizontal: widthPx(15),
      borderRadius: heightPx(7),
      fontFamily: 'Roboto-Regular',
      fontSize: fontPx(16),
      color: palette.Gray900,
    },
    severalLines: { paddingVertical: heightPx(13), textAlignVertical: 'top' },
    besideIcon: { paddingRight: widthPx(54) },
    icon: { position: 'absolute', right: 20, top: 0, bottom: 0, justifyContent: 'center' },
  }),
);
