import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { heightPx, widthPx } from '../../../shell/sizing';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import type { FieldHandle } from '../../../shell/widgets/OutlinedField';
import { OverlaySheet } from '../../../shell/widgets/OverlaySheet';
import { openSheet } from '../../../shell/widgets/openSheet';
import { TextLink } from '../../../shell/widgets/TextLink';
import { inTwoLines, usePlaceSuggestions } from '../../location/places';
import { SearchBox } from '../../location/SearchBox';

/** Lets the customer name a place; gives its whole description, undefined when they left. */
export const askPlace = () => openSheet<string>((answer) => <PlaceSheet closeModal={answer} />);

function PlaceSheet({ closeModal }: { closeModal: (description?: string) => void }) {
  const { suggestions, suggest, clear } = usePlaceSuggestions();
  const [text, setText] = useState('');
  const field = useRef<FieldHandle>(null);
  useEffect(() => field.current?.focus(), []);

  const type = (typed: string) => {
    setText(typed);
    if (typed) suggest(typed);
    else clear();
  };
  return (
    <OverlaySheet
      modalVisible
      heading={appConstants.StoreName.trim()}
      isBare
      height={heightPx(330)}
      closeModal={() => closeModal()}
    >
      <View style={styles.field}>
        <SearchBox
          ref={field}
          placeholder={appConstants.StoreName.trim()}
          maxLength={50}
          width={widthPx(278)}
          value={text}
          onChange={type}
          onClear={() => type('')}
        />
        <TextLink role="button" isUnderlined={false} onPress={() => closeModal()}>
          {appConstants.CancelText}
        </TextLink>
      </View>
      <ScrollView keyboardShouldPersistTaps="always" style={styles.places}>
        {suggestions.map(({ place_id, description }, index) => {
          const [name, note] = inTwoLines(description);
          return (
            <LeadingRow
              key={place_id}
              role="button"
              name={name}
              note={note}
              hasShortNote
              isLast={index === suggestions.length - 1}
              onPress={() => closeModal(description)}
            />
          );
        })}
      </ScrollView>
    </OverlaySheet>
  );
}

const styles = StyleSheet.create({
  field: {
    marginTop: heightPx(24),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  places: { flexShrink: 1, marginTop: heightPx(8), marginHorizontal: widthPx(-16), paddingHorizontal: widthPx(16) },
});
