import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { openSheet, withLoader } from '../../../shell/widgets/openSheet';
import { LiveRegion } from '../../../shell/widgets/LiveRegion';
import { Text } from '../../../shell/widgets/Text';
import { ToastMessage } from '../../../shell/widgets/ToastMessage';
import { enableLocation } from '../EnableLocationOverlay';
import { shortAddress } from '../places';
import { SearchStore } from '../SearchStore';
import { type ShoppingMode, saveShoppingMode } from '../shoppingMode';
import type { Store } from '../stores';
import { RowPlaces } from './CurrentPlaceRow';
import { FindNearMe } from './PickUpStores';
import { StoreRow } from './StoreRow';
import { TallSheet } from './TallSheet';
import { choiceTexts } from './texts';
import { findStoresHere, findStoresNear, useSurroundings } from './useSurroundings';

/** An order that its customer collects. */
export type PickUpMode = Extract<ShoppingMode, { code: '1' }>;

export type PickStoreOptions = {
  /** To change a store: those that were offered before. */
  storeResults?: Store[];
  /** The code of the store that is chosen already. */
  storeCode?: string;
};

/** Lets the customer choose the store to collect from, which is then where all orders go; undefined when they left. */
export const pickStore = (options?: PickStoreOptions) =>
  openSheet<PickUpMode>((answer) => <CollectYourOrder {...options} closeModal={answer} />);

type CollectYourOrderProps = PickStoreOptions & { closeModal: (mode?: PickUpMode) => void };

function CollectYourOrder({ storeResults, storeCode, closeModal }: CollectYourOrderProps) {
  const styles = pickerStyles(usePalette());
  const { run } = useOneAtATime();
  const { address, stores, failure, isElsewhere, notice, hideNotice, search } = useSurroundings();
  const isEmpty = stores?.length === 0 && (!!address || isElsewhere);
  const nothing = isEmpty ? (failure ?? choiceTexts.NoStoresThere) : '';

  const look = () => search(findStoresHere(storeResults));
  const start = useEffectEvent(look);
  useEffect(() => void start(), []);

  const allowPosition = async () => {
    if (await enableLocation()) look();
  };
  const choose = async (data: Store) => {
    const mode: PickUpMode = { data, code: '1', storeResults: stores };
    await saveShoppingMode(mode);
    closeModal(mode);
  };
  const isRecommended = address === null && !isElsewhere;
  const isChosen = (store?: Store) => !!storeCode && store?.name === storeCode;

  return (
    <TallSheet label={choiceTexts.ChoosePickUpPoint} onClose={() => closeModal()}>
      <View style={styles.search}>
        <Text role="heading" isTitle style={styles.title}>
          {choiceTexts.ChoosePickUpPoint}
        </Text>
        <SearchStore handleSelect={(place) => withLoader(() => search(findStoresNear(place)))} />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
        {address === null && <FindNearMe onPress={() => run(allowPosition)} />}
        {!stores && <RowPlaces count={4} />}
        {!!stores?.length && (
          <Text numberOfLines={2} style={[styles.count, isRecommended && styles.recommended]}>
            {isRecommended ? (
              choiceTexts.RecommendedStores
            ) : (
              <>
                {choiceTexts.Showing}
                {stores.length}
                {isElsewhere ? choiceTexts.Stores : `${choiceTexts.StoresNearYou} `}
                {!isElsewhere && address && <Text style={styles.address}>{shortAddress(address)}</Text>}
              </>
            )}
          </Text>
        )}
        {stores?.map((store, index) => (
          <StoreRow
            key={store.name ?? index}
            store={store}
            isChosen={isChosen(store) || undefined}
            isLast={index === stores.length - 1 || isChosen(stores[index + 1])}
            onPress={() => run(() => choose(store))}
          />
        ))}
        <LiveRegion text={nothing}>{!!nothing && <Text style={styles.none}>{nothing}</Text>}</LiveRegion>
      </ScrollView>
      <ToastMessage hasOwnPlace visible={!!notice} message={notice ?? ''} onDismiss={hideNotice} />
    </TallSheet>
  );
}

const pickerStyles = themed((palette) =>
  StyleSheet.create({
    search: { zIndex: 1, paddingHorizontal: widthPx(16), gap: heightPx(16) },
    title: { ...typeScale.name, color: palette.PrimaryDarkColor },
    list: { paddingTop: heightPx(16), paddingBottom: heightPx(24), paddingHorizontal: widthPx(16) },
    count: { marginBottom: heightPx(8), ...typeScale.body, color: palette.Gray800 },
    recommended: { marginTop: heightPx(16), fontFamily: 'Roboto-Medium' },
    address: { textDecorationLine: 'underline' },
    none: { marginTop: heightPx(8), ...typeScale.lead, color: palette.Gray800 },
  }),
);
