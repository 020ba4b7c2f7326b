import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { recordsIn } from '../../core/records';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { useOpenProduct } from '../../shell/useOpenProduct';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { SmallButton } from '../../shell/widgets/SmallButton';
import { Strip } from '../../shell/widgets/Strip';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { pictureAddress } from '../content/contentLinks';
import type { PdpData } from './product';
import { SectionHeading } from './Section';

/** The other colours, scents and sizes of a product; each opens a page of its own. */
export function Variants({ code: own, variantStyles, variantSizes }: PdpData) {
  const open = useOpenProduct();
  const styles = variantLook(usePalette());

  // What has no name can't be told from the others.
  const colours = recordsIn(variantStyles).flatMap(({ code, variantOptionQualifiers }) => {
    const { image, value } = recordsIn(variantOptionQualifiers).at(0) ?? {};
    return code && code !== own && value ? { code, image, value } : [];
  });
  const sizes = recordsIn(variantSizes).flatMap(({ code, optionsString: size }) =>
    code && code !== own && size ? { code, size } : [],
  );

  return (
    <>
      {colours.length > 0 && (
        <View style={styles.group}>
          <View style={styles.heading}>
            <SectionHeading>{appConstants.OtherVariants}</SectionHeading>
          </View>
          <Strip gap={widthPx(12)}>
            {colours.map(({ code, image, value }) => (
              <Touchable key={code} role="link" onPress={() => open(code)} style={styles.colour}>
                <View style={styles.swatch}>
                  <HalwenImageUri source={pictureAddress(image)} width={widthPx(30)} height={widthPx(30)} />
                </View>
                <Text numberOfLines={2} style={styles.colourName}>
                  {value}
                </Text>
              </Touchable>
            ))}
          </Strip>
        </View>
      )}
      {colours.length > 0 && sizes.length > 0 && <View style={styles.line} />}
      {sizes.length > 0 && (
        <View style={styles.group}>
          <View style={styles.heading}>
            <SectionHeading>{appConstants.OtherPackSizes}</SectionHeading>
          </View>
          <Strip gap={widthPx(8)}>
            {sizes.map(({ code, size }) => (
              <SmallButton key={code} look="outlined" onPress={() => open(code)}>
                {size}
              </SmallButton>
            ))}
          </Strip>
        </View>
      )}
    </>
  );
}

const variantLook = themed((palette) =>
  StyleSheet.create({
    group: { gap: heightPx(12) },
    heading: { paddingHorizontal: widthPx(16) },
    colour: { width: widthPx(56), alignItems: 'center', gap: heightPx(8) },
    swatch: {
      width: widthPx(56),
      height: widthPx(56),
      borderWidth: 1,
      borderColor: palette.PrimaryLighterColor,
      borderRadius: 8,
      alignItems: 'center',
      justifyContent: 'center',
    },
    // Long names reach beyond the box.
    colourName: { width: widthPx(66), ...typeScale.small, textAlign: 'center', color: palette.Gray800 },
    line: { height: 1, marginHorizontal: widthPx(16), backgroundColor: palette.Line },
  }),
);
