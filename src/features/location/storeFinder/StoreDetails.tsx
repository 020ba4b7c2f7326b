import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants, type PictureSource } from '../../../core/imageConstants';
import { MapView } from '../../../platform/MapView';
import type { Position } from '../../../platform/position';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Picture } from '../../../shell/widgets/Picture';
import { Pill } from '../../../shell/widgets/Pill';
import { PriceBar } from '../../../shell/widgets/PriceBar';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { call, callStore, isPlaced, openDirections, openingHours, phoneNumbersOf, servicesOf } from '../storeFacts';
import type { Store } from '../stores';

type StoreDetailsProps = {
  store: Store;
  onClose: () => void;
  /** Stands in the bar at the bottom, in place of the buttons that call the store and lead there. */
  children?: ReactNode;
};

/** All that there is to know about a store. */
export function StoreDetails({ store, onClose, children }: StoreDetailsProps) {
  const styles = detailStyles(usePalette());
  const { displayName, address, geoPoint } = store;
  const phones = phoneNumbersOf(store);
  const town = [address?.town, address?.postalCode].filter(Boolean).join(',');
  const services = servicesOf(store);

  return (
    <View style={styles.page}>
      <Header color={styles.page.backgroundColor} close onBack={onClose}>
        {' '}
      </Header>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text role="heading" isTitle style={styles.name}>
          {displayName}
        </Text>
        {services.length > 0 && (
          <View style={styles.services}>
            {services.map(({ name, picture }) => (
              <Pill key={name} picture={picture}>
                {name}
              </Pill>
            ))}
          </View>
        )}
        {isPlaced(geoPoint) && <Place at={geoPoint} store={store} />}
        <Section heading={appConstants.AddressText}>
          <Row picture={imageConstants.PinDropFill} onPress={() => openDirections(store)}>
            {[address?.line1, address?.line2, town].filter(Boolean).map((line) => (
              <Text key={line} style={styles.text}>
                {line}
              </Text>
            ))}
          </Row>
        </Section>
        {phones.length > 0 && (
          <Section heading={appConstants.ContactDetailsText}>
            {phones.map((number, index) => (
              <Row key={number} picture={imageConstants.Phone} onPress={() => call(number)}>
                <Text style={styles.strong}>{`${appConstants.TelephoneText} ${index + 1}`}</Text>
                <Text style={styles.text}>{number}</Text>
              </Row>
            ))}
          </Section>
        )}
        <Section heading={appConstants.OpeningHoursText}>
          {openingHours(store).map(({ day, hours }) => (
            <View key={day} style={styles.times}>
              <Text style={[styles.strong, styles.day]}>{`${day} : `}</Text>
              <Text style={[styles.text, styles.hours]}>{hours}</Text>
            </View>
          ))}
        </Section>
      </ScrollView>
      <PriceBar>
        {children ?? (
          <View style={styles.buttons}>
            <CustomButton width={widthPx(163.5)} onPress={() => callStore(store)}>
              {appConstants.CallstoreText}
            </CustomButton>
            <CustomButton
              width={widthPx(163.5)}
              type="pharmacyWhite"
              color={styles.page.backgroundColor}
              onPress={() => openDirections(store)}
            >
              {appConstants.GetDirectionsText}
            </CustomButton>
          </View>
        )}
      </PriceBar>
    </View>
  );
}

function Place({ at, store: { displayName = '', address } }: { at: Position; store: Store }) {
  const styles = detailStyles(usePalette());
  const pin = {
    id: displayName,
    at,
    picture: imageConstants.Store,
    width: widthPx(75),
    height: widthPx(50),
    label: displayName,
    callout: { title: address?.line2 ?? '', text: address?.line1 ?? '' },
  };
  return (
    <View style={styles.map}>
      <MapView
        initialRegion={{ ...at, latitudeDelta: 0.0022, longitudeDelta: 0.00421 }}
        markers={[pin]}
        canPan={false}
      />
    </View>
  );
}

function Section({ heading, children }: { heading: string; children: ReactNode }) {
  const styles = detailStyles(usePalette());
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.heading}>
        {heading}
      </Text>
      {children}
    </View>
  );
}

function Row({ picture, onPress, children }: { picture: PictureSource; onPress: () => void; children: ReactNode }) {
  const styles = detailStyles(usePalette());
  return (
    <Touchable role="link" onPress={onPress} style={styles.row}>
      <View style={styles.lines}>{children}</View>
      <Picture source={picture} width={widthPx(24)} height={widthPx(24)} />
    </Touchable>
  );
}

const detailStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { width: widthPx(325), paddingBottom: heightPx(24), alignSelf: 'center' },
    name: { ...typeScale.title, color: palette.PrimaryDarkColor },
    services: { marginTop: heightPx(12), flexDirection: 'row', flexWrap: 'wrap', gap: widthPx(8) },
    map: { height: Math.max(heightPx(117), 112), marginTop: heightPx(16), borderRadius: 8, overflow: 'hidden' },
    section: { marginTop: heightPx(24), gap: heightPx(8) },
    heading: { ...typeScale.heading, letterSpacing: 0.1, color: palette.PrimaryDarkColor },
    row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: widthPx(16) },
    lines: { flex: 1, gap: heightPx(2) },
    text: { ...typeScale.lead, color: palette.Gray800 },
    strong: { ...typeScale.lead, fontFamily: 'Roboto-Bold', color: palette.Gray800 },
    times: { flexDirection: 'row', gap: widthPx(12) },
    day: { width: widthPx(132) },
    hours: { flex: 1, fontVariant: ['tabular-nums'] },
    buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  }),
);
