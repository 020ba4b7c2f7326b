import type { LoggedRequest } from '../../back-end/controls';

type Event = { service: string; name: string; data: { user?: string } };

/** The screens that the app has reported as seen, in order. */
export async function seenScreens(requests: (path?: string) => Promise<LoggedRequest[]>) {
  const events = (await requests('/outside/events')).map(({ body }) => body as Event);
  return events.filter(({ service, data }) => service === 'trace' && data.user).map(({ name }) => name);
}
