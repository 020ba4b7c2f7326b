import { useState } from 'react';
import { errorConstants } from '../core/errorConstants';
import { useOneAtATime } from './useOneAtATime';

/**
 * What a screen does for the customer, one thing at a time. The handler gives what there is to say about it, such as why
 * the back end refused; `feedback` is for the widget of that name. What must be said before the end, or without a run,
 * goes through `say`.
 */
export function useAction() {
  const { busy, run } = useOneAtATime();
  const [message, setMessage] = useState('');
  const start = (handler: () => Promise<string | undefined>) =>
    run(
      async () => {
        setMessage('');
        setMessage((await handler()) ?? '');
      },
      () => setMessage(errorConstants.TryAgain),
    );
  return { start, say: setMessage, feedback: { message, isLoading: busy, onDismiss: () => setMessage('') } };
}
