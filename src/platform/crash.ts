import { report } from './outside';

/** What is told of a caught failure. */
export function exceptionModel(error: unknown) {
  const { name, message, stack } = (error ?? {}) as Partial<Error>;
  return { type: name ?? typeof error, message: message ?? String(error), stackTrace: stack ?? '' };
}

/** Reports a failure that the app has dealt with. Fails when the crash service does not take it. */
export async function reportHandledError(model: ReturnType<typeof exceptionModel>, properties: object = {}) {
  const isTaken = await report('crash', 'error', { ...model, ...properties });
  if (!isTaken) throw new Error('The crash service is out of reach');
}
