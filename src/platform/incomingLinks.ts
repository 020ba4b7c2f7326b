import { Linking } from 'react-native';

/** The link that started the app. */
export const startingLink = () => Linking.getInitialURL();

/** Tells of each link that is opened while the app runs; the answer ends it. */
export function onLink(follow: (link: string) => void) {
  const listening = Linking.addEventListener('url', ({ url }) => follow(url));
  return () => listening.remove();
}
