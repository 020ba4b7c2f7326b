import { Camera, CameraView } from 'expo-camera';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { plannedScan, prepareBarcodeReader } from './barcodeReader';

type BarcodeCameraProps = {
  isTorchOn: boolean;
  /** Runs at every read, also of the same code again. */
  onCodeRead: (code: string) => void;
  /** Shown while the camera may not be used. */
  refusal: ReactNode;
};

/** The picture of the back camera, which reads barcodes. Two fingers zoom, a tap focuses. */
export function BarcodeCamera({ isTorchOn, onCodeRead, refusal }: BarcodeCameraProps) {
  const [state, setState] = useState<'starting' | 'open' | 'refused'>('starting');
  const [isFocusLocked, setIsFocusLocked] = useState(false);
  const { zoom, pinchHandlers } = usePinch(() => setIsFocusLocked((before) => !before));
  const reportCode = useEffectEvent(onCodeRead);

  useEffect(() => {
    const start = async () => {
      await prepareBarcodeReader();
      const { granted } = await Camera.requestCameraPermissionsAsync();
      setState(granted ? 'open' : 'refused');
    };
    start().catch(() => setState('refused'));
  }, []);

  useEffect(() => {
    let isOpen = true;
    plannedScan()
      .then((code) => isOpen && code && reportCode(code))
      .catch(() => {}); // the camera itself still reads
    return () => {
      isOpen = false;
    };
  }, []);

  if (state === 'refused') return refusal;
  return (
    <View style={StyleSheet.absoluteFill} {...pinchHandlers}>
      {state === 'open' && (
        <CameraView
          facing="back"
          enableTorch={isTorchOn}
          zoom={zoom}
          autofocus={isFocusLocked ? 'on' : 'off'}
          barcodeScannerSettings={{ barcodeTypes: ['ean13', 'ean8', 'upc_a', 'code128', 'code39', 'itf14', 'qr'] }}
          onBarcodeScanned={({ data }) => onCodeRead(data)}
          onMountError={() => setState('refused')}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

/** Zoom from 0 to 1, changed by the distance of two fingers; a touch that moves nothing is a tap. */
function usePinch(onTap: () => void) {
  const [zoom, setZoom] = useState(0);
  const pinch = useRef<{ distance: number; zoom: number } | null>(null);

  const pinchHandlers = {
    onStartShouldSetResponder: () => true,
    onResponderMove: ({ nativeEvent: { touches } }: GestureResponderEvent) => {
      if (touches.length < 2) return;
      const distance = Math.hypot(touches[0].pageX - touches[1].pageX, touches[0].pageY - touches[1].pageY);
      pinch.current ??= { distance, zoom };
      setZoom(Math.min(Math.max(pinch.current.zoom + (distance - pinch.current.distance) / 400, 0), 1));
    },
    onResponderRelease: () => {
      if (!pinch.current) onTap();
      pinch.current = null;
    },
  };
  return { zoom, pinchHandlers };
}
