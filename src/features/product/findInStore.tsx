import { ScrollView, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Loader } from '../../shell/widgets/Loader';
import { LiveRegion } from '../../shell/widgets/LiveRegion';
import { OverlaySheet } from '../../shell/widgets/OverlaySheet';
import { openSheet } from '../../shell/widgets/openSheet';
import { Picture } from '../../shell/widgets/Picture';
import { SlidingWindow } from '../../shell/widgets/SlidingWindow';
import { SmallButton } from '../../shell/widgets/SmallButton';
import { Text } from '../../shell/widgets/Text';
import { SearchStore } from '../location/SearchStore';
import { StoreDetails } from '../location/storeFinder/StoreDetails';
import type { Store } from '../location/stores';
import { locationTexts } from '../location/texts';
import { ProductStrip } from './ProductStrip';
import { StockRow } from './StockRow';
import { useFindInStore } from './useFindInStore';

type SoughtProduct = {
  /** The code under which stores know it. */
  sku: string;
  brand?: string;
  name?: string;
  /** The picture's whole address. */
  picture?: string;
};

/** Shows which stores have a product; ends when the customer has seen enough. */
export const findInStore = (product: SoughtProduct) =>
  openSheet<void>((close) => <FindInStoreOverlay {...product} onClose={close} />);

const showStore = (store: Store) =>
  openSheet<void>((close) => (
    <SlidingWindow label={store.displayName ?? appConstants.MoreDetails} onBack={close}>
      <StoreDetails store={store} onClose={close} />
    </SlidingWindow>
  ));

function FindInStoreOverlay({ sku, brand, name, picture, onClose }: SoughtProduct & { onClose: () => void }) {
  const { field, address, isLoading, found, offersOwnPlace, searchNear, useOwnPlace, change } = useFindInStore(sku);
  const styles = sheetStyles(usePalette());
  const count = found?.stores.length ?? 0;
  const ownPlace = count > 0 ? found?.ownPlace : undefined;
  const closest = `${count}${locationTexts.StoresNearYou}`;

  const nothing = found && count === 0 ? (found.message ?? locationTexts.NoStoresNear) : '';
  return (
    <OverlaySheet
      modalVisible
      closeModal={onClose}
      heading={appConstants.FindInStore}
      height={heightPx(760)}
      type="cashBack"
      rootStyle={styles.root}
    >
      <View style={styles.product}>
        <ProductStrip picture={picture} brand={brand} name={name} />
      </View>
      {ownPlace !== undefined ? (
        <View style={styles.summary}>
          <Picture source={imageConstants.PinDropBlue} width={widthPx(24)} height={widthPx(24)} />
          <View style={styles.texts}>
            <Text style={styles.brand}>{closest}</Text>
            <Text numberOfLines={1} style={styles.text}>
              {ownPlace}
            </Text>
          </View>
          <SmallButton look="outlined" onPress={change}>
            {locationTexts.Change}
          </SmallButton>
        </View>
      ) : (
        address !== undefined && (
          <SearchStore ref={field} prefilled={address} maxLength={50} handleSelect={searchNear} />
        )
      )}
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.list} contentContainerStyle={styles.stores}>
        {isLoading && [1, 2, 3, 4].map((row) => <ComingStore key={row} />)}
        {count > 0 && ownPlace === undefined && (
          <Text role="heading" style={styles.heading}>
            {locationTexts.Showing + closest}
          </Text>
        )}
        {found?.stores.map((store, index) => (
          <StockRow key={store.name} store={store} isFirst={index === 0} onPress={() => showStore(store)} />
        ))}
        <LiveRegion text={nothing}>{!!nothing && <Text style={styles.note}>{nothing}</Text>}</LiveRegion>
      </ScrollView>
      {offersOwnPlace && (
        <View style={styles.panel}>
          <CustomButton picture={imageConstants.LocationCurrentWhite} onPress={useOwnPlace}>
            {locationTexts.UseGpsLocation}
          </CustomButton>
          <Text style={styles.panelNote}>{locationTexts.AllowGps}</Text>
        </View>
      )}
      <Loader showLoader={isLoading} />
    </OverlaySheet>
  );
}

/** Keeps the place of a store that is being sought. */
function ComingStore() {
  const styles = sheetStyles(usePalette());
  const bar = (width: number, height: number) => (
    <Picture
      source={imageConstants.LoaderGif}
      resizeMode="stretch"
      width={widthPx(width)}
      height={heightPx(height)}
      style={styles.bar}
    />
  );
  return (
    <View style={styles.coming}>
      <View style={styles.ends}>
        {bar(160, 20)}
        {bar(48, 16)}
      </View>
      {bar(220, 16)}
      <View style={styles.badges}>
        {bar(88, 24)}
        {bar(104, 24)}
      </View>
    </View>
  );
}

const sheetStyles = themed((palette) =>
  StyleSheet.create({
    root: { flex: 1 },
    product: { marginVertical: heightPx(12) },
    texts: { flex: 1, gap: heightPx(2) },
    brand: { ...typeScale.link, color: palette.PrimaryDarkColor },
    text: { ...typeScale.body, color: palette.Gray800 },
    summary: {
      minHeight: heightPx(64),
      paddingHorizontal: widthPx(12),
      borderWidth: 1,
      borderColor: palette.PrimaryLighterColor,
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(8),
    },
    list: { flex: 1, marginTop: heightPx(16) },
    stores: { paddingBottom: heightPx(20) },
    heading: { ...typeScale.heading, letterSpacing: 0.1, color: palette.PrimaryDarkColor },
    note: { marginTop: heightPx(8), ...typeScale.lead, color: palette.Gray800 },
    coming: { paddingVertical: heightPx(16), gap: heightPx(8) },
    ends: { flexDirection: 'row', justifyContent: 'space-between' },
    badges: { flexDirection: 'row', gap: widthPx(8) },
    bar: { borderRadius: 8 },
    panel: {
      marginHorizontal: widthPx(-16),
      paddingVertical: heightPx(16),
      alignItems: 'center',
      gap: heightPx(8),
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
      boxShadow: '0px -4px 16px rgba(0,50,104,0.1)',
      backgroundColor: palette.GrayWhite,
    },
    panelNote: { ...typeScale.small, color: palette.Gray700 },
  }),
);
