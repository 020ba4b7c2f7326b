import { delay } from './delay';

let urgent: Promise<unknown> = Promise.resolve();

/** What waits for a quiet moment now also waits for this work, unless that takes long. */
export function comesFirst(work: Promise<unknown>) {
  urgent = Promise.race([work, delay(4000)]);
}

/** Ends when the phone has nothing more urgent to do. */
export async function quietMoment() {
  await urgent;
  await new Promise<void>((resolve) => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(() => resolve());
    else setTimeout(resolve, 100); // Safari
  });
}
