import { sameSignIn } from './signIn';

const moment = 1000;

type Question<T> = { at: number; isSame: () => Promise<boolean>; change: unknown; answer: Promise<T> };

/**
 * Several parts of a screen want the same answer at the same moment: one request serves them all. Who comes later asks
 * anew, since the first request may hang, and so does another customer or whoever comes after a change.
 */
export function momentary<T>(ask: () => Promise<T>, lastChange: () => unknown = () => 0) {
  let asked: Question<T> | undefined;

  return async (): Promise<Question<T>> => {
    const isSame = await sameSignIn();
    const earlier = asked;
    const isShared =
      earlier && Date.now() - earlier.at < moment && earlier.change === lastChange() && (await earlier.isSame());
    if (isShared) return earlier;
    const question = { at: Date.now(), isSame, change: lastChange(), answer: ask() };
    asked = question;
    const forget = () => {
      if (asked === question) asked = undefined;
    };
    question.answer.then(forget, forget);
    return question;
  };
}
