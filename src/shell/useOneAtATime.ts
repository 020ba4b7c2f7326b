import { useRef, useState } from 'react';
import { TrackError } from '../platform/trackError';

/**
 * Lets a screen do one thing at a time: a press during a run does nothing, even before the loader is drawn. `busy` is
 * for the loader; it ends with the run, however that ends.
 */
export function useOneAtATime() {
  const isRunning = useRef(false);
  const [busy, setBusy] = useState(false);

  /** An unexpected failure is reported, and then `onFailure` may tell the customer. */
  const run = async (handler: () => Promise<unknown>, onFailure?: () => void) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    try {
      await handler();
    } catch (error) {
      TrackError(error);
      onFailure?.();
    } finally {
      isRunning.current = false;
      setBusy(false);
    }
  };

  return { busy, run };
}
