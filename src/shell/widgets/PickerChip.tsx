import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../colorThemes';
import { heightPx, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { useOneAtATime } from '../useOneAtATime';
import { Picture } from './Picture';
import { Text } from './Text';
import { Touchable } from './Touchable';

/** What all pickers have in common. */
export type PickerLook = {
  /** The sheet's heading, and the chip's text where there is no `heading`. */
  title?: string;
  heading?: string | false;
  /** The choice in force, or true when that is the chip's text. It marks the chip. */
  selected?: string | boolean;
  /** While what it would choose from is on its way. */
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

type PickerChipProps = {
  children: string;
  isChosen?: boolean;
  /** While what it would choose from is on its way. */
  isDisabled?: boolean;
  /** Opens the sheet, and ends when that is closed. A chip without one only tells. */
  onOpen?: () => Promise<unknown>;
  style?: StyleProp<ViewStyle>;
};

/** Shows what a picker is for, or what was chosen. Put several into a `Strip`. */
export function PickerChip({ children, isChosen, isDisabled, onOpen, style }: PickerChipProps) {
  const { run } = useOneAtATime();
  const styles = chipStyles(usePalette());
  const chip = (
    <View style={[styles.chip, isChosen && styles.chosen, style]}>
      <Text numberOfLines={1} style={styles.text}>
        {children}
      </Text>
      {onOpen && <Picture source={imageConstants.ChevronsmallDown} width={widthPx(16)} height={widthPx(16)} />}
    </View>
  );
  if (!onOpen) return <View style={styles.area}>{chip}</View>;
  return (
    <Touchable
      role="button"
      aria-haspopup="dialog"
      disabled={isDisabled}
      onPress={() => run(onOpen)}
      style={[styles.area, isDisabled && styles.disabled]}
    >
      {chip}
    </Touchable>
  );
}

const chipStyles = themed((palette) =>
  StyleSheet.create({
    area: { flexShrink: 0, minHeight: 44, justifyContent: 'center' },
    disabled: { opacity: 0.6 },
    chip: {
      height: heightPx(32),
      paddingHorizontal: widthPx(13),
      borderRadius: 100,
      borderWidth: 1,
      borderColor: palette.LineOnBG,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(6),
      backgroundColor: palette.GrayWhite,
    },
    chosen: { borderColor: palette.PrimaryColor },
    text: { ...typeScale.smallButton, color: palette.PrimaryColor },
  }),
);
