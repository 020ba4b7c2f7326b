import { checkOpenable } from './openable';
import { report } from './outside';
import { settings } from './settings';

/** Opens an address outside the app. A browser hands "tel:" and the like to the computer, if that knows them. */
export async function openLink(url: string): Promise<void> {
  checkOpenable(url);
  const isWebPage = /^https?:/i.test(url);
  if (!isWebPage || url === settings.storePageAndroid) report('link', 'open', { url });
  if (isWebPage) window.open(url, '_blank', 'noopener');
  else window.location.href = url;
}

/** A browser keeps its permissions to itself. */
export async function openAppSettings(): Promise<void> {
  report('link', 'open', { url: 'app-settings:' });
}
