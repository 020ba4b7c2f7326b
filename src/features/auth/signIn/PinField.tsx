import { useEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, Platform, StyleSheet, type TextStyle, View } from 'react-native';
import { themed, usePalette } from '../../../shell/colorThemes';
import { fontPx, heightPx, widthPx } from '../../../shell/sizing';
import { Text, TextInput } from '../../../shell/widgets/Text';
import { nativeDriver } from '../../../shell/widgets/useEntrance';

const places = [0, 1, 2, 3, 4, 5];
const pinLength = places.length;
const cellSize = widthPx(52);
const gap = widthPx(5);
const isWeb = Platform.OS === 'web';

type PinFieldProps = {
  /** What a screen reader calls it. */
  label: string;
  /** The digits so far: the screen hands every emitted text back in it. */
  value: string;
  /** Gets each change once. Six digits are a whole PIN. */
  onChange: (pin: string) => void;
};

/** Six cells for a one-time PIN, which may be typed, pasted or filled in by the phone. */
export function PinField({ label, value, onChange }: PinFieldProps) {
  const styles = fieldStyles(usePalette());
  const input = useRef<React.ComponentRef<typeof TextInput>>(null);
  const [isFocused, setIsFocused] = useState(false);

  const takeText = (text: string) => {
    const pin = pinIn(text, value);
    if (pin === value) return;
    // The phone's keyboard closes. A browser's has the field again when the PIN was refused.
    if (pin.length === pinLength && !isWeb) input.current?.blur();
    onChange(pin);
  };
  /** A tap on a cell takes the typing back to it. */
  const goBackTo = (x: number) => {
    const kept = value.slice(0, Math.floor(x / (cellSize + gap)));
    if (kept !== value) onChange(kept);
  };

  return (
    <View style={styles.field}>
      {places.map((place) => {
        const isCurrent = isFocused && place === Math.min(value.length, pinLength - 1);
        return (
          <View key={place} aria-hidden style={[styles.cell, isCurrent && styles.currentCell]}>
            {isCurrent && !value[place] ? <Cursor /> : <Text style={styles.digit}>{value[place]}</Text>}
          </View>
        );
      })}
      <TextInput
        ref={input}
        aria-label={label}
        value={value}
        onChangeText={takeText}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        {...onTouch(goBackTo)}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        caretHidden
        selectionColor="transparent"
        style={[styles.input, webLook]}
      />
    </View>
  );
}

/** The PIN in a changed text. One that comes whole, with whatever stands around its digits, replaces what was typed. */
function pinIn(text: string, before: string) {
  const digits = text.replace(/\D/g, '');
  const added = digits.startsWith(before) ? digits.slice(before.length) : '';
  return (added.length >= pinLength ? added : digits).slice(0, pinLength);
}

/** The browser's inputs know no `onPressIn`. */
const onTouch = (handler: (x: number) => void): object =>
  isWeb
    ? { onMouseDown: (event: { nativeEvent: MouseEvent }) => handler(event.nativeEvent.offsetX) }
    : { onPressIn: (event: GestureResponderEvent) => handler(event.nativeEvent.locationX) };

function Cursor() {
  const styles = fieldStyles(usePalette());
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const turn = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 100, delay: 400, useNativeDriver: nativeDriver });
    const blinking = Animated.loop(Animated.sequence([turn(0), turn(1)]));
    blinking.start();
    return () => blinking.stop();
  }, [opacity]);
  return <Animated.View style={[styles.cursor, { opacity }]} />;
}

// The cells show the digits and the focus.
const webLook = (isWeb ? { outlineWidth: 0, caretColor: 'transparent' } : {}) as TextStyle;

const fieldStyles = themed((palette) =>
  StyleSheet.create({
    field: { flexDirection: 'row', alignSelf: 'center', gap },
    cell: {
      width: cellSize,
      height: cellSize,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: palette.PrimaryLighterColor,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.GrayWhite,
    },
    currentCell: { borderColor: palette.PrimaryColor, boxShadow: '0px 0px 0px 3px rgba(0,91,170,0.12)' },
    digit: {
      fontFamily: 'ITCAvantGardeStd-Md',
      fontSize: fontPx(32),
      lineHeight: fontPx(40),
      color: palette.PrimaryDarkColor,
    },
    cursor: { width: 2, height: heightPx(28), backgroundColor: palette.PrimaryColor },
    // Its text is no wider than the first cell, so that a tap beyond that puts the real cursor at the end.
    input: {
      ...StyleSheet.absoluteFill,
      padding: 0,
      fontSize: 16, // smaller ones make a phone's browser zoom in
      letterSpacing: -8,
      color: 'transparent',
      backgroundColor: 'transparent',
    },
  }),
);
