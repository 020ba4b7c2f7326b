import { type Ref, useId, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import {
  type ColorValue,
  Keyboard,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { imageConstants } from '../../core/imageConstants';
import { raise } from '../../platform/raised';
import { themed, usePalette } from '../colorThemes';
import { fontPx, heightPx, touchHeight, widthPx } from '../sizing';
import { InputFieldLabelIcon } from './InputFieldLabelIcon';
import type { FieldHandle } from './OutlinedField';
import { Picture } from './Picture';
import { guarded } from './press';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { useFollowed } from './useFollowed';

type DropDownPickerProps = {
  title: string;
  value?: string;
  /** Called with the option chosen; for type "province" also with the unchanged value when the menu closes. */
  setValue?: (value: string) => void;
  menuData?: readonly string[];
  required?: boolean;
  /** "babyclub" and "login" narrow the field; "province" tells the screen when the menu opens and closes. */
  type?: 'babyclub' | 'login' | 'province';
  /** A "province" menu opens: the screen may make room for it. */
  onPress?: () => void;
  hasError?: boolean;
  errorMessage?: string;
  labelColor?: ColorValue;
  placeHolderColor?: ColorValue;
  outlineColor?: ColorValue;
  menuStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<FieldHandle>;
};

/** A field that opens a list of texts below itself. The list stays open until an option or the field is tapped. */
export function DropDownPicker({
  title,
  value = '',
  setValue,
  menuData = [],
  type,
  onPress,
  labelColor,
  menuStyle,
  style,
  ref,
  ...field
}: DropDownPickerProps) {
  const palette = usePalette();
  const styles = pickerStyles(palette);
  const id = useId();
  const input = useRef<FieldHandle>(null);
  const [shown, setShown] = useFollowed(value);
  const [isOpen, setIsOpen] = useState(false);
  const [marked, setMarked] = useState(-1); // the option that the arrow keys have reached

  useImperativeHandle(ref, () => input.current as FieldHandle, []);

  const control = useRef<View>(null);
  useLayoutEffect(() => (isOpen ? raise(control.current) : undefined), [isOpen]);

  const toggle = guarded(() => {
    setIsOpen(!isOpen);
    setMarked(menuData.indexOf(shown));
    // A browser's arrow keys need the field; the keyboard of a phone would cover the list.
    if (Platform.OS === 'web') input.current?.focus();
    else Keyboard.dismiss();
    if (type !== 'province') return;
    if (isOpen) setValue?.(value);
    else onPress?.();
  });

  const choose = (option: string) =>
    guarded(() => {
      setIsOpen(false);
      setShown(option);
      setValue?.(option);
    })();

  const handleKey: TextInputProps['onKeyPress'] = (event) => {
    const { key } = event.nativeEvent;
    const last = menuData.length - 1;
    const steps: Record<string, number> = {
      ArrowDown: Math.min(marked + 1, last),
      ArrowUp: Math.max(marked - 1, 0),
      Home: 0,
      End: last,
    };
    if (isOpen && key in steps) setMarked(steps[key]);
    else if (isOpen && key === 'Tab') return toggle();
    else if (isOpen && (key === 'Enter' || key === ' ') && menuData[marked]) choose(menuData[marked]);
    else if (isOpen ? key === 'Escape' : ['Enter', ' ', 'ArrowDown', 'ArrowUp'].includes(key)) toggle();
    else return;
    event.preventDefault();
  };

  return (
    <View ref={control} style={[isOpen && styles.above, style]}>
      <InputFieldLabelIcon
        {...field}
        ref={input}
        label={title}
        type={type === 'province' ? undefined : type}
        defaultValue={shown}
        dropdownLabelColor={labelColor ?? (isOpen ? palette.PrimaryColor : palette.Gray400)}
        editable={false}
        showSoftInputOnFocus={false}
        onPressIn={toggle}
        onKeyPress={handleKey}
        role="combobox"
        aria-expanded={isOpen}
        {...listOf(id, isOpen, marked)}
      >
        <View style={styles.chevron}>
          <Picture source={isOpen ? imageConstants.ChevronUp : imageConstants.ChevronDown2} width={24} height={24} />
        </View>
      </InputFieldLabelIcon>
      {isOpen && (
        <View style={[styles.menu, menuStyle]} ref={scrollToMenu}>
          <ScrollView nestedScrollEnabled id={id} role={'listbox' as 'list'} aria-label={title}>
            {menuData.map((option, index) => (
              <Touchable
                key={option}
                id={`${id}-${index}`}
                role="option"
                aria-selected={option === shown}
                tabIndex={-1}
                onPress={() => choose(option)}
                style={[styles.option, index === marked && styles.marked]}
              >
                <Text style={[styles.text, index < menuData.length - 1 && styles.divided]}>{option}</Text>
              </Touchable>
            ))}
          </ScrollView>
        </View>
      )}
    </View>
  );
}

/** What ties a browser's field to its list. */
const listOf = (id: string, isOpen: boolean, marked: number): object =>
  Platform.OS === 'web'
    ? {
        'aria-haspopup': 'listbox',
        'aria-controls': isOpen ? id : undefined,
        'aria-activedescendant': isOpen && marked >= 0 ? `${id}-${marked}` : undefined,
      }
    : {};

/** Near the page's end the menu would open out of sight. */
const scrollToMenu = (menu: View | null) => {
  (menu as unknown as Partial<HTMLElement> | null)?.scrollIntoView?.({ block: 'nearest', behavior: 'smooth' });
};

const pickerStyles = themed((palette) =>
  StyleSheet.create({
    above: { zIndex: 999 },
    chevron: { width: widthPx(25), height: heightPx(24), alignItems: 'center', justifyContent: 'center' },
    menu: {
      position: 'absolute',
      zIndex: 999,
      top: touchHeight(heightPx(52)) + heightPx(8),
      width: widthPx(343),
      borderWidth: 1,
      borderTopWidth: 0,
      borderColor: palette.Gray450,
      borderRadius: heightPx(8),
      backgroundColor: palette.Gray300,
      overflow: 'hidden',
    },
    option: { paddingHorizontal: widthPx(15) },
    marked: { backgroundColor: palette.PrimaryLighterColor },
    text: {
      paddingVertical: heightPx(12),
      fontFamily: 'Roboto-Regular',
      fontSize: fontPx(16),
      lineHeight: heightPx(24),
      color: palette.PrimaryDarkColor,
    },
    divided: { borderBottomWidth: 1, borderBottomColor: palette.Line },
  }),
);
