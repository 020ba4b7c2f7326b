import { useState } from 'react';
import { errorConstants } from '../../core/errorConstants';
import { TrackError } from '../../platform/trackError';
import { usePalette } from '../../shell/colorThemes';

/** What a cart's page says about a change, and in which colour; nothing where the page speaks for itself. */
export type Said = { message: string; color: string } | undefined;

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
      setSaid({ message: errorConstants.PleaseTryAgainComeBackLater, color: Red900 });
    } finally {
      setIsLoading(false);
    }
  };

  const feedback = {
    isLoading,
    message: said?.message ?? '',
    bgColor: said?.color,
    onDismiss: () => setSaid(undefined),
  };
  return { begin, run, feedback };
}
