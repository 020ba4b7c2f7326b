import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type ColorValue, StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../colorThemes';
import { fontPx, heightPx, widthPx } from '../sizing';
import { Text } from './Text';
import { nativeDriver } from './useEntrance';

type FloatingLabelProps = {
  /** On the outline, where it is smaller; else in the middle of the field. */
  isFloating: boolean;
  fieldHeight: number;
  /** How far from the field's right edge a long label is cut. */
  end: number;
  color: ColorValue;
  /** Of the star that marks a required field; none without one. */
  starColor?: ColorValue;
  /** Stands behind the star. */
  extra?: ReactNode;
  children: string;
};

/** The label of a field. The input itself carries the name for screen readers. */
export function FloatingLabel({ isFloating, fieldHeight, end, color, starColor, extra, children }: FloatingLabelProps) {
  const styles = labelStyles(usePalette());
  const [way] = useState(() => new Animated.Value(isFloating ? 1 : 0));

  useEffect(() => {
    const movement = Animated.timing(way, {
      toValue: isFloating ? 1 : 0,
      duration: 120,
      useNativeDriver: nativeDriver,
    });
    movement.start();
    return () => movement.stop();
  }, [isFloating, way]);

  const transform = [
    { translateY: way.interpolate({ inputRange: [0, 1], outputRange: [0, -fieldHeight / 2] }) },
    { scale: way.interpolate({ inputRange: [0, 1], outputRange: [1, 0.8] }) },
  ];
  return (
    <View aria-hidden style={[styles.place, { top: (fieldHeight - labelHeight) / 2 - 1, right: end }]}>
      <Animated.View style={[styles.moved, { transform }]}>
        <Text numberOfLines={1} style={[styles.label, isFloating && styles.floating, { color }]}>
          {children}
          {!!starColor && <Text style={{ color: starColor }}> *</Text>}
          {extra}
        </Text>
      </Animated.View>
    </View>
  );
}

const labelHeight = heightPx(20);

const labelStyles = themed((palette) =>
  StyleSheet.create({
    place: { position: 'absolute', left: widthPx(11), flexDirection: 'row', pointerEvents: 'none' },
    moved: { flexShrink: 1, transformOrigin: 'left center' },
    label: {
      height: labelHeight,
      lineHeight: labelHeight,
      paddingHorizontal: widthPx(5),
      fontFamily: 'Roboto-Regular',
      fontSize: fontPx(15),
    },
    floating: { fontFamily: 'Roboto-Medium', backgroundColor: palette.GrayWhite },
  }),
);
