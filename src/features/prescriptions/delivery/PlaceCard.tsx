import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Picture } from '../../../shell/widgets/Picture';
import { SmallButton } from '../../../shell/widgets/SmallButton';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';

type PlaceCardProps = { label: string; place: string; onChange: () => void };

/** Where the medicine goes. A tap anywhere on the card changes that. */
export function PlaceCard({ label, place, onChange }: PlaceCardProps) {
  const styles = cardStyles(usePalette());
  return (
    <Touchable accessible={false} tabIndex={-1} onPress={onChange} style={styles.card}>
      <Picture source={imageConstants.PinDropBlue} width={widthPx(24)} height={widthPx(24)} />
      <View style={styles.texts}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.place}>{place}</Text>
      </View>
      <SmallButton look="outlined" onPress={onChange}>
        {appConstants.Change}
      </SmallButton>
    </Touchable>
  );
}

const cardStyles = themed((palette) =>
  StyleSheet.create({
    card: {
      minHeight: heightPx(64),
      paddingVertical: heightPx(12),
      paddingHorizontal: widthPx(12),
      borderWidth: 1,
      borderColor: palette.LineOnBG,
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(12),
    },
    texts: { flex: 1, minWidth: 0, gap: heightPx(2) },
    label: { ...typeScale.small, color: palette.Gray700 },
    place: { ...typeScale.link, color: palette.PrimaryDarkColor },
  }),
);
