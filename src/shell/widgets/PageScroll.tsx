import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';
import { useKeyboard } from '../useKeyboardShown';
import { useMessageRoom } from './keptClear';

/**
 * Scrolls a page whose content may be longer than the screen. While the keyboard or a message covers its bottom, the page
 * goes on below its content, so that the last control can be scrolled out from under that.
 */
export function PageScroll({ children, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const room = useMessageRoom() + useKeyboard();
  return (
    <ScrollView keyboardShouldPersistTaps="handled" {...props}>
      {children}
      {room > 0 && <View style={{ height: room }} />}
    </ScrollView>
  );
}

/** The same for the list that fills a page, as its `renderScrollComponent`. */
export const scrollPage = (props: ScrollViewProps) => <PageScroll {...props} />;
