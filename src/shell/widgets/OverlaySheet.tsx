import { type ReactNode, useState } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../colorThemes';
import { useFieldInSight } from '../forms/bringIntoView';
import { fontPx, heightPx, widthPx } from '../sizing';
import { Mask } from './Mask';
import { ModalWindow } from './ModalWindow';
import { Picture } from './Picture';
import { guarded } from './press';
import { SlidesOut } from './SlidesOut';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { nativeDriver, useEntrance } from './useEntrance';
import { dragArea, useVerticalDrag } from './useDrag';

export type OverlaySheetProps = {
  modalVisible?: boolean;
  closeModal?: () => void;
  /** What the cross does before it closes the sheet, such as forgetting what was typed. */
  onCross?: () => void;
  heading?: string;
  /** Without the row of heading and close button: the content brings its own way out. */
  isBare?: boolean;
  /** Draws an arrow before the heading. */
  onBack?: () => void;
  height?: number;
  /** "auto": as high as its content. */
  enableAutoHeight?: string;
  /** Only its cross and what it holds close it: no touch beside it, no pull and no Back. */
  isFirm?: boolean;
  /** A touch beside it leaves it open. */
  isMaskIdle?: boolean;
  /** "cashBack": no line under the heading. */
  type?: 'cashBack';
  rootStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  headingStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
};

/** A sheet that rises over the whole app. The screen opens it, and closes it in `closeModal`. */
export function OverlaySheet({ modalVisible = false, closeModal, ...sheet }: OverlaySheetProps) {
  // Gone even if the screen fails to follow: its window would block the whole app.
  const [isClosed, setIsClosed] = useState(false);
  if (isClosed && !modalVisible) setIsClosed(false);
  const close = guarded(() => {
    setIsClosed(true);
    closeModal?.();
  });
  return <SlidesOut>{modalVisible && !isClosed && <OpenSheet {...sheet} close={close} />}</SlidesOut>;
}

type OpenSheetProps = Omit<OverlaySheetProps, 'modalVisible' | 'closeModal'> & { close: () => void };

function OpenSheet({
  close,
  onCross,
  heading = ' ',
  isBare,
  onBack,
  height = heightPx(670),
  enableAutoHeight,
  isFirm = false,
  isMaskIdle,
  type,
  rootStyle,
  containerStyle,
  headingStyle,
  children,
}: OpenSheetProps) {
  const styles = sheetStyles(usePalette());
  const entrance = useEntrance();
  const { top } = useSafeAreaInsets();
  useFieldInSight();
  const leave = isFirm ? undefined : close;
  const cross = () => {
    onCross?.();
    close();
  };
  const { pulled, handlers } = usePullDown(height, leave);
  const left = pulled.interpolate({ inputRange: [0, height], outputRange: [1, 0], extrapolate: 'clamp' });
  const rise = entrance.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  return (
    <ModalWindow label={heading.trim() || appConstants.MoreDetails} onBack={leave}>
      <Mask onPress={isMaskIdle ? undefined : leave} style={{ opacity: Animated.multiply(entrance, left) }} />
      {/* On Android too: since apps draw up to the screen's edges, the keyboard no longer makes a window smaller. */}
      <KeyboardAvoidingView behavior="padding" style={[styles.place, { paddingTop: top }]}>
        <Animated.View
          style={[
            styles.panel,
            enableAutoHeight !== 'auto' && { height },
            { transform: [{ translateY: Animated.add(rise, pulled) }] },
          ]}
        >
          <View {...handlers} style={styles.pullArea}>
            <Pressable accessible={false} tabIndex={-1} onPress={leave} style={styles.handleArea}>
              <View style={[styles.handle, isFirm && styles.noHandle]} />
            </Pressable>
          </View>
          <SafeAreaView edges={['bottom']} style={[styles.root, rootStyle]}>
            {!isBare && (
              <View {...handlers} style={[styles.headingRow, type === 'cashBack' ? styles.bareRow : containerStyle]}>
                {onBack && (
                  <Touchable role="button" aria-label={appConstants.Back} onPress={onBack} style={styles.close}>
                    <Picture source={imageConstants.Chevron} width={widthPx(24)} height={widthPx(24)} />
                  </Touchable>
                )}
                <Text role="heading" isTitle style={[styles.heading, headingStyle]}>
                  {heading}
                </Text>
                <Touchable role="button" aria-label={appConstants.Close} onPress={cross} style={styles.close}>
                  <Picture source={imageConstants.Close} width={widthPx(24)} height={widthPx(24)} />
                </Touchable>
              </View>
            )}
            {children}
          </SafeAreaView>
        </Animated.View>
      </KeyboardAvoidingView>
    </ModalWindow>
  );
}

/** Moves a sheet down with the finger; from a quarter of its way on, or with a flick, it closes. */
function usePullDown(height: number, close?: () => void) {
  const [pulled] = useState(() => new Animated.Value(0));
  const handlers = useVerticalDrag({
    onMove: (distance) => close && pulled.setValue(Math.max(distance, 0)),
    onEnd: (distance, speed) => {
      if (close && (distance > height / 4 || speed > 0.5)) close();
      else Animated.timing(pulled, { toValue: 0, duration: 200, useNativeDriver: nativeDriver }).start();
    },
  });
  return { pulled, handlers };
}

const sheetStyles = themed((palette) =>
  StyleSheet.create({
    place: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
    panel: {
      width: '100%',
      flexShrink: 1, // above the keyboard there is less room
      borderTopLeftRadius: widthPx(16),
      borderTopRightRadius: widthPx(16),
      backgroundColor: palette.GrayWhite,
    },
    pullArea: { ...dragArea, zIndex: 1, alignItems: 'center' },
    // The touch area reaches beyond the bar, and over the content's edge.
    handleArea: { paddingVertical: heightPx(16), paddingHorizontal: widthPx(16), marginBottom: heightPx(-16) },
    handle: { width: widthPx(72), height: heightPx(5), borderRadius: 100, backgroundColor: palette.Gray80 },
    noHandle: { backgroundColor: 'transparent' },
    root: { flexShrink: 1, width: '100%', paddingHorizontal: widthPx(16), backgroundColor: palette.GrayWhite },
    headingRow: {
      ...dragArea,
      width: widthPx(343),
      marginTop: heightPx(24),
      paddingBottom: heightPx(16),
      borderBottomWidth: 1,
      borderBottomColor: palette.Line,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(12),
      alignSelf: 'center',
    },
    bareRow: { marginTop: heightPx(16), paddingBottom: 0, borderBottomWidth: 0 },
    heading: {
      flex: 1,
      minWidth: widthPx(10),
      fontFamily: 'ITCAvantGardeStd-Demi',
      fontSize: fontPx(18),
      lineHeight: heightPx(24),
      color: palette.PrimaryDarkColor,
    },
    // The touch area reaches beyond the picture.
    close: { padding: 10, margin: -10 },
  }),
);
