import { useState } from 'react';

/** State of a control's own that starts from the parent's value and follows it whenever that value changes. */
export function useFollowed<T>(given: T) {
  const [state, setState] = useState({ given, shown: given });
  const shown = state.given === given ? state.shown : given;
  if (state.given !== given) setState({ given, shown });
  return [shown, (next: T) => setState({ given, shown: next })] as const;
}
