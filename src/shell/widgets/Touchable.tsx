import { type Ref, useRef } from 'react';
import {
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useToldDisabled } from './press';

type TouchableProps = Omit<PressableProps, 'style' | 'children'> & {
  children?: React.ReactNode;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
};

/**
 * What fades while it is pressed: links, and buttons without a look of their own for that. Give it a role and a name.
 * `aria-disabled` only says that it leads nowhere for now; `disabled` takes the press away too.
 */
export function Touchable({ style, children, ref, ...props }: TouchableProps) {
  const own = useRef<View>(null);
  useToldDisabled(ref ?? own, !!props['aria-disabled']);
  return (
    <Pressable {...props} ref={ref ?? own} style={({ pressed }) => [style, pressed && styles.pressed]}>
      <WebTouchArea hitSlop={props.hitSlop} />
      {children}
    </Pressable>
  );
}

/** Makes a control's touch area as large as `hitSlop` says in browsers, which know no such thing. */
export function WebTouchArea({ hitSlop }: Pick<PressableProps, 'hitSlop'>) {
  if (Platform.OS !== 'web' || !hitSlop) return null;
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof hitSlop === 'number' ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop } : hitSlop;
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
