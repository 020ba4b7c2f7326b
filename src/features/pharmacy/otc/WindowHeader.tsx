import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { IconButton } from '../../../shell/header/HeaderButtons';
import { heightPx, widthPx } from '../../../shell/sizing';

/** Stands above a form that covers the page it belongs to, and leads back there. */
export function WindowHeader({ onBack }: { onBack: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { marginTop: top }]}>
      <IconButton name={appConstants.Back} picture={imageConstants.Chevron} onPress={onBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: heightPx(56), paddingHorizontal: widthPx(24), alignItems: 'flex-start', justifyContent: 'center' },
});
