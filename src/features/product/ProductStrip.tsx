import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { Text } from '../../shell/widgets/Text';

type ProductStripProps = {
  /** The picture's whole address. */
  picture?: string;
  brand?: string;
  name?: string;
};

/** Says on top of a sheet which product that is about. */
export function ProductStrip({ picture, brand, name }: ProductStripProps) {
  const styles = stripStyles(usePalette());
  return (
    <View style={styles.strip}>
      <View style={styles.picture}>
        <HalwenImageUri source={picture} width={widthPx(40)} height={widthPx(40)} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.brand}>
          {brand}
        </Text>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </View>
    </View>
  );
}

const stripStyles = themed((palette) =>
  StyleSheet.create({
    strip: { flexDirection: 'row', alignItems: 'center', gap: widthPx(8) },
    picture: { width: widthPx(48), height: widthPx(48), alignItems: 'center', justifyContent: 'center' },
    texts: { flex: 1, gap: heightPx(2) },
    brand: { ...typeScale.link, color: palette.PrimaryDarkColor },
    name: { ...typeScale.body, color: palette.Gray800 },
  }),
);
