/*
 * Opens a sheet with a search box over a map and settles with the address that the customer
 * confirms. A tapped suggestion and the phone's own position both end in `show`, which keeps a
 * place only if it has a mapAddress. The kept address feeds the marker and the panel below, whose
 * button passes it to deliverTo. Typing drops it again, so the panel can't confirm a place that no
 * longer matches the text.
 */
import { useRef, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { type MapHandle, MapView } from '../../../platform/MapView';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import { openSheet, withLoader } from '../../../shell/widgets/openSheet';
import { Picture } from '../../../shell/widgets/Picture';
import { SlidingWindow } from '../../../shell/widgets/SlidingWindow';
import { Text } from '../../../shell/widgets/Text';
import { TextLink } from '../../../shell/widgets/TextLink';
import { ToastMessage } from '../../../shell/widgets/ToastMessage';
import { Touchable } from '../../../shell/widgets/Touchable';
import { deliverTo } from '../deliverTo';
import { enableLocation } from '../EnableLocationOverlay';
import { defaultCentre, LocationUtils, RegionUtils } from '../mapRegion';
import {
  type AddressDetails,
  fetchAddress,
  inTwoLines,
  placeDetails,
  shortAddress,
  usePlaceSuggestions,
} from '../places';
import { SearchBox } from '../SearchBox';
import { choiceTexts } from './texts';

/**
 * Without `from` the map opens at the default centre and has no marker. `canShopOn` isn't used by
 * the sheet itself; it goes on to deliverTo when the customer confirms.
 */
export type FindAddressOptions = {
  /** Stands on the map from the start. */
  from?: AddressDetails;
  /** Offers to shop on with an address that can't be saved. */
  canShopOn?: boolean;
};

/**
 * Lets the customer find an address on a map. It is saved, and then where all orders go. Gives it; null when they shop
 * on with one that couldn't be saved, and undefined when they left.
 */
export const findAddress = (options?: FindAddressOptions) =>
  openSheet<AddressDetails | null>((answer) => <SearchAddress {...options} closeModal={answer} />);

/**
 * Back and Cancel call closeModal with nothing, which the opener sees as undefined. Null must stay
 * apart from that, since it means that the customer goes on.
 */
type SearchAddressProps = FindAddressOptions & { closeModal: (address?: AddressDetails | null) => void };

function SearchAddress({ from, canShopOn = false, closeModal }: SearchAddressProps) {
  const styles = searchStyles(usePalette());
  // Choosing, locating and confirming share this one `run`; a separate one for each would let a
  // confirmation overlap a lookup.
  const { run } = useOneAtATime();
  const { suggestions, suggest, clear } = usePlaceSuggestions();
  // Null until the map is mounted, hence the optional call when it is moved.
  const map = useRef<MapHandle>(null);
  const [text, setText] = useState('');
  // `from` counts for the first render alone; after that, typing and lookups own the address.
  const [address, setAddress] = useState(from);
  // The empty string means that no toast is visible, and dismissing it sets that again.
  const [notice, setNotice] = useState('');

  // The clear button comes through here too, with an empty text. That empties the box, takes the
  // marker away and clears the suggestions instead of seeking some for nothing.
  const search = (typed: string) => {
    setText(typed);
    setAddress(undefined); // nobody takes the last place by mistake for the one that is being typed
    if (typed) suggest(typed);
    else clear();
  };
  // Both lookups end here, so a found place is treated alike wherever it came from.
  const show = (found: AddressDetails) => {
    // When there is none, the address before goes too: the customer no longer means that one.
    setAddress(found.mapAddress ? found : undefined);
    // Returns before the map is moved: the marker goes, but the customer still sees the region
    // they were looking at.
    if (!found.mapAddress) return setNotice(choiceTexts.NoAddressThere);
    // Takes away the notice of an earlier failed lookup, which would contradict the place now
    // shown.
    setNotice('');
    // Spans 0.0522 degrees of latitude, about 5.8 km, where the opening region spans 0.0922, about
    // 10 km. A found place is thus seen from closer by.
    map.current?.animateToRegion({ ...placeOf(found), latitudeDelta: 0.0522, longitudeDelta: 0.0521 });
  };
  const choose = async (placeId: string, description: string) => {
    // The list of suggestions lets taps through with the keyboard open, so nothing else closes it
    // here.
    Keyboard.dismiss();
    clear();
    // Sets the text directly. Going through `search` would ask for suggestions again and reopen
    // the list that was just cleared.
    setText(description);
    show(await withLoader(() => placeDetails(placeId)));
  };
  // Clears the box before the position is read, since the typed text wouldn't describe the place
  // found. If no position can be had, the reason becomes the notice and an address already on the
  // map stays.
  const findMe = async () => {
    // Asks for the location to be enabled only when the first check fails. If that is refused as
    // well, the text, the suggestions and the address stay as they were.
    if (!(await LocationUtils()) && !(await enableLocation())) return;
    clear();
    setText('');
    await withLoader(async () => {
      const { fetchPosition, latitude, longitude, notice: reason = '' } = await RegionUtils();
      if (fetchPosition) show(await fetchAddress(latitude, longitude));
      else setNotice(reason);
    });
  };
  const confirm = async (found: AddressDetails) => {
    const delivered = await deliverTo(found, canShopOn);
    // Compares with undefined and not for truth, because null also closes the sheet. On undefined
    // it stays open with the place still shown, and the customer can try again or pick another.
    if (delivered !== undefined) closeModal(delivered);
  };

  // Decides whether the panel shows. `show` stores no address without a mapAddress, so only `from`
  // can have a marker and yet no panel.
  const placed = address?.mapAddress ? address : undefined;

  return (
    <SlidingWindow label={appConstants.AddNewLocation} onBack={() => closeModal()}>
      <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
        <KeyboardAvoidingView behavior="padding" style={styles.page}>
          <View style={styles.row}>
            <SearchBox
              placeholder={choiceTexts.EnterStreetAddress}
              maxLength={50}
              width={widthPx(278)}
              value={text}
              onChange={search}
              onClear={() => search('')}
            />
            <TextLink role="button" isUnderlined={false} onPress={() => closeModal()}>
              {choiceTexts.Cancel}
            </TextLink>
          </View>
          {suggestions.length > 0 && (
            <ScrollView keyboardShouldPersistTaps="always" style={styles.suggestions}>
              {suggestions.map(({ place_id, description }) => {
                // The country is cut from the second line: "Gardens, Cape Town, South Africa"
                // becomes "Gardens, Cape Town".
                const [main, rest] = inTwoLines(description);
                return (
                  <LeadingRow
                    key={place_id}
                    role="button"
                    name={main}
                    note={rest.replace(', South Africa', '')}
                    onPress={() => run(() => choose(place_id, description))}
                  />
                );
              })}
            </ScrollView>
          )}
          <View style={styles.map}>
            <MapView
              ref={map}
              initialRegion={{ ...placeOf(from), latitudeDelta: 0.0922, longitudeDelta: 0.0421 }}
              coveredBelow={placed ? panelCorner : 0}
              markers={address && [{ ...pin, at: placeOf(address), label: shortAddress(address) }]}
            />
            <Touchable
              role="button"
              aria-label={appConstants.UseCurrentGpsLocation}
              onPress={() => run(findMe)}
              style={styles.findMe}
            >
              <Picture source={imageConstants.CurrentLocation} width={widthPx(24)} height={widthPx(24)} />
            </Touchable>
          </View>
          {placed && (
            <View style={styles.panel}>
              <View style={styles.place}>
                <Picture source={imageConstants.PinDropDark} width={widthPx(24)} height={widthPx(24)} />
                <View style={styles.texts}>
                  <Text style={styles.label}>{appConstants.MapLocation}</Text>
                  <Text numberOfLines={1} style={styles.address}>
                    {shortAddress(placed)}
                  </Text>
                </View>
              </View>
              <CustomButton width="100%" onPress={() => run(() => confirm(placed))}>
                {choiceTexts.UseThisLocation}
              </CustomButton>
            </View>
          )}
          <ToastMessage visible={!!notice} message={notice} onDismiss={() => setNotice('')} />
        </KeyboardAvoidingView>
      </SafeAreaView>
    </SlidingWindow>
  );
}

/**
 * Each coordinate falls back by itself, and a zero counts as missing just like undefined. The map
 * therefore gets numbers to open with even when there is no address.
 */
const placeOf = (address?: AddressDetails) => ({
  latitude: address?.lat || defaultCentre.latitude,
  longitude: address?.lng || defaultCentre.longitude,
});

/**
 * The part of the marker that stays the same; `at` and `label` are added from the address. One
 * fixed id is enough, as there is one marker at most.
 */
const pin = { id: 'marker', picture: imageConstants.MapPin, width: widthPx(48), height: widthPx(48) };

/** The panel's round corners lie over the map. */
const panelCorner = widthPx(16);

/**
 * panelCorner must be the same in three places: the panel's radius, its negative margin, and what
 * the map is told is covered. Otherwise a gap shows at the corners, or the map reckons with the
 * wrong visible area. The suggestions take at most 60% of the height and scroll beyond that.
 */
const searchStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    row: {
      paddingVertical: heightPx(12),
      paddingHorizontal: widthPx(16),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    suggestions: { flexGrow: 0, flexShrink: 1, maxHeight: '60%', paddingHorizontal: widthPx(16) },
    map: { flex: 1 },
    findMe: {
      position: 'absolute',
      top: 16,
      right: 16,
      width: 48,
      height: 48,
      borderRadius: 24,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.GrayWhite,
      boxShadow: '0px 2px 10px rgba(0,50,104,0.2)',
    },
    panel: {
      marginTop: -panelCorner,
      paddingTop: heightPx(20),
      paddingBottom: heightPx(16),
      paddingHorizontal: widthPx(16),
      borderTopLeftRadius: panelCorner,
      borderTopRightRadius: panelCorner,
      gap: heightPx(16),
      backgroundColor: palette.GrayWhite,
    },
    place: { flexDirection: 'row', alignItems: 'center', gap: widthPx(12) },
    texts: { flex: 1, minWidth: 0 },
    label: { ...typeScale.small, color: palette.Gray700 },
    address: { ...typeScale.button, color: palette.PrimaryDarkColor },
  }),
);
