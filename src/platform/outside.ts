import { settings } from './settings';
import { withTimeout } from './withTimeout';

type Service =
  'analytics' | 'app' | 'chat' | 'crash' | 'event' | 'link' | 'marketing' | 'metric' | 'personalisation' | 'trace';

const patience = 10_000;

/** Answers are about one customer. The phones' `fetch` knows no `cache: 'no-store'`, and keeps them without this. */
const notKept = { 'Cache-Control': 'no-store' };

let last: Promise<unknown> = Promise.resolve();

/**
 * Tells an outside service what happened. Reports leave one after the other, in the order of the calls. Nobody needs to
 * wait: a report that cannot be delivered is dropped, and the promise only tells whether it arrived.
 */
export function report(service: Service, name: string, data: object = {}): Promise<boolean> {
  const sent = last.then(async () => {
    try {
      await tellOutside('/events', { service, name, data });
      return true;
    } catch {
      return false;
    }
  });
  last = sent;
  return sent;
}

/** Sends a record to an outside service; fails when it is not taken. */
export async function tellOutside(path: string, body: object): Promise<void> {
  const headers = { 'Content-Type': 'application/json', ...notKept };
  const request = { method: 'POST', headers, body: JSON.stringify(body) };
  await withTimeout(patience, async (signal) => {
    const response = await fetch(settings.outsideServices + path, { ...request, signal });
    if (!response.ok) throw new Error(`An outside service refused a record (${response.status})`);
  });
}

/** Asks an outside service; null when it has nothing under that path. */
export function askOutside<T>(path: string): Promise<T | null> {
  return withTimeout(patience, async (signal) => {
    const response = await fetch(settings.outsideServices + path, { headers: notKept, signal });
    if (response.status === 404) return null;
    if (!response.ok) throw new Error(`An outside service refused a question (${response.status})`);
    return response.json();
  });
}
