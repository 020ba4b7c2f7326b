import { type Ref, useLayoutEffect } from 'react';
import { Platform, type View } from 'react-native';
import { TrackError } from '../../platform/trackError';

/** A failing handler is reported; the control stays usable. */
export const guarded = (press: () => void) => () => {
  try {
    press();
  } catch (error) {
    TrackError(error);
  }
};

/** In the web page the space bar works buttons only; this adds it to any other control. */
export const pressedBySpace = (press: () => void): object => ({
  onKeyDown: (event: { key?: string; preventDefault: () => void }) => {
    if (event.key !== ' ') return;
    event.preventDefault(); // the page would scroll
    press();
  },
});

/**
 * Tells a browser that a control leads nowhere for now, though its press still arrives to say why. The library would
 * either take the press away or drop the state.
 */
export function useToldDisabled(control: Ref<View> | undefined, isDisabled = false) {
  useLayoutEffect(() => {
    if (Platform.OS !== 'web' || !control || typeof control === 'function') return;
    const element = control.current as unknown as HTMLElement | null;
    if (isDisabled) element?.setAttribute('aria-disabled', 'true');
    else element?.removeAttribute('aria-disabled');
  }, [control, isDisabled]);
}
