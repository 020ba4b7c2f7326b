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

/** Whether the user has allowed it before. Asks nobody. */
export async function isPositionAllowed(): Promise<boolean> {
  return (await navigator.permissions.query({ name: 'geolocation' })).state === 'granted';
}

/** Asks the user; also true when they agree and the computer can't tell where it is. */
export const askForPosition = async () => (await findPosition(15_000)) !== 'refused';

/** A browser keeps its permissions and settings to itself. */
export async function offerExactPositions(): Promise<void> {}
export async function openPositionSettings(): Promise<void> {}
