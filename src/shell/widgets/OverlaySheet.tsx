import { type ReactNode, useState } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../colorThemes';
import { fontPx, heightPx, widthPx } from '../sizing';
import { ModalWindow } from './ModalWindow';
import { Picture } from './Picture';
import { guarded } from './press';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { nativeDriver, useEntrance } from './useEntrance';
import { dragArea, useVerticalDrag } from './useVerticalDrag';

export type OverlaySheetProps = {
  modalVisible?: boolean;
  closeModal?: () => void;
  heading?: string;
  height?: number;
  /** "auto": as high as its content. */
  enableAutoHeight?: string;
  /** "cashBack": no line under the heading. */
  type?: string;
  rootStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  headingStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
};

/** A sheet that rises over the whole app. The screen opens it, and closes it in `closeModal`. */
export function OverlaySheet({ modalVisible, ...sheet }: OverlaySheetProps) {
  return modalVisible ? <OpenSheet {...sheet} /> : null;
}

function OpenSheet({
  closeModal,
  heading = ' ',
  height = heightPx(670),
  enableAutoHeight,
  type,
  rootStyle,
  containerStyle,
  headingStyle,
  children,
}: Omit<OverlaySheetProps, 'modalVisible'>) {
  const styles = sheetStyles(usePalette());
  const entrance = useEntrance();
  // Gone even if the screen fails to follow: out of sight, the sheet's window would block the whole app.
  const [isClosed, setIsClosed] = useState(false);
  const reportClosed = guarded(() => {
    setIsClosed(true);
    closeModal?.();
  });
  const { pulled, close, handlers } = usePullDown(height, reportClosed);
  const left = pulled.interpolate({ inputRange: [0, height], outputRange: [1, 0], extrapolate: 'clamp' });
  const rise = entrance.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  if (isClosed) return null;
  return (
    <ModalWindow label={heading.trim() || appConstants.MoreDetails} onBack={close}>
      <Animated.View
        onStartShouldSetResponder={() => true}
        onResponderRelease={close}
        style={[StyleSheet.absoluteFill, styles.mask, { opacity: Animated.multiply(entrance, left) }]}
      />
      {/* On Android too: since apps draw up to the screen's edges, the keyboard no longer makes a window smaller. */}
      <KeyboardAvoidingView behavior="padding" style={styles.place}>
        <Animated.View
          style={[
            styles.panel,
            enableAutoHeight !== 'auto' && { height },
            { transform: [{ translateY: Animated.add(rise, pulled) }] },
          ]}
        >
          <View {...handlers} style={styles.pullArea}>
            <View onStartShouldSetResponder={() => true} onResponderRelease={close} style={styles.handleArea}>
              <View style={styles.handle} />
            </View>
          </View>
          <SafeAreaView edges={['bottom']} style={[styles.root, rootStyle]}>
            <View {...handlers} style={[styles.headingRow, type === 'cashBack' ? styles.bareRow : containerStyle]}>
              <Text role="heading" style={[styles.heading, headingStyle]}>
                {heading}
              </Text>
              <Touchable role="button" aria-label={appConstants.Close} onPress={reportClosed} style={styles.close}>
                <Picture source={imageConstants.Close} width={widthPx(24)} height={widthPx(24)} />
              </Touchable>
            </View>
            {children}
          </SafeAreaView>
        </Animated.View>
      </KeyboardAvoidingView>
    </ModalWindow>
  );
}

/** Moves a sheet down with the finger, and out of sight before `onClosed` runs. */
function usePullDown(height: number, onClosed: () => void) {
  const [pulled] = useState(() => new Animated.Value(0));

  const moveTo = (toValue: number, onEnd?: () => void) =>
    Animated.timing(pulled, { toValue, duration: 200, useNativeDriver: nativeDriver }).start(
      ({ finished }) => finished && onEnd?.(),
    );
  const close = () => moveTo(height, onClosed);

  const handlers = useVerticalDrag({
    onMove: (distance) => pulled.setValue(Math.max(distance, 0)),
    onEnd: (distance, speed) => (distance > height / 4 || speed > 0.5 ? close() : moveTo(0)),
  });
  return { pulled, close, handlers };
}

const sheetStyles = themed((palette) =>
  StyleSheet.create({
    mask: { backgroundColor: 'rgba(0,0,0,0.5)' },
    place: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
    panel: {
      width: '100%',
      maxHeight: '100%',
      borderTopLeftRadius: widthPx(16),
      borderTopRightRadius: widthPx(16),
      backgroundColor: palette.GrayWhite,
    },
    pullArea: { ...dragArea, zIndex: 1, alignItems: 'center' },
    // The touch area reaches beyond the bar, and over the content's edge.
    handleArea: { paddingVertical: heightPx(16), paddingHorizontal: widthPx(16), marginBottom: heightPx(-16) },
    handle: { width: widthPx(72), height: heightPx(5), borderRadius: 100, backgroundColor: palette.Gray80 },
    root: { flexShrink: 1, width: '100%', paddingHorizontal: widthPx(16), backgroundColor: palette.GrayWhite },
    headingRow: {
      ...dragArea,
      width: widthPx(343),
      marginTop: heightPx(24),
      paddingBottom: heightPx(16),
      borderBottomWidth: 1,
      borderBottomColor: '#E6EBF0',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      alignSelf: 'center',
    },
    bareRow: { marginTop: heightPx(16), paddingBottom: 0, borderBottomWidth: 0 },
    heading: {
      flexShrink: 1,
      minWidth: widthPx(10),
      fontFamily: 'ITCAvantGardeStd-Demi',
      fontSize: fontPx(18),
      lineHeight: heightPx(18),
      color: palette.PrimaryDarkColor,
    },
    // The touch area reaches beyond the picture.
    close: { padding: 10, margin: -10 },
  }),
);
