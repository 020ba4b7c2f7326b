import { Platform } from 'react-native';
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

type Handler = (error: unknown, isFatal?: boolean) => void;
type ErrorUtils = { getGlobalHandler: () => Handler; setGlobalHandler: (handler: Handler) => void };

/** Reports what nobody caught, and only then lets the phone close the app over it. A browser closes nothing. */
export function reportCrashes() {
  const { ErrorUtils: phone } = globalThis as { ErrorUtils?: ErrorUtils };
  if (!phone || Platform.OS === 'web') return; // there the bundler loads a screen by way of such an error
  const closeApp = phone.getGlobalHandler();
  phone.setGlobalHandler(async (error, isFatal) => {
    const patience = new Promise((resolve) => setTimeout(resolve, 3000));
    await Promise.race([report('crash', 'crash', exceptionModel(error)), patience]);
    closeApp(error, isFatal);
  });
}
