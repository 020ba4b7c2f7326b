import { type ComponentRef, type RefObject, useEffect, useRef } from 'react';
import { Keyboard, Platform, type ScrollView, type View } from 'react-native';
import { heightPx } from '../sizing';
import type { FieldHandle } from '../widgets/OutlinedField';
import { focusedField } from '../widgets/Text';

/** Missing from the library's types. */
type ScrollContent = { getInnerViewRef: () => ComponentRef<typeof View> | null };

const scrollViews = new Set<RefObject<ScrollView | null>>();

/** The ref of a scroll view that holds a form, so that its fields can be brought into view. */
export function useFieldScroller() {
  const scrollView = useRef<ScrollView>(null);
  useEffect(() => {
    scrollViews.add(scrollView);
    return () => {
      scrollViews.delete(scrollView);
    };
  }, []);
  return scrollView;
}

/** Scrolls the form around a field until that stands clear, with its label and its error. */
export function bringIntoView(field: FieldHandle) {
  if (Platform.OS === 'web') {
    (field as unknown as HTMLElement).scrollIntoView({ block: 'center', behavior: 'smooth' });
    return;
  }
  for (const { current } of scrollViews) {
    const content = (current as unknown as ScrollContent | null)?.getInnerViewRef();
    const scroll = (_left: number, top: number) => current?.scrollTo({ y: Math.max(top - heightPx(80), 0) });
    if (content) field.measureLayout(content, scroll, () => {}); // fails for all but the scroll view around the field
  }
}

/** For a sheet that shrinks when the keyboard opens: the field that is typed in stays in sight. */
export function useFieldInSight() {
  useEffect(() => {
    const showField = () => {
      const field = focusedField();
      if (field) bringIntoView(field);
    };
    const listener = Platform.OS === 'web' ? undefined : Keyboard.addListener('keyboardDidShow', showField);
    return () => listener?.remove();
  }, []);
}
