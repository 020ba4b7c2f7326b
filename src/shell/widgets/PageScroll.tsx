import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';
import { useMessageRoom } from './keptClear';

/**
 * Scrolls a page whose content may be longer than the screen. While a message floats at the bottom, the page goes on
 * below its content, so that the last control can be scrolled out from under it.
 */
export function PageScroll({ children, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const room = useMessageRoom();
  return (
    <ScrollView keyboardShouldPersistTaps="handled" {...props}>
      {children}
      {room > 0 && <View style={{ height: room }} />}
    </ScrollView>
  );
}

/** The same for the list that fills a page, as its `renderScrollComponent`. */
export const scrollPage = (props: ScrollViewProps) => <PageScroll {...props} />;
