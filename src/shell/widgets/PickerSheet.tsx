import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { heightPx, widthPx } from '../sizing';
import { OverlaySheet } from './OverlaySheet';

type PickerSheetProps = {
  heading?: string;
  /** Leads from a level below to the first one. */
  onBack?: () => void;
  onClose: () => void;
  /** How high the rows may become before they scroll. */
  maxHeight?: number;
  /** Of the whole sheet, whatever it holds. */
  height?: number;
  /** Only its cross and its buttons close it. */
  isFirm?: boolean;
  children: ReactNode;
  /** Stays below the rows. */
  footer?: ReactNode;
};

/** The sheet of a picker, as high as its rows where nothing else is said. */
export const PickerSheet = ({ onClose, maxHeight = 530, children, footer, ...sheet }: PickerSheetProps) => (
  <OverlaySheet
    {...sheet}
    modalVisible
    closeModal={onClose}
    enableAutoHeight={sheet.height ? undefined : 'auto'}
    rootStyle={!!sheet.height && styles.whole}
  >
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={[styles.rows, sheet.height ? styles.whole : { maxHeight: widthPx(maxHeight) }]}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
    {footer}
  </OverlaySheet>
);

const styles = StyleSheet.create({
  whole: { flexGrow: 1 },
  // The rows' grounds reach to the sheet's edges.
  rows: { flexGrow: 0, flexShrink: 1, marginHorizontal: widthPx(-16) },
  content: { paddingVertical: heightPx(8), paddingHorizontal: widthPx(16) },
});
