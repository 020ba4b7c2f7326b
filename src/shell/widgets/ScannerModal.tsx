import { lazy, Suspense, useState } from 'react';
import { Platform, StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { openAppSettings } from '../../platform/links';
import { TrackError } from '../../platform/trackError';
import { themed, usePalette } from '../colorThemes';
import { fontPx, heightPx, widthPx } from '../sizing';
import { Picture } from './Picture';
import { useIsLeaving } from './SlidesOut';
import { SlidingWindow } from './SlidingWindow';
import { Text } from './Text';
import { Touchable } from './Touchable';

export type ScannerModalProps = {
  canShow: boolean;
  closeDisplay: () => void;
  /** Receives every code read, until the screen closes the scanner. */
  setbarcodeInput: (code: string) => void;
  title?: string;
  /** The line above the camera's picture. */
  boxuppertext?: string;
};

// The camera and its barcode reader are large, and most customers never scan.
const BarcodeCamera = lazy(async () => ({ default: (await import('../../platform/barcodeCamera')).BarcodeCamera }));

/** Reads a barcode with the camera and hands its text to the screen. */
export function ScannerModal({ canShow, closeDisplay, setbarcodeInput, title = '', boxuppertext }: ScannerModalProps) {
  const handOn = (code: string) => {
    try {
      setbarcodeInput(code);
    } catch (error) {
      TrackError(error);
    }
  };
  return (
    <SlidingWindow isOpen={canShow} label={title || appConstants.CenterBarcode}>
      <Cam title={title} boxuppertext={boxuppertext} closeModal={closeDisplay} onCodeRead={handOn} />
    </SlidingWindow>
  );
}

type CamProps = { title: string; boxuppertext?: string; closeModal: () => void; onCodeRead: (code: string) => void };

function Cam({ title, boxuppertext, closeModal, onCodeRead }: CamProps) {
  const styles = camStyles(usePalette());
  const [isTorchOn, setIsTorchOn] = useState(false);
  const isClosed = useIsLeaving(); // the camera goes off at once

  const refusal = (
    <Touchable role="button" onPress={openAppSettings} style={styles.refusal}>
      <Text style={styles.caption}>{appConstants.CameraNeeded}</Text>
    </Touchable>
  );

  return (
    <View style={styles.window}>
      <StatusBar barStyle="light-content" />
      <SafeAreaView style={styles.content}>
        <View style={styles.topRow}>
          <View style={styles.balance} />
          <Text role="heading" isTitle style={styles.title}>
            {title}
          </Text>
          <Touchable role="button" aria-label={appConstants.Close} onPress={closeModal} style={styles.close}>
            <Picture source={imageConstants.CloseWhite} width={widthPx(24)} height={widthPx(24)} />
          </Touchable>
        </View>
        <View style={styles.above}>
          <Text style={styles.upperText}>{boxuppertext}</Text>
        </View>
        <View style={styles.box}>
          <Suspense>
            {!isClosed && <BarcodeCamera isTorchOn={isTorchOn} onCodeRead={onCodeRead} refusal={refusal} />}
          </Suspense>
        </View>
        <View style={styles.below}>
          <Text style={styles.caption}>{appConstants.CenterBarcode}</Text>
        </View>
        <View style={styles.bottomRow}>
          <Touchable role="button" onPress={closeModal} style={styles.manually}>
            <Text style={styles.manuallyText}>{appConstants.EnterManually}</Text>
          </Touchable>
          <Touchable
            role="switch"
            aria-label={appConstants.Torch}
            aria-checked={isTorchOn}
            onPress={() => setIsTorchOn(!isTorchOn)}
            style={styles.torch}
          >
            <Picture
              source={isTorchOn ? imageConstants.Flashlight : imageConstants.FlashlightOutline}
              width={25}
              height={25}
            />
          </Touchable>
        </View>
      </SafeAreaView>
    </View>
  );
}

const camStyles = themed((palette) =>
  StyleSheet.create({
    window: { flex: 1, backgroundColor: 'rgba(0,0,0,1)' },
    content: { flex: 1, alignItems: 'center' },
    topRow: {
      width: widthPx(343),
      marginTop: heightPx(16),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    balance: { width: widthPx(24) },
    title: {
      marginTop: Platform.OS === 'ios' ? heightPx(4) : 0,
      fontFamily: 'ITCAvantGardeStd-Demi',
      fontSize: fontPx(18),
      color: palette.GrayWhite,
    },
    // The touch area reaches beyond the picture.
    close: { padding: 10, margin: -10 },
    above: { flex: 1, justifyContent: 'flex-end', paddingBottom: heightPx(20) },
    upperText: { fontFamily: 'Roboto-Bold', fontSize: fontPx(16), lineHeight: heightPx(24), color: palette.GrayWhite },
    box: {
      width: widthPx(343),
      height: heightPx(150),
      borderRadius: heightPx(12),
      overflow: 'hidden',
      backgroundColor: palette.Gray900,
    },
    refusal: { flex: 1, padding: widthPx(24), alignItems: 'center', justifyContent: 'center' },
    below: { flex: 1, paddingTop: heightPx(20) },
    caption: {
      fontFamily: 'Roboto-Medium',
      fontSize: fontPx(16),
      lineHeight: heightPx(24),
      textAlign: 'center',
      color: palette.GrayWhite,
    },
    bottomRow: {
      alignSelf: 'stretch',
      margin: widthPx(16),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    manually: {
      minHeight: 44,
      paddingVertical: heightPx(10),
      paddingHorizontal: widthPx(20),
      borderRadius: heightPx(60),
      justifyContent: 'center',
      backgroundColor: '#f1f1f1',
    },
    manuallyText: { fontFamily: 'Roboto-Medium', fontSize: fontPx(16), color: '#007BC8' },
    torch: { padding: heightPx(10), borderRadius: heightPx(30), backgroundColor: '#f1f1f1' },
  }),
);
