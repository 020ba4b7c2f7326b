import { type ComponentProps, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { area } from '../area';
import { useOneAtATime } from '../useOneAtATime';
import { InputFieldLabelIcon } from './InputFieldLabelIcon';
import { openSheet } from './openSheet';
import { Picture } from './Picture';
import { Touchable } from './Touchable';

const ScannerModal = area(async () => (await import('./ScannerModal')).ScannerModal, null);

type ScanFieldProps = Omit<ComponentProps<typeof InputFieldLabelIcon>, 'children' | 'emitText'> & {
  emitText: (text: string) => void;
  /** What is scanned: a loyalty card unless said. */
  title?: string;
  /** The line above the camera's picture. */
  boxuppertext?: string;
  /** Runs when the scanner is closed and has never read anything here. */
  onNothingRead?: () => void;
};

/** A field whose text is typed, or read by the camera that the icon at its end opens. */
export function ScanField({
  title = appConstants.ScanPerkline,
  boxuppertext,
  onNothingRead,
  ...field
}: ScanFieldProps) {
  const { run } = useOneAtATime(); // a second press may come before the scanner's code has loaded
  const hasRead = useRef(false);
  const scan = async () => {
    const code = await openSheet<string>((answer) => (
      <ScannerModal
        canShow
        title={title}
        boxuppertext={boxuppertext}
        setbarcodeInput={answer}
        closeDisplay={() => answer()}
      />
    ));
    if (code !== undefined) {
      hasRead.current = true;
      field.emitText(code);
    } else if (!hasRead.current) onNothingRead?.();
  };
  return (
    <InputFieldLabelIcon {...field}>
      <Touchable role="button" aria-label={boxuppertext ?? title} onPress={() => run(scan)} style={styles.scan}>
        <Picture source={imageConstants.Barcode} width={25} height={25} />
      </Touchable>
    </InputFieldLabelIcon>
  );
}

const styles = StyleSheet.create({
  scan: { width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' },
});
