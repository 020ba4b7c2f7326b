import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { afterFrame } from '../platform/afterFrame';
import { TrackError } from '../platform/trackError';

type Options<T> = {
  /** What may show before the first answer, such as the last visit's. */
  first?: () => T | undefined;
  /** The news of a change: when one of these is another, the screen reads again. */
  again?: readonly unknown[];
};

/**
 * What a screen shows of something that must be fetched: read at each visit, after `retry` and after a change. A reading
 * that gives undefined has failed; what shows already outlives it, and an answer that comes late is left out. `about`
 * tells one question from another: the value of the last one doesn't show for the next.
 */
export function useReading<T>(
  about: string,
  read: () => Promise<T | undefined>,
  { first, again = [] }: Options<T> = {},
) {
  const isFocused = useIsFocused();
  const [attempt, setAttempt] = useState(0);
  const [reading, setReading] = useState(() => ({ about, isOver: false, value: first?.() }));
  const ask = useEffectEvent(read);

  // biome-ignore lint/correctness/useExhaustiveDependencies: all but `about` only ask for another reading
  useEffect(() => {
    if (!isFocused) return;
    let isLatest = true;
    const show = (isOver: boolean, news?: T) =>
      setReading((shown) => {
        const value = news === undefined && shown.about === about ? shown.value : news;
        const isSame = shown.about === about && shown.isOver === isOver && shown.value === value;
        return isSame ? shown : { about, isOver, value }; // the same draws nothing anew
      });
    show(false);
    afterFrame()
      .then(() => (isLatest ? ask() : undefined))
      .catch((error) => void TrackError(error))
      .then((value) => isLatest && show(true, value as T | undefined));
    return () => {
      isLatest = false;
    };
  }, [isFocused, about, attempt, ...again]);

  const isCurrent = reading.about === about;
  return {
    value: isCurrent ? reading.value : undefined,
    isReading: !isCurrent || !reading.isOver,
    retry: () => setAttempt(attempt + 1),
  };
}
