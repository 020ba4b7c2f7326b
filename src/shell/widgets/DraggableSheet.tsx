import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  Dimensions,
  type LayoutChangeEvent,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';
import { appConstants } from '../../core/appConstants';
import { useBackToClose } from '../../platform/backKey';
import { themed, usePalette } from '../colorThemes';
import { fontPx, heightPx, widthPx } from '../sizing';
import { useKeptClear } from './keptClear';
import { Mask } from './Mask';
import { Text } from './Text';
import { WebTouchArea } from './Touchable';
import { gently, useEntrance } from './useEntrance';
import { dragArea, useVerticalDrag } from './useDrag';

type SnapPoint = number | string;

export type DraggableSheetProps = {
  /** Where the sheet rests, low and high: points, or a percentage of the place it lies in. Read once. */
  snapPoints?: [SnapPoint, SnapPoint];
  /** Chooses the header. */
  type?: 'landing' | 'perkline' | 'shopping';
  /** The number beside the heading of the "landing" header. */
  actionNumber?: number;
  /** In place of a header: says what the sheet holds while it lies low. */
  heading?: string;
  /** Called when the sheet sets off. */
  onMove?: (isUp: boolean) => void;
  children?: ReactNode;
};

/** A sheet that always lies on its screen. It can be drawn up over it and down again, but not closed. */
export function DraggableSheet({
  snapPoints = ['35%', '90%'],
  type,
  actionNumber,
  heading,
  onMove,
  children,
}: DraggableSheetProps) {
  const styles = sheetStyles(usePalette());
  const content = useRef<ScrollView>(null);
  const scrolled = useRef(0);
  const { place, high, hidden, rise, isUp, moveUp, drag } = useSnapping(
    snapPoints,
    () => content.current?.scrollTo({ y: 0, animated: false }),
    onMove,
  );
  /** A header that is only a bar is too low to be hit. */
  const reach = type === 'perkline' ? { top: heightPx(24) } : undefined;
  const isWhole = isUp && snapPoints[1] === '100%';
  const dragHandlers = useVerticalDrag(drag);
  // Content that stands at its top has nowhere to scroll: it takes the sheet along.
  const pullHandlers = useVerticalDrag({ ...drag, canStart: (distance) => distance > 0 && scrolled.current <= 0 });

  // At rest only the heading shows, not a slice of what lies below it.
  const shown = rise.interpolate({ inputRange: [0, 0.2], outputRange: [0, 1] });

  useBackToClose(isUp, () => moveUp(false));

  const keys: { [key: string]: boolean } = { ArrowUp: true, ArrowDown: false, Escape: false };
  const byKeyboard = { onKeyDown: ({ key }: { key: string }) => key in keys && moveUp(keys[key]) } as ViewProps;
  const byContent = {
    // Whoever walks through the content with the keyboard must see where they are.
    onFocus: ({ target }: { target: Partial<Element> }) => target.matches?.(':focus-visible') && moveUp(true),
    onWheel: ({ deltaY }: { deltaY: number }) => deltaY > 0 && !isUp && moveUp(true),
  } as object;

  // The same holds for what the raised sheet covers.
  const follow = useEffectEvent((control: Element) => {
    const sheet = place.ref.current as Element | null; // none once its screen has gone
    if (!sheet?.contains(control) && sheet?.parentElement?.contains(control)) moveUp(false);
  });
  useEffect(() => {
    if (!isUp || Platform.OS !== 'web') return;
    const onFocus = ({ target }: FocusEvent) => follow(target as Element);
    document.addEventListener('focusin', onFocus);
    return () => document.removeEventListener('focusin', onFocus);
  }, [isUp]);

  return (
    <View {...place} accessibilityViewIsModal={isUp} style={styles.place}>
      <Mask onPress={() => moveUp(false)} style={{ opacity: rise, pointerEvents: isUp ? 'auto' : 'none' }} />
      <Animated.View
        {...(!isUp && dragHandlers)}
        style={[
          styles.sheet,
          !isUp && dragArea,
          isWhole && styles.square,
          { height: high, transform: [{ translateY: hidden }] },
        ]}
      >
        <View {...(isUp && dragHandlers)} style={dragArea}>
          <Pressable
            {...byKeyboard}
            ref={useKeptClear()}
            role="button"
            aria-label={type === 'perkline' ? appConstants.MoreDetails : heading}
            aria-expanded={isUp}
            onPress={() => moveUp(!isUp)}
            hitSlop={reach}
            // Given here, it outweighs the page's own rule.
            style={[styles.header, { outlineOffset: -4 }]}
          >
            <WebTouchArea hitSlop={reach} />
            <View style={styles.handle} />
            {heading === undefined ? (
              <SheetHeader type={type} actionNumber={actionNumber} />
            ) : (
              !isUp && <Text style={[styles.heading, styles.lowHeading]}>{heading}</Text>
            )}
          </Pressable>
        </View>
        <Animated.View
          {...byContent}
          {...(isUp && pullHandlers)}
          style={[styles.content, type === 'landing' && { opacity: shown }]}
        >
          <ScrollView
            ref={content}
            scrollEnabled={isUp}
            bounces={false}
            onScroll={({ nativeEvent }) => {
              scrolled.current = nativeEvent.contentOffset.y;
            }}
            scrollEventThrottle={16}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.scrolled, type === 'perkline' && styles.belowGap]}
          >
            {children}
          </ScrollView>
        </Animated.View>
      </Animated.View>
    </View>
  );
}

function SheetHeader({ type, actionNumber }: Pick<DraggableSheetProps, 'type' | 'actionNumber'>) {
  const styles = sheetStyles(usePalette());
  if (type === 'perkline') return <View style={styles.gap} />;
  if (type === 'landing') {
    return (
      <View style={styles.landingRow}>
        <Text style={styles.heading}>{appConstants.RecommendedActions}</Text>
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{actionNumber}</Text>
        </View>
      </View>
    );
  }
  return (
    <>
      <Text style={[styles.heading, styles.orderHeading]}>{appConstants.YourOrderDetails}</Text>
      {type !== 'shopping' && <View style={styles.divider} />}
    </>
  );
}

/** Where the sheet lies between its two places of rest, and what moves it. */
function useSnapping(snapPoints: [SnapPoint, SnapPoint], onLow: () => void, onMove?: (isUp: boolean) => void) {
  const [points] = useState(snapPoints);
  const [space, setSpace] = useState(Dimensions.get('window').height);
  const [isUp, setIsUp] = useState(false);
  const [rise] = useState(() => new Animated.Value(0)); // 0 low, 1 high
  const ref = useRef<View>(null);

  const high = heightOf(points[1], space);
  const way = Math.max(high - heightOf(points[0], space), 1);

  // Measured before the first picture, so that the sheet doesn't jump into its place.
  useLayoutEffect(() => {
    const measured = ref.current?.getBoundingClientRect?.().height;
    if (measured) setSpace(measured);
  }, []);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setSpace(nativeEvent.layout.height);

  const moveUp = (up: boolean) => {
    setIsUp(up);
    onMove?.(up);
    Animated.timing(rise, { toValue: up ? 1 : 0, ...gently() }).start(({ finished }) => finished && !up && onLow());
  };

  const riseAfter = (distance: number) => Math.min(Math.max((isUp ? 1 : 0) - distance / way, 0), 1);
  const drag = {
    onMove: (distance: number) => rise.setValue(riseAfter(distance)),
    // A flick decides; a sheet let go at rest takes the nearer place.
    onEnd: (distance: number, speed: number) => moveUp(Math.abs(speed) > 0.4 ? speed < 0 : riseAfter(distance) > 0.5),
  };

  const below = useEntrance().interpolate({ inputRange: [0, 1], outputRange: [high - way, 0] });
  const hidden = Animated.add(below, rise.interpolate({ inputRange: [0, 1], outputRange: [way, 0] }));
  return { place: { ref, onLayout }, high, hidden, rise, isUp, moveUp, drag };
}

const heightOf = (point: SnapPoint, space: number) =>
  typeof point === 'string' ? (space * Number.parseFloat(point)) / 100 : point;

const sheetStyles = themed((palette) =>
  StyleSheet.create({
    place: {
      position: 'absolute',
      inset: 0,
      // A browser scrolls a merely hidden overflow to what takes the focus.
      overflow: (Platform.OS === 'web' ? 'clip' : 'hidden') as 'hidden',
      pointerEvents: 'box-none',
    },
    sheet: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
      backgroundColor: palette.GrayWhite,
      boxShadow: '0px 8px 12px rgba(0,0,0,0.5)',
    },
    square: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
    header: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
    handle: {
      width: widthPx(72),
      height: heightPx(5),
      marginTop: heightPx(8),
      borderRadius: 100,
      alignSelf: 'center',
      backgroundColor: '#E9E9E9',
    },
    landingRow: {
      width: widthPx(343),
      marginTop: heightPx(3),
      marginHorizontal: 16,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      alignSelf: 'center',
    },
    heading: {
      fontFamily: 'ITCAvantGardeStd-Demi',
      fontSize: fontPx(18),
      lineHeight: heightPx(24),
      color: palette.PrimaryDarkColor,
    },
    lowHeading: { marginTop: heightPx(12), textAlign: 'center' },
    orderHeading: {
      width: widthPx(343),
      marginTop: heightPx(20),
      marginBottom: heightPx(8),
      marginLeft: widthPx(16),
    },
    badge: {
      width: widthPx(32),
      height: widthPx(32),
      borderRadius: widthPx(16),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.PrimaryBG,
    },
    badgeText: {
      fontFamily: 'Roboto-Medium',
      fontSize: fontPx(18),
      lineHeight: heightPx(21),
      color: palette.PrimaryColor,
    },
    divider: {
      width: widthPx(343),
      marginTop: heightPx(8),
      borderBottomWidth: 1,
      borderBottomColor: palette.Line,
      alignSelf: 'center',
    },
    content: { flex: 1 },
    scrolled: { paddingTop: heightPx(16), alignItems: 'center' },
    // What scrolls ends a little below the handle.
    gap: { height: heightPx(8) },
    belowGap: { paddingTop: heightPx(8) },
  }),
);
