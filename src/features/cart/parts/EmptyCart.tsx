import { ScrollView, StyleSheet } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { openHome } from '../../../shell/openHome';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';

/** In place of a cart without products. */
export function EmptyCart() {
  const styles = emptyStyles(usePalette());
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Picture source={imageConstants.EmptyCart} width={widthPx(330)} height={heightPx(300)} />
      <Text role="heading" style={styles.title}>
        {appConstants.YourCartIsEmpty}
      </Text>
      <CustomButton width={widthPx(263)} onPress={openHome}>
        {appConstants.ContinueShopping}
      </CustomButton>
    </ScrollView>
  );
}

const emptyStyles = themed((palette) =>
  StyleSheet.create({
    page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: widthPx(16), gap: heightPx(24) },
    title: { ...typeScale.name, textAlign: 'center', color: palette.PrimaryDarkColor },
  }),
);
