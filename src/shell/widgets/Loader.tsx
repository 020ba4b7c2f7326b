import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { ActivityIndicator, Animated, Platform, StyleSheet, type TextStyle, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { themed, usePalette } from '../colorThemes';
import { fontPx, heightPx, widthPx } from '../sizing';
import { LiveRegion } from './LiveRegion';
import { ModalWindow } from './ModalWindow';
import { Text } from './Text';
import { gently } from './useEntrance';

type LoaderProps = {
  showLoader: boolean;
  /** What is waited for, where that may take long. */
  text?: string;
};

/**
 * Covers the whole app while a screen waits for the back end. Only the screen can take it away. It holds touches from the
 * start, and comes into sight after a moment, softly: most answers are there before that.
 */
export function Loader({ showLoader, text }: LoaderProps) {
  // A loader that is there from the start is one second ahead of one that is shown later.
  const [firstSecond, setFirstSecond] = useState(1);
  if (!showLoader && firstSecond !== 0) setFirstSecond(0);
  const isOfPage = !!useContext(NavigationContext);
  if (!showLoader) return null;
  return isOfPage ? <WaitingPage {...{ firstSecond, text }} /> : <Waiting {...{ firstSecond, text }} />;
}

type WaitingProps = { firstSecond: number; text?: string };

/** What waits beneath another page doesn't cover that. */
const WaitingPage = (props: WaitingProps) => (useIsFocused() ? <Waiting {...props} /> : null);

function Waiting({ firstSecond, text }: WaitingProps) {
  const palette = usePalette();
  const styles = loaderStyles(palette);
  const [second, setSecond] = useState(firstSecond);
  const shown = text ?? caption(second);
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const clock = setInterval(() => setSecond((before) => before + 1), 1000);
    const move = Animated.timing(opacity, { toValue: 1, delay: 250, ...gently() });
    move.start();
    return () => {
      clearInterval(clock);
      move.stop();
    };
  }, [opacity]);

  return (
    <ModalWindow label={appConstants.Loading}>
      <Animated.View style={[styles.ground, { opacity }]}>
        <View accessible role="progressbar" aria-label={appConstants.Loading} aria-busy style={styles.box}>
          <ActivityIndicator size="large" color={palette.PrimaryColor} />
          <LiveRegion text={shown}>
            <Text style={styles.caption}>{shown}</Text>
          </LiveRegion>
        </View>
      </Animated.View>
    </ModalWindow>
  );
}

function caption(second: number) {
  if (second <= 3) return '';
  return second > 10 && second <= 15 ? appConstants.GettingContent : appConstants.Loading;
}

/** Keeps the caption readable above a page's own text. */
const halo: TextStyle =
  Platform.OS === 'web'
    ? ({ textShadow: Array(6).fill('0 0 4px #ffffff').join() } as object)
    : { textShadowColor: '#ffffff', textShadowRadius: 8 };

const loaderStyles = themed((palette) =>
  StyleSheet.create({
    ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(255,255,255,0.6)' },
    box: { height: heightPx(130), borderRadius: 10, padding: widthPx(15), alignItems: 'center' },
    caption: {
      marginTop: heightPx(14),
      fontFamily: 'ITCAvantGardeStd-Demi',
      fontSize: fontPx(14),
      lineHeight: heightPx(28),
      color: palette.Gray800,
      ...halo,
    },
  }),
);
