import { type ReactNode, type Ref, useEffect, useId, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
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
import { fontPx, heightPx, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { Text, TextInput } from './Text';

/** A field as a form finds it again. */
export type FieldHandle = Pick<NativeMethods, 'focus' | 'measureLayout'>;

/** What `InputFieldLabel` and `InputFieldLabelIcon` have in common. Whatever is a `TextInputProps` goes on to the input. */
export type FieldProps = Omit<
  TextInputProps,
  'value' | 'defaultValue' | 'onChangeText' | 'onFocus' | 'onPressIn' | 'onSubmitEditing' | 'style' | 'children'
> & {
  label?: string;
  required?: boolean;
  hasError?: boolean;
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

const isWeb = Platform.OS === 'web';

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
  autoFocus,
  ...inputProps
}: OutlinedFieldProps) {
  const palette = usePalette();
  const styles = fieldStyles(palette);
  const input = useRef<React.ComponentRef<typeof TextInput>>(null);
  const errorId = useId();
  const [focused, setFocused] = useState(false);
  const floating = focused || text !== '';
  const { multiline, editable = true } = inputProps;
  const opensOnPress = !editable && !!onPressIn;

  useImperativeHandle(ref, () => input.current as FieldHandle, []);

  useEffect(() => {
    // The browser would scroll a page that is still sliding in to the field.
    const element = input.current as { focus: (options?: object) => void } | null;
    if (autoFocus) element?.focus({ preventScroll: true });
  }, [autoFocus]);

  const ownHeight = StyleSheet.flatten(fieldStyle)?.height;
  const fieldHeight = typeof ownHeight === 'number' ? ownHeight : height;
  const ownWidth = StyleSheet.flatten(fieldStyle)?.width;
  const lineWidth = typeof ownWidth === 'number' ? ownWidth : minWidth;
  const lineColor = focused ? (activeOutlineColor ?? palette.PrimaryColor) : (outlineColor ?? palette.PrimaryColor);

  return (
    <Pressable
      {...(opensOnPress && !isWeb ? asButton({ label, text, hasError, errorMessage, ...inputProps }) : notAControl)}
      onPress={opensOnPress ? onPressIn : () => focusOnTap && input.current?.focus()}
      style={({ pressed }) => [styles.control, pressed && focusOnTap && styles.pressed]}
    >
      <View
        aria-hidden={opensOnPress && !isWeb}
        style={[
          styles.field,
          fieldStyle ?? { minWidth, height },
          { borderColor: hasError ? palette.Red900 : lineColor },
          focused && (hasError ? styles.errorRing : styles.ring),
        ]}
      >
        <TextInput
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          selectionColor="#004c80"
          placeholderTextColor={placeHolderColor ?? palette.Gray900}
          aria-label={label}
          accessibilityHint={hasError ? errorMessage : undefined}
          {...webAttributes({ hasError, errorId, required })}
          {...(opensOnPress ? openedBy(onPressIn) : pressedBy(onPressIn))}
          {...inputProps}
          ref={input}
          value={text}
          onChangeText={onChangeText}
          onSubmitEditing={onSubmitEditing && (() => onSubmitEditing())}
          onFocus={() => {
            onFocus?.();
            setFocused(true);
          }}
          onBlur={(event) => {
            setFocused(false);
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
            floating={floating}
            fieldHeight={multiline ? heightPx(48) : fieldHeight}
            end={widthPx(children ? 54 : 11)}
          >
            <Text
              numberOfLines={1}
              style={[
                styles.label,
                floating && styles.floatingLabel,
                {
                  color: hasError ? palette.Red900 : focused ? (activeLabelColor ?? palette.PrimaryColor) : labelColor,
                },
              ]}
            >
              {label}
              {required && <Text style={{ color: (!floating && restingStarColor) || 'red' }}> *</Text>}
              {extraLabel}
            </Text>
          </FloatingLabel>
        )}
      </View>
      <View id={errorId} aria-live="polite">
        {hasError && !!errorMessage && <Text style={[styles.error, { maxWidth: lineWidth }]}>{errorMessage}</Text>}
      </View>
    </Pressable>
  );
}

/** `end`: how far from the field's right edge a long label is cut. */
type FloatingLabelProps = { floating: boolean; fieldHeight: number; end: number; children: ReactNode };

/** Moves between the middle of the field and its outline, where it is smaller. The input itself carries the name. */
function FloatingLabel({ floating, fieldHeight, end, children }: FloatingLabelProps) {
  const [way] = useState(() => new Animated.Value(floating ? 1 : 0));

  useEffect(() => {
    const movement = Animated.timing(way, { toValue: floating ? 1 : 0, duration: 120, useNativeDriver: !isWeb });
    movement.start();
    return () => movement.stop();
  }, [floating, way]);

  const top = (fieldHeight - labelHeight) / 2 - 1;
  const transform = [
    { translateY: way.interpolate({ inputRange: [0, 1], outputRange: [0, -fieldHeight / 2] }) },
    { scale: way.interpolate({ inputRange: [0, 1], outputRange: [1, 0.8] }) },
  ];
  return (
    <View aria-hidden style={[labelPlace, { top, right: end }]}>
      <Animated.View style={{ flexShrink: 1, transform, transformOrigin: 'left center' }}>{children}</Animated.View>
    </View>
  );
}

const labelHeight = heightPx(20);
const labelPlace: ViewStyle = {
  position: 'absolute',
  left: widthPx(11),
  flexDirection: 'row',
  pointerEvents: 'none',
};

/** Attributes that React Native has no names for; phones read the error as the field's hint. */
const webAttributes = ({ hasError, errorId, required }: { hasError: boolean; errorId: string; required?: boolean }) =>
  isWeb
    ? { 'aria-invalid': hasError, 'aria-describedby': hasError ? errorId : undefined, 'aria-required': required }
    : {};

/** The browser's inputs know no `onPressIn`. A press on the input is no press on the area around it. */
const pressedBy = (onPressIn?: () => void): object => ({
  ...(isWeb ? { onMouseDown: onPressIn } : { onPressIn }),
  onStartShouldSetResponder: () => true,
});

/** A field that cannot be edited works as a button: presses go through it to the area around it. */
const openedBy = (open?: () => void): TextInputProps => ({
  pointerEvents: isWeb ? 'auto' : 'none',
  onKeyPress: (event) => {
    if (event.nativeEvent.key !== 'Enter' && event.nativeEvent.key !== ' ') return;
    event.preventDefault();
    open?.();
  },
});

const notAControl = { accessible: false, tabIndex: -1 } as const;

/** Android's screen reader presses the input itself, which would open nothing: the area around it speaks in its place. */
const asButton = ({
  label,
  text,
  hasError,
  errorMessage,
  role = 'button',
  ...state
}: FieldProps & { text: string }) => ({
  accessible: true,
  role,
  'aria-label': label,
  'aria-expanded': state['aria-expanded'],
  'aria-valuetext': text,
  accessibilityHint: hasError ? errorMessage : undefined,
});

/** The outline shows the focus, so the browser's own ring goes. */
const webLook = (isButton: boolean) =>
  (isWeb
    ? { outlineWidth: 0, caretColor: isButton ? 'transparent' : '#004c80', cursor: isButton ? 'pointer' : 'text' }
    : {}) as TextStyle;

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
    label: {
      height: labelHeight,
      lineHeight: labelHeight,
      paddingHorizontal: widthPx(5),
      fontFamily: 'Roboto-Regular',
      fontSize: fontPx(15),
    },
    floatingLabel: { fontFamily: 'Roboto-Medium', backgroundColor: palette.GrayWhite },
    error: {
      marginTop: heightPx(4),
      paddingHorizontal: widthPx(2),
      ...typeScale.small,
      color: palette.Red900,
    },
  }),
);
