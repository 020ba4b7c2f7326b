import { StyleSheet, View } from 'react-native';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { OverlaySheet } from '../../shell/widgets/OverlaySheet';
import { openSheet } from '../../shell/widgets/openSheet';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { checkoutTexts } from './texts';

/** Says why an order comes in several parts. */
export const showYourItems = () => openSheet<void>((close) => <YourItemsOverLay onClose={close} />);

function YourItemsOverLay({ onClose }: { onClose: () => void }) {
  const styles = sheetStyles(usePalette());
  return (
    <OverlaySheet modalVisible heading={checkoutTexts.YourItems} enableAutoHeight="auto" closeModal={onClose}>
      <View style={styles.content}>
        <Text style={styles.text}>{checkoutTexts.SplitItems}</Text>
        <View style={styles.box}>
          <Picture source={imageConstants.DeliveryPersonMotorcycle1} width={widthPx(64)} height={widthPx(64)} />
          <Text style={[styles.text, styles.besidePicture]}>{checkoutTexts.EstimatedTimes}</Text>
        </View>
      </View>
    </OverlaySheet>
  );
}

const sheetStyles = themed((palette) =>
  StyleSheet.create({
    content: { paddingTop: heightPx(16), paddingBottom: heightPx(24), gap: heightPx(16) },
    text: { ...typeScale.body, color: palette.Gray800 },
    besidePicture: { flex: 1, minWidth: 0 },
    box: {
      padding: widthPx(16),
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(16),
      backgroundColor: palette.PrimaryBG,
    },
  }),
);
