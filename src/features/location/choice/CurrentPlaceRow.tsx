import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { heightPx, touchHeight, widthPx } from '../../../shell/sizing';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import { TilePlaces } from '../../../shell/widgets/TilePlaces';
import { type AddressDetails, shortAddress } from '../places';
import { choiceTexts } from './texts';

type CurrentPlaceRowProps = {
  /** Null when nobody knows it; undefined while the phone looks. */
  address: AddressDetails | null | undefined;
  isLast?: boolean;
  onPress: () => void;
};

/** Offers the place where the customer is. */
export const CurrentPlaceRow = ({ address, isLast, onPress }: CurrentPlaceRowProps) =>
  address === undefined ? (
    <RowPlaces count={1} />
  ) : (
    <LeadingRow
      role="button"
      picture={imageConstants.CurrentLocation}
      name={appConstants.UseCurrentGpsLocation}
      note={address ? shortAddress(address) || choiceTexts.LookAgain : choiceTexts.EnableGps}
      hasShortNote
      isLast={isLast}
      onPress={onPress}
    />
  );

/** Keep the places of rows that are still to come. */
export const RowPlaces = ({ count }: { count: number }) => (
  <View aria-busy>
    <TilePlaces count={count} width={widthPx(343)} height={rowHeight - heightPx(16)} style={styles.place} />
  </View>
);

const rowHeight = touchHeight(heightPx(68));
const styles = StyleSheet.create({ place: { marginVertical: heightPx(8) } });
