import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Picture } from '../../../shell/widgets/Picture';
import { LiveRegion } from '../../../shell/widgets/LiveRegion';
import { Text } from '../../../shell/widgets/Text';
import { TextLink } from '../../../shell/widgets/TextLink';
import { PlaceSuggestions } from '../../location/PlaceSuggestions';
import { usePlaceSuggestions } from '../../location/places';
import { SearchBox } from '../../location/SearchBox';
import { PlaceCard } from './PlaceCard';
import { prescriptionTexts } from '../texts';
import type { useDeliveryAddress } from './useDeliveryAddress';

type DeliveryAddressProps = Pick<ReturnType<typeof useDeliveryAddress>, 'address' | 'pick' | 'isPossible'> & {
  isSearching: boolean;
  onSearch: (isSearching: boolean) => void;
};

/** Where the medicine is brought, whether it can be brought there, and the search for another address. */
export function DeliveryAddress({ address, pick, isPossible, isSearching, onSearch }: DeliveryAddressProps) {
  const styles = addressStyles(usePalette());
  const answer = isPossible ? appConstants.DeliveryAvailable : appConstants.DeliveryIsNnotAvailable;
  const verdict = isPossible === undefined || isSearching ? '' : answer;
  return (
    <>
      {isSearching ? (
        <AddressSearch
          onChosen={(chosen) => {
            if (chosen) pick(chosen);
            onSearch(false);
          }}
        />
      ) : (
        <PlaceCard
          label={appConstants.DeliveringTo.trim()}
          place={shortened(address) || appConstants.AddAnAddress}
          onChange={() => onSearch(true)}
        />
      )}
      <LiveRegion text={verdict}>
        {!!verdict && (
          <View style={[styles.verdict, !isPossible && styles.impossible]}>
            <Picture
              source={isPossible ? imageConstants.CheckCircleGreen : imageConstants.Error}
              width={widthPx(24)}
              height={widthPx(24)}
            />
            <Text style={styles.text}>{verdict}</Text>
          </View>
        )}
      </LiveRegion>
    </>
  );
}

const shortened = (address: string) => (address.length > 30 ? `${address.slice(0, 20)}...` : address);

/** Gives the whole description of the place that was chosen. */
function AddressSearch({ onChosen }: { onChosen: (description?: string) => void }) {
  const { suggestions, suggest } = usePlaceSuggestions();
  const [text, setText] = useState('');
  const search = (typed: string) => {
    setText(typed);
    suggest(typed);
  };
  return (
    <View style={styles.search}>
      <View style={styles.field}>
        <SearchBox
          autoFocus
          placeholder={prescriptionTexts.Search}
          width={widthPx(278)}
          value={text}
          onChange={search}
          onClear={() => search('')}
        />
        <TextLink role="button" isUnderlined={false} onPress={() => onChosen()}>
          {appConstants.CancelText}
        </TextLink>
      </View>
      <PlaceSuggestions
        suggestions={suggestions}
        onChosen={(id) => onChosen(suggestions.find(({ place_id }) => place_id === id)?.description)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  search: { gap: heightPx(8) },
  field: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});

const addressStyles = themed((palette) =>
  StyleSheet.create({
    verdict: {
      paddingVertical: heightPx(12),
      paddingHorizontal: widthPx(12),
      borderWidth: 1,
      borderColor: palette.Green900,
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(12),
      backgroundColor: palette.Gray300,
    },
    impossible: { borderColor: palette.Red800, backgroundColor: 'rgba(227, 25, 58, 0.1)' },
    text: { ...typeScale.body, flex: 1, color: palette.PrimaryDarkColor },
  }),
);
