import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { area } from '../../../shell/area';
import { usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { openSheet } from '../../../shell/widgets/openSheet';
import { Picture } from '../../../shell/widgets/Picture';
import { useKeptClear } from '../../../shell/widgets/keptClear';

const PerklineModal = area(async () => (await import('../../../shell/header/PerklineModal')).PerklineModal, null);

const showCard = () => openSheet<void>((close) => <PerklineModal canShow closeDisplay={close} />);

/** A member's loyalty card for the till, without signing in. */
export function QuickCard() {
  const { run } = useOneAtATime(); // a second press may come before the code has loaded
  const { bottom } = useSafeAreaInsets();
  const palette = usePalette();

  return (
    <View ref={useKeptClear()}>
      <LinearGradient
        colors={[palette.PrimaryColor, palette.PrimaryDarkColor]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={[styles.strip, { paddingBottom: heightPx(20) + bottom }]}
      >
        <Picture source={imageConstants.PerklineLogo} width={heightPx(159)} height={heightPx(32)} label="Perkline" />
        <CustomButton
          width={widthPx(96)}
          height={Math.max(heightPx(44), 44)}
          color={palette.GrayWhite}
          textStyles={{ color: palette.PrimaryColor }}
          onPress={() => run(showCard)}
        >
          {appConstants.Show}
        </CustomButton>
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    paddingTop: heightPx(20),
    paddingHorizontal: widthPx(16),
    borderTopLeftRadius: heightPx(16),
    borderTopRightRadius: heightPx(16),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
