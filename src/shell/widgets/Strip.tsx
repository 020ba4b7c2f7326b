import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { dragByMouse } from '../../platform/mouseDrag';
import { widthPx } from '../sizing';

type StripProps = {
  children: ReactNode;
  /** Between two tiles. */
  gap?: number;
  width?: number;
};

/** A row of tiles that runs on beyond the edge of the screen. */
export function Strip({ children, gap = widthPx(16), width }: StripProps) {
  return (
    <ScrollView
      ref={dragByMouse}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={[styles.strip, { width }]}
      contentContainerStyle={[styles.content, { gap }]}
    >
      {children}
    </ScrollView>
  );
}

const roomForFocus = 4;

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginVertical: -roomForFocus, userSelect: 'none' },
  content: { paddingHorizontal: widthPx(16), paddingVertical: roomForFocus },
});
