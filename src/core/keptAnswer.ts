import type { StorageKey } from './dBConstants';
import type { ServiceAnswer } from './serviceAnswer';
import { sameSignIn } from './signIn';
import { TrackError } from './trackError';
import { Utility } from './Utility';

type Source<T> = {
  key: StorageKey;
  hours: number;
  /** Null when there is nobody to ask for. */
  ask: () => Promise<ServiceAnswer<T> | null>;
  /** Which answers are worth keeping. */
  isGood: (answer: ServiceAnswer<T>) => boolean;
  /** Gives another value after each change that makes earlier answers wrong. */
  lastChange?: () => unknown;
};

/**
 * An answer of the back end that the phone keeps for a while: `load` gives the kept one, else the server's, and null when
 * its customer left meanwhile. What was asked for before a change, or by a former customer, is neither shared nor kept.
 */
export function keptAnswer<T extends object>({ key, hours, ask, isGood, lastChange = () => 0 }: Source<T>) {
  let asked: { isSame: () => Promise<boolean>; change: unknown; answer: ReturnType<typeof ask> } | undefined;

  return async function load(): Promise<ServiceAnswer<T> | null> {
    try {
      const kept = await Utility.getJsonValue<ServiceAnswer<T>>(key);
      if (kept) return kept;
      const isSame = await sameSignIn();
      const isShared = asked?.change === lastChange() && (await asked?.isSame());
      if (!asked || !isShared) asked = { isSame, change: lastChange(), answer: ask() };
      const question = asked;
      const answer = await question.answer.finally(() => {
        if (asked === question) asked = undefined;
      });
      if (!answer || !(await isSame())) return null;
      if (isGood(answer) && question.change === lastChange()) Utility.setJsonValue(key, answer, hours);
      return answer;
    } catch (error) {
      TrackError(error);
      Utility.clearSingleValue(key); // a damaged copy would fail every time
      return null;
    }
  };
}
