import { type ReactNode, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AccessibilityInfo, Animated, Platform, type PointerEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { usePalette } from '../colorThemes';
import { fontPx, heightPx, widthPx } from '../sizing';
import { useKeyboard } from '../useKeyboardShown';
import { useClearance, useFloating } from './keptClear';
import { useSpoken } from './LiveRegion';
import { Mask } from './Mask';
import { AboveWindows, ModalWindow, useNewWindow, WindowContext } from './ModalWindow';
import { Picture } from './Picture';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { useEntrance } from './useEntrance';

export type ToastBarProps = {
  message: string;
  /** Drawn in place of the close picture. */
  actionText?: string;
  /** Caption of one more action, such as "Retry". */
  extraFunction?: string;
  /** Points up from the bar, at what the message speaks of. */
  arrow?: boolean;
  bgColor?: string;
  width?: number;
  onDismiss: () => void;
  onExtraFunction?: () => void;
};

export type ToastMessageProps = ToastBarProps & {
  visible: boolean;
  /** Milliseconds until the bar asks to be hidden. */
  hideTime?: number;
  top?: number;
  /** Makes room for the message below what scrolls, where controls fill the page and no place is free. */
  hasOwnPlace?: boolean;
  /** Takes all touches until the message is gone. */
  useModalToast?: boolean;
  /** Of a message with a place of its own, or of a modal one. */
  marginBottom?: number;
};

/** A message about the outcome of what the customer did. The screen hides it in `onDismiss`. */
export function ToastMessage({
  visible,
  hideTime,
  top,
  hasOwnPlace,
  useModalToast,
  marginBottom,
  ...bar
}: ToastMessageProps) {
  const { bottom } = useSafeAreaInsets();
  if (!visible) return null;
  const time = { message: bar.message, hideTime: hideTime || 10000, onTimeOver: bar.onDismiss };
  const tabBarHeight = Platform.OS === 'android' ? heightPx(55) + bottom : heightPx(80);
  return useModalToast === true ? (
    <ModalToast {...time} marginBottom={marginBottom ?? tabBarHeight}>
      <ToastBar {...bar} extraWidth={widthPx(50)} />
    </ModalToast>
  ) : (
    <PlainToast {...time} top={top} ownPlace={hasOwnPlace ? { marginBottom: marginBottom ?? heightPx(8) } : undefined}>
      <ToastBar {...bar} />
    </PlainToast>
  );
}

type ToastTime = { message: string; hideTime: number; onTimeOver: () => void; children: ReactNode };

/** Shows a bar at the bottom of its parent, or above the sheet or loader that covers that place. */
export function PlainToast({ top, ownPlace, children, ...time }: ToastTime & Omit<ToastPlace, 'window'>) {
  const window = useContext(WindowContext);
  const pointed = useShowing(time);
  return (
    <AboveWindows>
      <Appearing {...{ top, ownPlace, window }}>
        <View {...pointed}>{children}</View>
      </Appearing>
    </AboveWindows>
  );
}

type ToastPlace = {
  top?: number;
  /** In the column of its page. */
  ownPlace?: { marginBottom: number };
  /** Where that page lies: above another window there is no such column. */
  window: number;
};

/** Starts anew where the toast moves to when a window opens or closes: a move ends an animation under way. */
function Appearing({ top, ownPlace, window, children }: ToastPlace & { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const view = useRef<View>(null);
  const covered = Math.max(bottom, useKeyboard());
  const clearance = useClearance(view);
  const onLayout = useFloating();
  const isInColumn = useContext(WindowContext) === window && ownPlace !== undefined;
  const floating = [styles.place, top ? { top } : { bottom: heightPx(20) + covered + clearance }];
  return (
    <Animated.View
      ref={view}
      onLayout={isInColumn || top ? undefined : onLayout}
      style={[isInColumn ? [styles.ownPlace, ownPlace] : floating, { opacity: useEntrance() }]}
    >
      {children}
    </Animated.View>
  );
}

function ModalToast({ marginBottom, children, ...time }: ToastTime & { marginBottom: number }) {
  useShowing(time);
  const translateY = useEntrance().interpolate({ inputRange: [0, 1], outputRange: [heightPx(200), 0] });
  return (
    <ModalWindow label={time.message} onBack={time.onTimeOver}>
      <Mask isClear onPress={time.onTimeOver} />
      <Animated.View style={[styles.place, { bottom: marginBottom + heightPx(20), transform: [{ translateY }] }]}>
        {children}
      </Animated.View>
    </ModalWindow>
  );
}

/** Speaks the message and counts its time, which ends when a sheet opens: the message speaks of what came before. */
function useShowing({ message, hideTime, onTimeOver }: Omit<ToastTime, 'children'>) {
  const endShowing = useEffectEvent(() => onTimeOver());
  useNewWindow(onTimeOver);
  useSpoken(message);

  const [isHeld, setIsHeld] = useState(false);
  useEffect(() => {
    if (isHeld) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const start = (time: number) => {
      timer = setTimeout(() => endShowing(), time);
    };
    // Android keeps messages longer for whoever has asked for that.
    const { getRecommendedTimeoutMillis: ask } = AccessibilityInfo;
    let isGone = false;
    if (Platform.OS === 'android')
      ask(hideTime).then(
        (time) => isGone || start(time),
        () => isGone || start(hideTime),
      );
    else start(hideTime);
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, [hideTime, isHeld]);

  // Who points at it is still reading. A finger points at nothing for longer than it presses.
  const point = (isThere: boolean) => (event: PointerEvent) =>
    event.nativeEvent.pointerType === 'mouse' && setIsHeld(isThere);
  return { onPointerEnter: point(true), onPointerLeave: point(false) };
}

/** The coloured bar that all messages share. */
export function ToastBar({
  message,
  actionText,
  extraFunction,
  arrow,
  bgColor,
  width = widthPx(343),
  onDismiss,
  onExtraFunction,
  extraWidth = widthPx(70),
  minHeight,
}: ToastBarProps & { extraWidth?: number; minHeight?: number }) {
  const palette = usePalette();
  const ground = bgColor || palette.Red200;
  // White is too faint on the bright greens and the sky blue.
  const isBright = [palette.Green900, palette.Green800, palette.Green, palette.Blue700].includes(ground);
  const ink = { color: isBright ? palette.PrimaryDarkColor : palette.GrayWhite };

  return (
    <View role="alert" style={[styles.bar, { width, minHeight, backgroundColor: ground }]}>
      <View style={[styles.row, { width: width - widthPx(20) }]}>
        {arrow && (
          <Picture source={imageConstants.PointerUp} width={widthPx(16)} height={heightPx(10)} style={styles.arrow} />
        )}
        <Text style={[styles.message, (!!extraFunction || !!actionText) && styles.besideAction, ink]}>{message}</Text>
        {!!extraFunction && (
          <Touchable role="button" onPress={onExtraFunction} style={[styles.extraAction, { maxWidth: extraWidth }]}>
            <Text style={[styles.actionText, ink]}>{extraFunction}</Text>
          </Touchable>
        )}
        <Touchable
          role="button"
          aria-label={actionText && actionText.trim().length > 1 ? actionText : appConstants.Close}
          onPress={onDismiss}
          style={[styles.close, !!actionText && styles.worded]}
        >
          {actionText ? (
            <Text style={[styles.actionText, ink]}>{actionText}</Text>
          ) : (
            <Picture
              source={isBright ? imageConstants.Close : imageConstants.CloseWhite24}
              width={widthPx(24)}
              height={widthPx(24)}
            />
          )}
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, zIndex: 10, alignItems: 'center', pointerEvents: 'box-none' },
  ownPlace: { marginTop: heightPx(8), alignItems: 'center' },
  bar: {
    paddingVertical: heightPx(14),
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0px 2px 10px rgba(0,50,104,0.2)',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: widthPx(12) },
  arrow: { position: 'absolute', top: heightPx(-23), left: heightPx(300) },
  message: {
    flexShrink: 1,
    minWidth: widthPx(240),
    maxWidth: widthPx(250),
    fontFamily: 'Roboto-Medium',
    fontSize: fontPx(14),
    lineHeight: heightPx(20),
  },
  besideAction: { flex: 1, minWidth: 0 },
  // The touch areas reach beyond what is seen.
  extraAction: { minHeight: 44, marginVertical: -12, justifyContent: 'center' },
  close: { minWidth: 44, minHeight: 44, margin: -10, alignItems: 'center', justifyContent: 'center' },
  worded: { marginHorizontal: 0 },
  actionText: { fontFamily: 'Roboto-Medium', fontSize: fontPx(14), lineHeight: heightPx(16), textAlign: 'center' },
});
