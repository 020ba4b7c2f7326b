import { exceptionModel, reportHandledError } from './crash';

/**
 * Reports a failure that was caught and dealt with. Never fails and needs no waiting.
 *
 * @param response the address the failure has to do with, free of personal data
 */
export async function TrackError(error: unknown, response = ''): Promise<void> {
  try {
    const model = exceptionModel(error);
    console.debug('exceptionModel', model);
    await reportHandledError(model, { email: 'email', response });
  } catch (failure) {
    console.debug('Could not send error', failure);
  }
}
