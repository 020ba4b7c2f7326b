import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import { LiveRegion } from '../../../shell/widgets/LiveRegion';
import { Text } from '../../../shell/widgets/Text';
import { RowPlaces } from '../../location/choice/CurrentPlaceRow';
import { PlaceCard } from './PlaceCard';
import type { useCollection } from './useCollection';

type CollectionPharmacyProps = Omit<ReturnType<typeof useCollection>, 'lookAgain'> & {
  /** Leads to all stores. */ onChange: () => void;
};

/** The pharmacy that has the medicine ready, and those around the customer. */
export function CollectionPharmacy({ nearby, failure, pharmacy, choose, onChange }: CollectionPharmacyProps) {
  const styles = listStyles(usePalette());
  const isChosen = (index: number) => !!pharmacy?.storeId && nearby?.[index]?.name === pharmacy.storeId;
  const nothing = failure ?? (nearby?.length === 0 ? appConstants.PharmacyAvailable : '');
  return (
    <>
      <PlaceCard
        label={nearby ? nearby.length + appConstants.PharmacyNear : ' '}
        place={pharmacy?.pharmacyName ?? ' '}
        onChange={onChange}
      />
      <Text role="heading" style={styles.heading}>
        {appConstants.ChoosePharmacyToCollectFrom}
      </Text>
      {!nearby && !failure && <RowPlaces count={4} />}
      <LiveRegion text={nothing}>{!!nothing && <Text style={styles.none}>{nothing}</Text>}</LiveRegion>
      <View role="radiogroup" aria-label={appConstants.ChoosePharmacyToCollectFrom}>
        {nearby?.map((store, index) => (
          <LeadingRow
            key={store.name ?? index}
            name={store.displayName ?? ''}
            note={store.address?.formattedAddress?.slice(0, 40)}
            isChosen={isChosen(index)}
            isLast={isChosen(index + 1) || index === nearby.length - 1}
            onPress={() => choose(store)}
          />
        ))}
      </View>
    </>
  );
}

const listStyles = themed((palette) =>
  StyleSheet.create({
    heading: { marginTop: heightPx(16), ...typeScale.heading, color: palette.PrimaryDarkColor },
    none: { ...typeScale.lead, color: palette.Gray800 },
  }),
);
