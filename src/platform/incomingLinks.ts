import { Linking } from 'react-native';

let isTaken = false;

/** The link that started the app, given once: an app that starts anew after a failure must not run into it again. */
export async function startingLink() {
  if (isTaken) return null;
  isTaken = true;
  return Linking.getInitialURL();
}

/** Tells of each link that is opened while the app runs; the answer ends it. */
export function onLink(follow: (link: string) => void) {
  const listening = Linking.addEventListener('url', ({ url }) => follow(url));
  return () => listening.remove();
}
