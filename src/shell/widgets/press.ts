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
