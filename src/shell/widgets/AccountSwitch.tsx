import { type ColorValue, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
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
        style={[styles.side, active && { backgroundColor: activeColor }]}
      >
        <Text numberOfLines={1} style={[styles.label, { color: active ? activeTextColor : inActiveTextColor }]}>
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

const styles = StyleSheet.create({
  pill: {
    width: widthPx(343),
    height: heightPx(46),
    borderRadius: heightPx(66),
    padding: widthPx(6),
    flexDirection: 'row',
  },
  side: { flex: 1, borderRadius: heightPx(60), alignItems: 'center', justifyContent: 'center' },
  label: { fontFamily: 'Roboto-Medium', fontSize: fontPx(16) },
});
