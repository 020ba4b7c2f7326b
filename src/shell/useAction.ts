import { useState } from 'react';
import { errorConstants } from '../core/errorConstants';
import { useOneAtATime } from './useOneAtATime';

/** What became of something that the customer asked for. */
export type Outcome = {
  message: string;
  /** It was done: the message is green, else red. */
  isGood?: boolean;
  /** In place of the red, for what is neither. */
  bgColor?: string;
  /** What the message offers to do next, such as "View Cart". */
  extraFunction?: string;
  onExtraFunction?: () => void;
};

type Handler = () => Promise<string | Outcome | undefined> | Promise<void>;

/**
 * What a screen does for the customer, one thing at a time. The handler gives what there is to say about it, a bare text
 * for a failure; `failure` is what an unexpected one says. `feedback` is for the widget of that name. What must be said
 * before the end, or without a run, goes through `say`, which without anything takes the message away.
 */
export function useAction() {
  const { busy, run } = useOneAtATime();
  const [outcome, setOutcome] = useState<Outcome>();
  const say = (said?: string | Outcome) => setOutcome(typeof said === 'string' ? { message: said } : said);
  const start = (handler: Handler, failure: string = errorConstants.TryAgain) =>
    run(
      async () => {
        say();
        const end = await handler();
        if (end) say(end);
      },
      () => say(failure),
    );
  /** Starts once the form is right. What was said of the last try is over either way. */
  const submit = (form: { validate: () => boolean }, handler: Handler) => {
    say();
    if (form.validate()) start(handler);
  };
  return { start, submit, say, feedback: { message: '', ...outcome, isLoading: busy, onDismiss: () => say() } };
}
