import type { NoPosition, Position } from './position';

const minute = 60_000;

const reasons: Record<number, NoPosition> = { 1: 'refused', 2: 'switched off', 3: 'not found' };

/** A browser asks its user by itself, when a page wants the position; that question takes as long as it takes. */
export const findPosition = (patience: number) =>
  new Promise<Position | NoPosition>((resolve) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      ({ code }) => resolve(reasons[code] ?? 'not found'),
      { enableHighAccuracy: true, timeout: patience, maximumAge: minute },
    );
  });

const permission = () => navigator.permissions.query({ name: 'geolocation' });

/** Whether the user has allowed it before. Asks nobody. */
export const isPositionAllowed = async () => (await permission()).state === 'granted';

/** Asks the user; also true when they agree and the computer can't tell where it is. */
export async function askForPosition(): Promise<boolean> {
  const status = await permission();
  const decided = new Promise<boolean>((resolve) => {
    status.onchange = () => resolve(status.state === 'granted');
  });
  const tried = findPosition(15_000).then((found) => found !== 'refused');
  return Promise.race([decided, tried]);
}

/** A browser keeps its permissions and settings to itself. */
export async function offerExactPositions(): Promise<void> {}
export async function openPositionSettings(): Promise<void> {}
