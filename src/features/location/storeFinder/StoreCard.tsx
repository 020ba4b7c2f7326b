import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Pill } from '../../../shell/widgets/Pill';
import { SmallButton } from '../../../shell/widgets/SmallButton';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { callStore, closingToday, distanceTo, openDirections, servicesOf } from '../storeFacts';
import type { Store } from '../stores';

type StoreCardProps = {
  store: Store;
  /** Opens the store's details. */
  onPress: () => void;
  showsDistance?: boolean;
  /** "Call store" and "Get directions". */
  hasButtons?: boolean;
};

/** A store with what matters before one sets off: how far it is, how long it is open and what it has. */
export function StoreCard({ store, onPress, showsDistance, hasButtons }: StoreCardProps) {
  const styles = cardStyles(usePalette());
  const { displayName, address } = store;
  const distance = showsDistance ? distanceTo(store) : '';
  return (
    <View style={styles.card}>
      <Touchable role="link" onPress={onPress} style={styles.about}>
        <View style={styles.head}>
          <Text style={styles.name}>{displayName}</Text>
          {!!distance && <Text style={styles.distance}>{distance}</Text>}
        </View>
        <Text style={styles.address}>{[address?.line1, address?.line2].filter(Boolean).join(' ')}</Text>
        <View style={styles.chips}>
          <Pill picture={imageConstants.Clock}>{closingToday(store)}</Pill>
          {servicesOf(store).map(({ name, picture }) => (
            <Pill key={name} picture={picture}>
              {name}
            </Pill>
          ))}
        </View>
      </Touchable>
      {hasButtons && (
        <View style={styles.buttons}>
          <View style={styles.button}>
            <SmallButton height={40} onPress={() => callStore(store)}>
              {appConstants.CallstoreText}
            </SmallButton>
          </View>
          <View style={styles.button}>
            <SmallButton height={40} look="outlined" onPress={() => openDirections(store)}>
              {appConstants.GetDirectionsText}
            </SmallButton>
          </View>
        </View>
      )}
    </View>
  );
}

const cardStyles = themed((palette) =>
  StyleSheet.create({
    card: {
      width: widthPx(327),
      padding: widthPx(16),
      borderRadius: 8,
      alignSelf: 'center',
      boxShadow: '0px 2px 10px rgba(0,50,104,0.08)',
      backgroundColor: palette.GrayWhite,
    },
    about: { gap: heightPx(4) },
    head: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: widthPx(8) },
    name: { flexShrink: 1, ...typeScale.heading, letterSpacing: 0.1, color: palette.PrimaryDarkColor },
    distance: { flexShrink: 0, ...typeScale.small, color: palette.Gray700 },
    address: { ...typeScale.body, color: palette.Gray700 },
    chips: { marginTop: heightPx(8), flexDirection: 'row', flexWrap: 'wrap', gap: widthPx(8) },
    buttons: { marginTop: heightPx(20), flexDirection: 'row', gap: widthPx(12) },
    button: { flex: 1 },
  }),
);
