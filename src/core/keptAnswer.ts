import { TrackError } from '../platform/trackError';
import type { StorageKey } from './dBConstants';
import { momentary } from './momentary';
import type { ServiceAnswer } from './serviceAnswer';
import { sameSignIn } from './signIn';
import { Utility } from './Utility';

type Source<T> = {
  key: StorageKey;
  /** Without a lifetime the copy serves until it is removed. */
  hours?: number;
  /** Lies in the phone's secure store. */
  isSecret?: boolean;
  /** Null when there is nobody to ask for. */
  ask: () => Promise<ServiceAnswer<T> | null>;
  /** Which answers are worth keeping. */
  isGood: (answer: ServiceAnswer<T>) => boolean;
  /** Which kept ones serve; else the good ones. */
  serves?: (kept: ServiceAnswer<T>) => boolean;
  /** Gives another value after each change that makes earlier answers wrong. */
  lastChange?: () => unknown;
  /** What else is written of a good answer; without waiting in between, like the copy itself. */
  alsoKeep?: (answer: ServiceAnswer<T>) => Promise<unknown>[];
};

/**
 * An answer of the back end that the phone keeps for a while: `load` gives the kept one, else the server's; `refresh`
 * asks the server. Both give null when the customer left meanwhile. What was asked for before a change, or by a former
 * customer, is neither shared nor kept.
 */
export function keptAnswer<T extends object>(source: Source<T>) {
  const { key, hours, isSecret, isGood, serves = isGood, lastChange, alsoKeep } = source;
  const read = isSecret ? Utility.getSecureJson : Utility.getJsonValue;
  const write = isSecret ? Utility.setSecureJson : Utility.setJsonValue;
  const remove = isSecret ? Utility.clearSecureValue : Utility.clearSingleValue;
  const ask = momentary(source.ask, lastChange);

  async function readKept() {
    try {
      const kept = await read<ServiceAnswer<T>>(key);
      return kept && serves(kept) ? kept : null;
    } catch (error) {
      TrackError(error);
      remove(key); // a damaged copy would fail every time
      return null;
    }
  }

  async function refresh(): Promise<ServiceAnswer<T> | null> {
    const question = await ask();
    const answer = await question.answer;
    if (!answer || !(await question.isSame())) return null;
    const isCurrent = question.change === lastChange?.() || !lastChange;
    if (isCurrent && isGood(answer)) await Promise.all([write(key, answer, hours), ...(alsoKeep?.(answer) ?? [])]);
    return answer;
  }

  /**
   * Makes a change, whose answer takes the place of the kept one; an answer that is no good takes that away. `signal`
   * runs at once after it, and makes what was asked for before the change outdated.
   */
  async function change<Change extends ServiceAnswer<T>>(make: () => Promise<Change>, signal: () => void) {
    const isSame = await sameSignIn();
    const answer = await make();
    if (await isSame()) {
      if (isGood(answer)) write(key, answer, hours);
      else remove(key);
    }
    signal();
    return answer;
  }

  return { kept: readKept, load: async () => (await readKept()) ?? refresh(), refresh, change };
}
