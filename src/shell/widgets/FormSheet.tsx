import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useFieldScroller } from '../forms/bringIntoView';
import { heightPx, widthPx } from '../sizing';
import { CustomButton } from './CustomButton';
import { OverlaySheet } from './OverlaySheet';

type FormSheetProps = {
  heading: string;
  /** What the button under the fields says. */
  button: string;
  onConfirm: () => void;
  closeModal: () => void;
  /** The fields. */
  children: ReactNode;
};

/** A sheet with a form that scrolls where it is higher than the screen. */
export const FormSheet = ({ heading, button, onConfirm, closeModal, children }: FormSheetProps) => (
  <OverlaySheet modalVisible heading={heading} type="cashBack" enableAutoHeight="auto" closeModal={closeModal}>
    <ScrollView
      ref={useFieldScroller()}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={styles.scroll}
      contentContainerStyle={styles.form}
    >
      {children}
      <CustomButton marginTop={heightPx(10)} onPress={onConfirm}>
        {button}
      </CustomButton>
    </ScrollView>
  </OverlaySheet>
);

const styles = StyleSheet.create({
  // From edge to edge: it would cut off the ring around the field that has the cursor.
  scroll: { marginHorizontal: widthPx(-16) },
  form: { paddingTop: heightPx(18), paddingBottom: heightPx(24), paddingHorizontal: widthPx(16), gap: heightPx(14) },
});
