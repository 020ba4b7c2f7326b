import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { area } from '../area';
import { InputFieldLabelIcon } from './InputFieldLabelIcon';
import { Picture } from './Picture';
import { Touchable } from './Touchable';

const ScannerModal = area(async () => (await import('./ScannerModal')).ScannerModal, null);

type ScanFieldProps = Omit<ComponentProps<typeof InputFieldLabelIcon>, 'children' | 'emitText'> & {
  emitText: (text: string) => void;
};

/** A field that takes a loyalty card too: typed, or read by the camera that the icon at its end opens. */
export function ScanField(props: ScanFieldProps) {
  const [isScanning, setIsScanning] = useState(false);
  return (
    <>
      <InputFieldLabelIcon {...props}>
        <Touchable
          role="button"
          aria-label={appConstants.ScanPerkline}
          onPress={() => setIsScanning(true)}
          style={styles.scan}
        >
          <Picture source={imageConstants.Barcode} width={25} height={25} />
        </Touchable>
      </InputFieldLabelIcon>
      {isScanning && (
        <ScannerModal
          canShow
          title={appConstants.ScanPerkline}
          setbarcodeInput={(code) => {
            props.emitText(code);
            setIsScanning(false);
          }}
          closeDisplay={() => setIsScanning(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  scan: { width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' },
});
