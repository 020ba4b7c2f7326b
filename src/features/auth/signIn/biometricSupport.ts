import { prompt, sensor } from '../../../platform/biometrics';
import { TrackError } from '../../../platform/trackError';

/** Has the customer prove who they are, by finger, face or the phone's own PIN; false where that is not possible. */
export async function isBiometricSupport(): Promise<boolean> {
  const { available } = await sensor();
  if (!available) return false;
  try {
    return await prompt('Login', 'Close');
  } catch (error) {
    TrackError(error);
    return false;
  }
}
