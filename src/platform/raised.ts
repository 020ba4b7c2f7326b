import type { View } from 'react-native';

type Wrapper = { parentElement?: Wrapper; tagName: string; setNativeProps: (props: object) => void };

/** Lifts what wraps a view above its neighbours, as far as the page scrolls as one; the result lets it down again. */
export function raise(view: View | null) {
  const wrappers: Wrapper[] = [];
  let wrapper = (view as unknown as Wrapper | null)?.parentElement;
  while (wrapper && !wrapper.tagName.includes('ScrollView')) {
    wrappers.push(wrapper);
    wrapper = wrapper.parentElement;
  }
  for (const raised of wrappers) raised.setNativeProps({ style: { zIndex: 999 } });
  return () => {
    for (const raised of wrappers) raised.setNativeProps({ style: { zIndex: undefined } });
  };
}
