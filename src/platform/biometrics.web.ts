import type { Sensor } from './biometrics';
import { askOutside } from './outside';

/** A page reaches no sensor: the device service tells what one would have said. */
const answerOfSensor = async () =>
  (await askOutside<{ biometrics?: 'accepts' | 'refuses' | 'none' }>('/device'))?.biometrics ?? 'none';

export async function sensor(): Promise<Sensor> {
  const available = (await answerOfSensor()) !== 'none';
  return { available, kind: available ? 'Fingerprint' : null };
}

/** Has the user prove who they are; true when they did. */
export const prompt = async (_title: string, _cancel: string) => (await answerOfSensor()) === 'accepts';
