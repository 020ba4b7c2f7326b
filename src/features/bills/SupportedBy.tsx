import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';

/** The sign of the company that passes the payments on. */
export function SupportedBy() {
  const styles = signStyles(usePalette());
  return (
    <View style={styles.sign}>
      <Text style={styles.text}>{appConstants.SupportedBy}</Text>
      <Picture source={imageConstants.EasypayLogo} label="EasyPay" width={widthPx(66)} height={heightPx(24)} />
    </View>
  );
}

const signStyles = themed((palette) =>
  StyleSheet.create({
    sign: { alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: widthPx(8) },
    text: { ...typeScale.small, color: palette.Gray700 },
  }),
);
