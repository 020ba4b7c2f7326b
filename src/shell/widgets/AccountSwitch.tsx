import {
  type ColorValue,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { fontPx, heightPx, widthPx } from '../sizing';
import { guarded, pressedBySpace } from './press';
import { Text } from './Text';
import { useFollowed } from './useFollowed';

type AccountSwitchProps = {
  /** What the choice is about, for screen readers. */
  'aria-label'?: string;
  leftText: string;
  rightText: string;
  /** Called with the label of the side tapped, the active side included. */
  emitActiveSwitch?: (label: string) => void;
  /** True selects the right side; counts whenever it changes. */
  switchManually?: boolean;
  trackColor?: ColorValue;
  activeColor?: ColorValue;
  activeTextColor?: ColorValue;
  inActiveTextColor?: ColorValue;
  switchContainer?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /** Of the active side, beside `labelStyle`. */
  activeLabelStyle?: StyleProp<TextStyle>;
};

/** A toggle between two labelled sides. */
export function AccountSwitch({
  leftText,
  rightText,
  emitActiveSwitch,
  switchManually = false,
  trackColor = '#f2f6fb',
  activeColor = '#005BAA',
  activeTextColor = '#ffffff',
  inActiveTextColor = '#4E4E4E',
  switchContainer,
  labelStyle,
  activeLabelStyle,
  ...name
}: AccountSwitchProps) {
  const [rightActive, setRightActive] = useFollowed(switchManually);

  const side = (label: string, isRight: boolean) => {
    const active = rightActive === isRight;
    const press = guarded(() => {
      emitActiveSwitch?.(label);
      setRightActive(isRight);
    });
    return (
      <Pressable
        role="radio"
        aria-label={label}
        aria-checked={active}
        onPress={press}
        {...pressedBySpace(press)}
        hitSlop={edge}
        style={[styles.side, active && { backgroundColor: activeColor }]}
      >
        {Platform.OS === 'web' && <View style={styles.touchArea} />}
        <Text
          numberOfLines={1}
          style={[
            styles.label,
            labelStyle,
            active && activeLabelStyle,
            { color: active ? activeTextColor : inActiveTextColor },
          ]}
        >
          {label}
        </Text>
      </Pressable>
    );
  };

  return (
    <View {...name} role="radiogroup" style={[styles.pill, { backgroundColor: trackColor }, switchContainer]}>
      {side(leftText, false)}
      {side(rightText, true)}
    </View>
  );
}

/** Around the sides, which can be touched as far as the pill reaches. */
const edge = widthPx(6);

const styles = StyleSheet.create({
  pill: {
    width: widthPx(343),
    height: heightPx(46),
    borderRadius: heightPx(66),
    padding: edge,
    flexDirection: 'row',
  },
  side: { flex: 1, borderRadius: heightPx(60), alignItems: 'center', justifyContent: 'center' },
  touchArea: { position: 'absolute', top: -edge, bottom: -edge, left: 0, right: 0 },
  label: { fontFamily: 'Roboto-Medium', fontSize: fontPx(16) },
});
