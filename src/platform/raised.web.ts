import type { View } from 'react-native';

/** Lifts what wraps a view above its neighbours, as far as the page scrolls as one; the result lets it down again. */
export function raise(view: View | null) {
  const wrappers: { style: CSSStyleDeclaration; zIndex: string; overflow: string }[] = [];
  let wrapper = (view as unknown as HTMLElement | null)?.parentElement;
  while (wrapper && wrapper.id !== 'root' && !/auto|scroll/.test(getComputedStyle(wrapper).overflowY)) {
    const { style } = wrapper;
    wrappers.push({ style, zIndex: style.zIndex, overflow: style.overflow });
    wrapper = wrapper.parentElement;
  }
  for (const { style } of wrappers) Object.assign(style, { zIndex: '999', overflow: 'visible' });
  return () => {
    for (const { style, ...before } of wrappers) Object.assign(style, before);
  };
}
