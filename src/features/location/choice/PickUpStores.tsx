/*
 * Renders the collecting half of the choice: a line about the customer's place, the stores as a
 * radio group, and a last row that leads to other stores. It fetches nothing and keeps no state;
 * the address, the stores and the failure come in as props, and taps go back through the
 * callbacks. What is still undefined is drawn as placeholder rows, so the layout stands before the
 * answers come.
 */
import { StyleSheet, View } from 'react-native';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import { Picture } from '../../../shell/widgets/Picture';
import { SmallButton } from '../../../shell/widgets/SmallButton';
import { LiveRegion } from '../../../shell/widgets/LiveRegion';
import { Text } from '../../../shell/widgets/Text';
import { type AddressDetails, shortAddress } from '../places';
import type { Store } from '../stores';
import { RowPlaces } from './CurrentPlaceRow';
import { StoreRow } from './StoreRow';
import { choiceTexts } from './texts';

/**
 * The address and the stores arrive independently, so each mix has its look. With stores but an
 * undefined address, one placeholder row stands above the list; with a null address, FindNearMe
 * stands there. An empty array is an answer: it shows neither placeholders nor a heading.
 */
type PickUpStoresProps = {
  /** Where the customer is; null when nobody knows it, undefined while the phone looks. */
  address: AddressDetails | null | undefined;
  /** Undefined while they are sought. */
  stores: Store[] | undefined;
  /** Why they can't be had. */
  failure?: string;
  /** The store that is chosen already. */
  storeCode?: string;
  onAllowPosition: () => void;
  /**
   * Gets the whole store rather than its code, so the receiver needn't look it up.
   */
  onChosen: (store: Store) => void;
  /**
   * Called from two spots: the Change button beside the place, and the row at the bottom.
   */
  onOther: () => void;
};

/** The few stores from which this customer most likely collects. */
export function PickUpStores({
  address,
  stores,
  failure,
  storeCode,
  onAllowPosition,
  onChosen,
  onOther,
}: PickUpStoresProps) {
  const styles = listStyles(usePalette());
  // The check of storeCode comes first, or a store without a name would equal a missing code. The
  // parameter is optional because the list also asks about the next store. With stores 410, 451,
  // 452 and code 451, row 410 gets isLast and row 451 isChosen; the last row asks for index 3 and
  // gets false.
  const isChosen = (store?: Store) => !!storeCode && store?.name === storeCode;
  // Null alone gives the recommended heading; while the address is undefined, the ordinary one
  // stands.
  const heading = address === null ? choiceTexts.RecommendedStores : choiceTexts.ChooseAStore;
  return (
    <>
      {address === null && <FindNearMe onPress={onAllowPosition} />}
      {address !== null &&
        (address && stores ? (
          <NearYou
            count={`${stores.length}${choiceTexts.StoresNearYou}`}
            place={shortAddress(address)}
            onChange={onOther}
          />
        ) : (
          <RowPlaces count={1} />
        ))}
      {!stores && <RowPlaces count={3} />}
      {!!stores?.length && (
        <>
          <Text role="heading" style={styles.heading}>
            {heading}
          </Text>
          <View role="radiogroup" aria-label={heading}>
            {stores.map((store, index) => (
              <StoreRow
                key={store.name ?? index}
                store={store}
                isChosen={isChosen(store)}
                isLast={isChosen(stores[index + 1])}
                onPress={() => onChosen(store)}
              />
            ))}
          </View>
        </>
      )}
      <LiveRegion text={failure}>{!!failure && <Text style={styles.failure}>{failure}</Text>}</LiveRegion>
      <LeadingRow isBlue isLast role="button" name={choiceTexts.ChooseAnotherStore} onPress={onOther} />
    </>
  );
}

/** Leads whoever hasn't told where they are to the sheet that asks. */
export const FindNearMe = ({ onPress }: { onPress: () => void }) => (
  <LeadingRow
    role="button"
    picture={imageConstants.CurrentLocation}
    name={choiceTexts.FindStoresNearMe}
    note={choiceTexts.EnableGps}
    onPress={onPress}
  />
);

type NearYouProps = {
  /** "4 stores near you" */
  count: string;
  /**
   * Kept to one line, so a long address is cut and the box doesn't grow.
   */
  place: string;
  onChange: () => void;
};

/** How many there are around a place, which can be changed. */
export function NearYou({ count, place, onChange }: NearYouProps) {
  const styles = listStyles(usePalette());
  return (
    <View style={styles.box}>
      <Picture source={imageConstants.PinDropBlueOutline} width={widthPx(24)} height={widthPx(24)} />
      <View style={styles.texts}>
        <Text style={styles.count}>{count}</Text>
        <Text numberOfLines={1} style={styles.place}>
          {place}
        </Text>
      </View>
      <SmallButton look="outlined" onPress={onChange}>
        {choiceTexts.Change}
      </SmallButton>
    </View>
  );
}

/**
 * Serves both PickUpStores and NearYou. In `texts`, flex with minWidth 0 lets the column shrink
 * below the length of its text, which keeps the Change button inside the box.
 */
const listStyles = themed((palette) =>
  StyleSheet.create({
    heading: {
      marginTop: heightPx(24),
      marginBottom: heightPx(8),
      ...typeScale.heading,
      color: palette.PrimaryDarkColor,
    },
    failure: { marginTop: heightPx(16), ...typeScale.lead, color: palette.Gray800 },
    box: {
      minHeight: heightPx(58),
      paddingVertical: heightPx(8),
      paddingHorizontal: widthPx(12),
      borderWidth: 1,
      borderColor: palette.LineOnBG,
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(12),
    },
    texts: { flex: 1, minWidth: 0 },
    count: { ...typeScale.smallButton, color: palette.PrimaryDarkColor },
    place: { ...typeScale.small, color: palette.Gray700 },
  }),
);
