import { Linking } from 'react-native';

let taken: string | null = null;

/** The link that opened the app, given once: an app that starts anew after a failure must not run into it again. */
export async function startingLink() {
  const link = await Linking.getInitialURL();
  if (link === taken) return null;
  taken = link; // Android may close the app's window and let its code live on until the next link
  return link;
}

/** Tells of each link that is opened while the app runs; the answer ends it. */
export function onLink(follow: (link: string) => void) {
  const listening = Linking.addEventListener('url', ({ url }) => follow(url));
  return () => listening.remove();
}
