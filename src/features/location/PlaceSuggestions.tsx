import { StyleSheet, View } from 'react-native';
import type { PlaceSuggestion } from '../../platform/geocoder';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { inTwoLines } from './places';

type PlaceSuggestionsProps = { suggestions: PlaceSuggestion[]; onChosen: (placeId: string) => void };

/** What a typed street may mean; nothing without suggestions. */
export function PlaceSuggestions({ suggestions, onChosen }: PlaceSuggestionsProps) {
  const styles = boxStyles(usePalette());
  if (!suggestions.length) return null;
  return (
    <View style={styles.box}>
      {suggestions.map(({ place_id, description }, index) => {
        const [main, rest] = inTwoLines(description);
        return (
          <Touchable
            key={place_id}
            role="button"
            onPress={() => onChosen(place_id)}
            style={[styles.place, index > 0 && styles.next]}
          >
            <Text style={styles.main}>{main}</Text>
            {!!rest && <Text style={styles.rest}>{rest}</Text>}
          </Touchable>
        );
      })}
    </View>
  );
}

const boxStyles = themed((palette) =>
  StyleSheet.create({
    box: {
      width: widthPx(343),
      borderWidth: 1,
      borderColor: palette.Line,
      borderRadius: 8,
      backgroundColor: palette.Gray300,
    },
    place: { minHeight: 44, paddingVertical: heightPx(12), paddingHorizontal: widthPx(16), justifyContent: 'center' },
    next: { borderTopWidth: 1, borderTopColor: palette.Line },
    main: { ...typeScale.button, color: palette.PrimaryDarkColor },
    rest: { ...typeScale.body, color: palette.Gray700 },
  }),
);
