import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { heightPx, widthPx } from '../../../shell/sizing';
import { OverlaySheet } from '../../../shell/widgets/OverlaySheet';

type PickerSheetProps = {
  heading?: string;
  /** Leads from a level below to the first one. */
  onBack?: () => void;
  onClose: () => void;
  /** How high the rows may become before they scroll. */
  maxHeight?: number;
  children: ReactNode;
  /** Stays below the rows. */
  footer?: ReactNode;
};

/** The sheet of a picker, as high as its rows. */
export const PickerSheet = ({ heading, onBack, onClose, maxHeight = 530, children, footer }: PickerSheetProps) => (
  <OverlaySheet modalVisible closeModal={onClose} heading={heading} onBack={onBack} enableAutoHeight="auto">
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={[styles.rows, { maxHeight: widthPx(maxHeight) }]}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
    {footer}
  </OverlaySheet>
);

const styles = StyleSheet.create({
  // The rows' grounds reach to the sheet's edges.
  rows: { flexGrow: 0, flexShrink: 1, marginHorizontal: widthPx(-16) },
  content: { paddingVertical: heightPx(8), paddingHorizontal: widthPx(16) },
});
