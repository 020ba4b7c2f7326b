import { useState } from 'react';
import { errorConstants } from '../../core/errorConstants';
import { TrackError } from '../../platform/trackError';
import { usePalette } from '../../shell/colorThemes';
import type { Outcome } from '../../shell/useAction';

/** What a cart's page says about a change; nothing where the page speaks for itself. */
export type Said = Outcome | undefined;

/**
 * Loader and message of a cart's page. A stepper on it calls `begin` and reports in the end what it has done; the page
 * then goes on in `run`, which also ends the loader. `feedback` is for the widget of that name.
 */
export function useCartFeedback() {
  const { Red900 } = usePalette();
  const [isLoading, setIsLoading] = useState(true); // a cart's page begins by asking the server
  const [said, setSaid] = useState<Said>();

  const begin = () => {
    setSaid(undefined);
    setIsLoading(true);
  };

  const run = async (work: () => Promise<Said>) => {
    begin();
    try {
      setSaid(await work());
    } catch (error) {
      TrackError(error);
      setSaid({ message: errorConstants.PleaseTryAgainComeBackLater });
    } finally {
      setIsLoading(false);
    }
  };

  const feedback = { message: '', bgColor: Red900, ...said, isLoading, onDismiss: () => setSaid(undefined) };
  return { begin, run, feedback };
}
