import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { MapView } from '../../platform/MapView';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { MoneyRow } from '../../shell/widgets/MoneyRow';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { TextLink } from '../../shell/widgets/TextLink';
import { Touchable } from '../../shell/widgets/Touchable';
import { isPlaced, openDirections } from '../location/storeFacts';
import type { Store } from '../location/stores';
import { closingTime } from './closingTime';
import { isCollected, type OrderPlace } from './orderRecords';
import { type PaidWith, tendersIn } from './tenders';
import { orderTexts } from './texts';

type DeliveryAddressProps = {
  /** What it was paid with, in the back end's form. */
  payType?: string;
  /** Goes to a phone: there is no place to show. */
  digitalOrder?: boolean;
  /** Where it is collected. */
  store?: Store;
  perklinePoints?: string | number;
  /** Medicine that is paid for when it is collected: only the store counts. */
  otcOrder?: boolean;
  deliveryMode?: string;
  deliveryAddress?: OrderPlace;
  billingAddress?: OrderPlace;
};

/** What an order brings, how it was paid for, and where it goes. */
export function DeliveryAddress(props: DeliveryAddressProps) {
  const { payType, digitalOrder, store = {}, perklinePoints, otcOrder, deliveryMode, billingAddress } = props;
  const styles = blockStyles(usePalette());
  if (otcOrder) {
    const { shopNumber, line1, line2, town, postalCode } = store.address ?? {};
    const street = [shopNumber, line1].filter(Boolean).join(', ');
    return digitalOrder ? null : (
      <Collection store={store} lines={[street, line2, town, postalCode, closingTime(store)]} />
    );
  }

  return (
    <>
      {!digitalOrder && (
        <View style={styles.points}>
          <Picture source={imageConstants.EarnStar} width={widthPx(20)} height={widthPx(20)} />
          <Text style={styles.pointsText}>
            {appConstants.YouHaveEarned}
            <Text style={styles.strong}>{perklinePoints}</Text>
            {appConstants.PerklinePointsForOrder}
          </Text>
        </View>
      )}
      <View style={[styles.section, styles.payment]}>
        <Text role="heading" style={styles.heading}>
          {appConstants.PaidWith}
        </Text>
        {tendersIn(payType).map((tender) => (
          <Tender key={tender.name} {...tender} />
        ))}
      </View>
      {!digitalOrder && <Destination {...props} store={store} deliveryMode={deliveryMode} />}
      {!digitalOrder && billingAddress && (
        <View style={[styles.section, styles.lined]}>
          <Text role="heading" style={styles.heading}>
            {appConstants.BillingAddress}
          </Text>
          <Lines>{linesOf(billingAddress)}</Lines>
        </View>
      )}
    </>
  );
}

function Tender(tender: PaidWith) {
  const styles = blockStyles(usePalette());
  if ('amount' in tender) {
    return <MoneyRow label={tender.name} amount={tender.amount} kind={tender.isMarked ? 'discount' : undefined} />;
  }
  return (
    <View style={styles.row}>
      <View style={styles.lines}>
        <Text style={styles.card}>{tender.name}</Text>
        <Text style={styles.number}>{tender.number}</Text>
      </View>
      <Picture source={tender.picture} width={widthPx(44)} height={widthPx(28)} />
    </View>
  );
}

function Destination({ store = {}, deliveryMode, deliveryAddress }: DeliveryAddressProps) {
  const styles = blockStyles(usePalette());
  const lines = linesOf(deliveryAddress);
  if (isCollected(deliveryMode)) return <Collection store={store} lines={lines} />;
  return (
    <View style={[styles.section, styles.lined]}>
      <Text role="heading" style={styles.heading}>
        {orderTexts.DeliveringTo}
      </Text>
      <Lines>{lines}</Lines>
      {!!deliveryMode && <Text style={styles.number}>{deliveryMode}</Text>}
    </View>
  );
}

/** The store with its place on a small map. One that nobody has put on the map is found by its address. */
function Collection({ store, lines }: { store: Store; lines: (string | undefined)[] }) {
  const styles = blockStyles(usePalette());
  const { displayName = '', geoPoint } = store;
  const showWay = () => openDirections(store);
  return (
    <View style={[styles.section, styles.lined]}>
      <Text role="heading" style={styles.heading}>
        {orderTexts.CollectingFrom}
      </Text>
      <View style={styles.row}>
        <Lines>{[displayName, ...lines]}</Lines>
        {isPlaced(geoPoint) && (
          <Touchable accessible={false} aria-hidden tabIndex={-1} onPress={showWay} style={styles.map}>
            <View style={styles.mapArea}>
              <MapView
                key={`${geoPoint.latitude} ${geoPoint.longitude}`}
                initialRegion={{ ...geoPoint, latitudeDelta: 0.01, longitudeDelta: 0.01 }}
                markers={[
                  {
                    id: displayName,
                    at: geoPoint,
                    picture: imageConstants.Store,
                    width: widthPx(45),
                    height: widthPx(30),
                    label: displayName,
                  },
                ]}
                canPan={false}
              />
            </View>
          </Touchable>
        )}
      </View>
      {!!displayName && (
        <View style={styles.way}>
          <TextLink onPress={showWay}>{appConstants.GetDirectionsText}</TextLink>
        </View>
      )}
    </View>
  );
}

/** Each on a line of its own. What is missing takes none, and a town isn't said twice. */
function Lines({ children }: { children: (string | undefined)[] }) {
  const styles = blockStyles(usePalette());
  return (
    <View style={styles.lines}>
      {[...new Set(children)].filter(Boolean).map((line) => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const linesOf = ({ line1, line2, suburb, town, pinCode, province }: OrderPlace = {}) => [
  [line1, line2].filter(Boolean).join(', '),
  suburb,
  town,
  pinCode,
  province,
];

const blockStyles = themed((palette) =>
  StyleSheet.create({
    points: {
      padding: widthPx(16),
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(12),
      backgroundColor: '#F3F9EB',
    },
    pointsText: { ...typeScale.body, flex: 1, color: '#3A5A13' },
    strong: { fontFamily: 'Roboto-Bold' },
    section: { gap: heightPx(12) },
    payment: { marginVertical: heightPx(8) },
    // The link's touch area reaches beyond its line.
    way: { marginVertical: -12, alignSelf: 'flex-start' },
    lined: { paddingTop: heightPx(20), borderTopWidth: 1, borderTopColor: palette.Line },
    heading: { ...typeScale.button, color: palette.PrimaryDarkColor },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: widthPx(16) },
    lines: { flexShrink: 1, maxWidth: widthPx(210) },
    line: { ...typeScale.body, color: palette.Gray800 },
    card: { ...typeScale.link, fontFamily: 'Roboto-Bold', color: palette.PrimaryDarkColor },
    number: { ...typeScale.body, color: palette.Gray700 },
    map: { width: widthPx(95), height: widthPx(95), borderRadius: 8, overflow: 'hidden' },
    // The whole map is one link.
    mapArea: { flex: 1, pointerEvents: 'none' },
  }),
);
