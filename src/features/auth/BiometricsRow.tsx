import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { sensor } from '../../platform/biometrics';
import { TrackError } from '../../platform/trackError';
import { themed, usePalette } from '../../shell/colorThemes';
import { widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Picture } from '../../shell/widgets/Picture';
import { Switch } from '../../shell/widgets/Switch';
import { Text } from '../../shell/widgets/Text';

type BiometricsRowProps = { isOn: boolean; onSwitch: () => void; style?: StyleProp<ViewStyle> };

/** Lets somebody choose finger or face for their next sign-ins. It goes where the phone has no such sensor. */
export function BiometricsRow({ isOn, onSwitch, style }: BiometricsRowProps) {
  const styles = rowStyles(usePalette());
  const [hasSensor, setHasSensor] = useState(true);

  useEffect(() => {
    sensor()
      .then(({ kind }) => setHasSensor(kind !== null))
      .catch(TrackError);
  }, []);

  if (!hasSensor) return null;
  return (
    <View style={[styles.row, style]}>
      <Picture source={imageConstants.FaceId} width={widthPx(24)} height={widthPx(24)} />
      <Text style={styles.text}>{appConstants.BiometricsID}</Text>
      <Switch aria-label={appConstants.BiometricsID} check={isOn} handleSwitch={onSwitch} />
    </View>
  );
}

const rowStyles = themed((palette) =>
  StyleSheet.create({
    row: { width: widthPx(327), minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: widthPx(12) },
    text: {
      flex: 1,
      ...typeScale.body,
      color: palette.Gray900,
    },
  }),
);
