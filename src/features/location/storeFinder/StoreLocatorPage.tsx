import { useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { type MapHandle, type MapMarker, MapView } from '../../../platform/MapView';
import type { Position } from '../../../platform/position';
import { themed, usePalette } from '../../../shell/colorThemes';
import type { PageProps } from '../../../shell/routes';
import { heightPx, touchHeight, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { DraggableSheet } from '../../../shell/widgets/DraggableSheet';
import { Feedback } from '../../../shell/widgets/Feedback';
import { Mask } from '../../../shell/widgets/Mask';
import { PageNotice } from '../../../shell/widgets/PageNotice';
import { Picture } from '../../../shell/widgets/Picture';
import { SlidingWindow } from '../../../shell/widgets/SlidingWindow';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { StoreCard } from './StoreCard';
import { isPlaced } from '../storeFacts';
import type { Store } from '../stores';
import { locationTexts } from '../texts';
import { detailsOf } from './pharmacyChoice';
import { SegmentControl } from './SegmentControl';
import { StoreList } from './StoreList';
import { StoreSearch } from './StoreSearch';
import { useStoreLocator } from './useStoreLocator';

/** How much of the list's sheet shows while the map is used. */
const sheetRest = 85;

/** The stores on a map and in a list. A pharmacy flow has its pharmacy chosen here. */
export function StoreLocatorPage({ route, navigation }: PageProps<'StoreLocatorPage'>) {
  const map = useRef<MapHandle>(null);
  const locator = useStoreLocator(map);
  const { stores, shown, region, knowsPosition } = locator;
  const [selected, setSelected] = useState<Store>();
  const [isListUp, setIsListUp] = useState(false);
  const palette = usePalette();
  const styles = pageStyles(palette);
  const { top } = useSafeAreaInsets();

  const hasList = !selected && !locator.search.isOpen && shown.length > 0;
  if (!hasList && isListUp) setIsListUp(false); // it lies low whenever it comes back

  const openDetails = (store: Store) => {
    setSelected(undefined);
    navigation.navigate(pageConstants.StoreDetailsPage, detailsOf(store, route.params));
  };
  const tabs = { chosen: locator.tab, handleSelectedIndex: locator.chooseTab };
  const list = { stores: shown, showsDistance: knowsPosition, onOpen: openDetails };

  return (
    <View style={[styles.page, { paddingTop: top }, isListUp && styles.underList]}>
      <View style={styles.panel}>
        <SearchEntry onBack={() => navigation.goBack()} onSearch={locator.openSearch} />
        <SegmentControl {...tabs} isLight />
      </View>
      <View style={styles.map}>
        {region ? (
          <>
            <MapView
              ref={map}
              initialRegion={region}
              markers={placelessFirst(shown).map((store) =>
                markerOf(store, store.name === selected?.name, region, setSelected),
              )}
              showsUserLocation
              coveredBelow={sheetRest}
              onRegionChangeComplete={locator.rest}
            />
            <OwnPlaceButton isBusy={locator.isLocating} onPress={locator.goToOwnPlace} />
          </>
        ) : locator.isLocating ? (
          <ActivityIndicator color={palette.PrimaryColor} style={styles.waiting} />
        ) : (
          <PageNotice
            picture={imageConstants.PinLocation}
            title={locationTexts.FindStores}
            note={locationTexts.FindStoresNote}
            action={locationTexts.EnableLocationButton}
            onPress={locator.allowLocation}
          />
        )}
      </View>
      {hasList && (
        <View style={[styles.sheetPlace, { top }]}>
          <DraggableSheet
            snapPoints={[sheetRest, '100%']}
            heading={`${appConstants.FilterShow}${stores.length}${locationTexts.Stores}`}
            onMove={setIsListUp}
          >
            <View style={isListUp ? styles.listTabs : styles.hiddenTabs}>
              <SegmentControl {...tabs} />
            </View>
            <StoreList {...list} />
          </DraggableSheet>
        </View>
      )}
      {locator.search.isOpen && (
        <StoreSearch {...locator} tabs={<SegmentControl {...tabs} />}>
          <StoreList {...list} />
        </StoreSearch>
      )}
      <SlidingWindow
        isOpen={!!selected}
        label={selected?.displayName ?? appConstants.MoreDetails}
        onBack={() => setSelected(undefined)}
      >
        <Mask isClear onPress={() => setSelected(undefined)} />
        <View style={styles.card}>
          {selected && (
            <StoreCard
              store={selected}
              showsDistance={knowsPosition}
              hasButtons
              onPress={() => openDetails(selected)}
            />
          )}
        </View>
      </SlidingWindow>
      <Feedback {...locator.feedback} />
    </View>
  );
}

/** What is drawn later lies on top, where a real place belongs. */
const placelessFirst = (stores: Store[]) =>
  [...stores].sort((a, b) => Number(isPlaced(a.geoPoint)) - Number(isPlaced(b.geoPoint)));

/** A store that nobody has put on the map stands in the middle of what shows first. */
function markerOf(store: Store, isSelected: boolean, centre: Position, onPress: (store: Store) => void): MapMarker {
  const { name = '', displayName = '', geoPoint } = store;
  const size = isSelected ? 60 : 50;
  return {
    id: name,
    at: {
      latitude: geoPoint?.latitude || centre.latitude,
      longitude: geoPoint?.longitude || centre.longitude,
    },
    picture: isSelected ? imageConstants.StoreSelected : imageConstants.Store,
    width: widthPx(size),
    height: widthPx(size),
    label: displayName,
    onPress: () => onPress(store),
  };
}

/** Looks like the search field, and opens it. */
function SearchEntry({ onBack, onSearch }: { onBack: () => void; onSearch: () => void }) {
  const styles = pageStyles(usePalette());
  return (
    <View style={styles.field}>
      <Touchable role="button" aria-label={appConstants.Back} onPress={onBack} style={styles.back}>
        <Picture source={imageConstants.BackChevron} width={widthPx(24)} height={widthPx(24)} />
      </Touchable>
      <Touchable role="button" onPress={onSearch} style={styles.entry}>
        <Text numberOfLines={1} style={styles.placeholder}>
          {appConstants.SearchPlaceholderText}
        </Text>
        <Picture source={imageConstants.SearchInput} width={widthPx(24)} height={widthPx(24)} />
      </Touchable>
    </View>
  );
}

function OwnPlaceButton({ isBusy, onPress }: { isBusy: boolean; onPress: () => void }) {
  const palette = usePalette();
  const styles = pageStyles(palette);
  return (
    <Pressable
      role="button"
      aria-label={locationTexts.MyLocation}
      aria-busy={isBusy}
      hitSlop={4}
      onPress={onPress}
      style={styles.ownPlace}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={palette.PrimaryColor} />
      ) : (
        <Picture source={imageConstants.CurrentLocation} width={widthPx(24)} height={widthPx(24)} />
      )}
    </Pressable>
  );
}

const fieldHeight = touchHeight(heightPx(53));

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    // The list reaches up to the screen's edge.
    underList: { backgroundColor: palette.GrayWhite },
    panel: {
      paddingVertical: heightPx(12),
      gap: heightPx(12),
      alignItems: 'center',
      backgroundColor: palette.PrimaryBG,
    },
    field: {
      width: widthPx(343),
      height: fieldHeight,
      borderWidth: 1,
      borderColor: palette.PrimaryLighterColor,
      borderRadius: 8,
      flexDirection: 'row',
      backgroundColor: palette.GrayWhite,
    },
    back: { width: widthPx(48), alignItems: 'center', justifyContent: 'center' },
    entry: { flex: 1, paddingRight: widthPx(14), flexDirection: 'row', alignItems: 'center' },
    placeholder: { flex: 1, ...typeScale.lead, color: palette.Gray700 },
    map: { flex: 1, backgroundColor: palette.PrimaryBG },
    waiting: { flex: 1 },
    ownPlace: {
      position: 'absolute',
      top: heightPx(20),
      right: widthPx(20),
      width: widthPx(40),
      height: widthPx(40),
      borderRadius: widthPx(20),
      alignItems: 'center',
      justifyContent: 'center',
      boxShadow: '0px 2px 10px rgba(0,50,104,0.16)',
      backgroundColor: palette.GrayWhite,
    },
    listTabs: { paddingTop: heightPx(12) },
    hiddenTabs: { paddingTop: sheetRest },
    sheetPlace: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
    card: { position: 'absolute', left: 0, right: 0, bottom: heightPx(34), pointerEvents: 'box-none' },
  }),
);
