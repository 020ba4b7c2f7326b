import { TrackError } from './trackError';

/** Does what nothing else depends on. A failure, at once or later, is reported and only means that there is no result. */
export function attempt<T>(work: () => T): T | undefined {
  try {
    const result = work();
    if (result instanceof Promise) result.catch(TrackError);
    return result;
  } catch (error) {
    TrackError(error);
  }
}
