import { useState } from 'react';
import { errorConstants } from '../../core/errorConstants';
import { isSignedIn } from '../../core/signIn';
import { TrackError } from '../../platform/trackError';
import { usePalette } from '../../shell/colorThemes';
import type { Outcome } from '../../shell/useAction';

/** What a cart's page says about a change; nothing where the page speaks for itself. */
export type Said = Outcome | undefined;

/**
 * Loader and message of a cart's page. A stepper on it calls `begin` and reports in the end what it has done; the page
 * then goes on in `run`, which also ends the loader. `feedback` is for the widget of that name. For a visitor, who
 * has no cart, nothing runs.
 */
export function useCartFeedback() {
  const { Red900 } = usePalette();
  const [isLoading, setIsLoading] = useState(true); // a cart's page begins by asking the server
  const [said, setSaid] = useState<Said>();
  const [isVisitor, setIsVisitor] = useState(false);

  const begin = () => {
    setSaid(undefined);
    setIsLoading(true);
  };

  const run = async (work: () => Promise<Said>) => {
    begin();
    try {
      const isCustomer = await isSignedIn();
      setIsVisitor(!isCustomer);
      if (isCustomer) setSaid(await work());
    } catch (error) {
      TrackError(error);
      setSaid({ message: errorConstants.PleaseTryAgainComeBackLater });
    } finally {
      setIsLoading(false);
    }
  };

  const feedback = { message: '', bgColor: Red900, ...said, isLoading, onDismiss: () => setSaid(undefined) };
  return { begin, run, feedback, isVisitor };
}
