import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { imageConstants, type PictureSource } from '../../core/imageConstants';
import { widthPx } from '../sizing';
import { Picture } from './Picture';
import { guarded, pressedBySpace } from './press';
import { WebTouchArea } from './Touchable';
import { useFollowed } from './useFollowed';

type CheckBoxProps = {
  'aria-label': string;
  checked?: boolean;
  handleCheckList?: () => void;
  disabled?: boolean;
  /** The tick. */
  source?: PictureSource;
  /** How far the touch area reaches beyond the box. */
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
};

/** A tick box. A tap shows at once; the parent's `checked` counts again as soon as it changes. */
export function CheckBox({
  checked = false,
  handleCheckList,
  disabled,
  source = imageConstants.MasterCheckbox,
  hitSlop = 14,
  style,
  ...name
}: CheckBoxProps) {
  const [ticked, setTicked] = useFollowed(checked);
  const press = guarded(() => {
    if (disabled) return;
    setTicked(!ticked);
    handleCheckList?.();
  });

  return (
    <Pressable
      {...name}
      role="checkbox"
      aria-checked={ticked}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={press}
      {...pressedBySpace(press)}
      style={[styles.box, style]}
    >
      <WebTouchArea hitSlop={hitSlop} />
      {ticked && <Picture source={source} width={12} height={12} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    width: widthPx(16),
    height: widthPx(16),
    marginHorizontal: widthPx(13),
    borderWidth: 1.5,
    borderColor: '#99ADC3',
    borderRadius: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
