import { report } from './outside';

/** A page cannot close itself: an empty one takes its place. */
export async function exitApp() {
  await report('app', 'exitApp');
  window.location.replace('about:blank');
}

/** Asks for a newer version of the app. */
export function checkUpdate() {
  report('app', 'checkUpdate');
}
