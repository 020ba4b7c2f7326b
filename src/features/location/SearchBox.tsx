import { type ComponentRef, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, touchHeight, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { plainKeyboard, webLook } from '../../shell/widgets/fieldAccess';
import type { FieldHandle } from '../../shell/widgets/OutlinedField';
import { Picture } from '../../shell/widgets/Picture';
import { Text, TextInput } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { locationTexts } from './texts';

type SearchBoxProps = {
  /** Says what can be typed, also to screen readers. */
  placeholder: string;
  value: string;
  onChange: (text: string) => void;
  /** Empties the box. */
  onClear: () => void;
  maxLength?: number;
  width?: number;
  /** For the ground of a page: a pill. */
  isRound?: boolean;
  autoFocus?: boolean;
  autoCapitalize?: 'none';
  ref?: Ref<FieldHandle>;
};

/** The field in which a place or a product is sought. */
export function SearchBox({
  placeholder,
  value,
  onChange,
  onClear,
  maxLength,
  width = widthPx(343),
  isRound,
  ref,
  ...field
}: SearchBoxProps) {
  const palette = usePalette();
  const styles = boxStyles(palette);
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const [isFocused, setIsFocused] = useState(false);
  useImperativeHandle(ref, () => input.current as FieldHandle, []);

  return (
    <View style={[styles.box, isRound && styles.round, { width }, isFocused && styles.focused]}>
      <Picture source={imageConstants.SearchMagnifyingGlass} width={widthPx(24)} height={widthPx(24)} />
      <TextInput
        {...field}
        ref={input}
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={palette.Gray700}
        value={value}
        onChangeText={onChange}
        maxLength={maxLength}
        keyboardType={plainKeyboard()}
        autoCorrect={false}
        autoComplete="off"
        returnKeyType="search"
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[styles.input, isFocused && styles.typed, webLook(false)]}
      />
      {!!value && (
        <Touchable
          role="button"
          aria-label={locationTexts.Clear}
          onPress={() => {
            onClear();
            input.current?.focus();
          }}
          style={styles.clear}
        >
          <Picture
            source={isRound ? imageConstants.SubtractCross : imageConstants.Subtract}
            width={widthPx(24)}
            height={widthPx(24)}
          />
        </Touchable>
      )}
    </View>
  );
}

/** A suggested place, with what was typed of it in stronger letters. */
export function MatchedText({ text, typed }: { text: string; typed: string }) {
  const styles = boxStyles(usePalette());
  const start = typed ? text.indexOf(typed) : -1;
  const end = start + typed.length;
  return (
    <Text numberOfLines={1} style={styles.match}>
      {start < 0 ? (
        text
      ) : (
        <>
          {text.slice(0, start)}
          <Text style={styles.matched}>{text.slice(start, end)}</Text>
          {text.slice(end)}
        </>
      )}
    </Text>
  );
}

const boxStyles = themed((palette) =>
  StyleSheet.create({
    box: {
      height: touchHeight(heightPx(52)),
      paddingHorizontal: widthPx(12),
      borderWidth: 1,
      borderColor: palette.PrimaryLighterColor,
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(8),
      backgroundColor: palette.GrayWhite,
    },
    round: { height: touchHeight(heightPx(44)), borderColor: palette.LineOnBG, borderRadius: 100 },
    focused: { borderColor: palette.PrimaryColor, boxShadow: '0px 0px 0px 3px rgba(0,91,170,0.12)' },
    input: { flex: 1, minWidth: 0, height: '100%', paddingVertical: 0, ...typeScale.lead, color: palette.Gray800 },
    typed: { color: palette.PrimaryDarkColor },
    clear: { minWidth: 44, minHeight: 44, marginRight: widthPx(-8), alignItems: 'center', justifyContent: 'center' },
    match: { ...typeScale.lead, color: palette.PrimaryDarkColor },
    matched: { fontFamily: 'Roboto-Medium' },
  }),
);
