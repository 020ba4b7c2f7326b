import { type Ref, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { raise } from '../../platform/raised';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, touchHeight, widthPx } from '../../shell/sizing';
import type { FieldHandle } from '../../shell/widgets/OutlinedField';
import { Touchable } from '../../shell/widgets/Touchable';
import { usePlaceSuggestions } from './places';
import { MatchedText, SearchBox } from './SearchBox';
import { locationTexts } from './texts';

type SearchStoreProps = {
  handleSelect: (description: string) => void;
  /** The place that is sought already. */
  prefilled?: string;
  maxLength?: number;
  ref?: Ref<FieldHandle>;
};

/** Seeks a place near which a store shall be. What it suggests lies over whatever stands below. */
export function SearchStore({ handleSelect, prefilled = '', maxLength = 30, ref }: SearchStoreProps) {
  const { suggestions, suggest, clear } = usePlaceSuggestions();
  const [text, setText] = useState(prefilled);
  const styles = fieldStyles(usePalette());
  const isOpen = suggestions.length > 0;
  const place = useRef<View>(null);
  useLayoutEffect(() => (isOpen ? raise(place.current) : undefined), [isOpen]);

  const choose = (description: string) => {
    Keyboard.dismiss();
    clear();
    setText(description);
    handleSelect(description);
  };

  return (
    <View ref={place} style={isOpen ? styles.open : styles.place}>
      <SearchBox
        ref={ref}
        placeholder={locationTexts.SearchByAddress}
        // A chosen place may be longer than what can be typed, and Android would cut it off.
        maxLength={Math.max(maxLength, text.length)}
        value={text}
        onChange={(typed) => {
          suggest(typed);
          setText(typed);
        }}
        onClear={() => {
          clear();
          setText('');
        }}
      />
      {isOpen && (
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="always"
          showsVerticalScrollIndicator={false}
          style={styles.list}
        >
          {suggestions.map(({ place_id, description }, index) => (
            <Touchable
              key={place_id}
              role="button"
              aria-label={description}
              onPress={() => choose(description)}
              style={[styles.suggestion, index > 0 && styles.next]}
            >
              <MatchedText text={description} typed={text} />
            </Touchable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const fieldStyles = themed((palette) =>
  StyleSheet.create({
    place: { alignSelf: 'center' },
    open: { alignSelf: 'center', zIndex: 999 },
    list: {
      position: 'absolute',
      top: touchHeight(heightPx(52)) + 4,
      width: widthPx(343),
      maxHeight: heightPx(174),
      borderWidth: 1,
      borderColor: palette.Gray450,
      borderRadius: 8,
      backgroundColor: palette.Gray300,
    },
    suggestion: { minHeight: 44, marginHorizontal: widthPx(16), justifyContent: 'center' },
    next: { borderTopWidth: 1, borderTopColor: palette.Line },
  }),
);
