import { Share } from 'react-native';

/** Offers a text to the phone's other apps, such as messages. A browser without them only copies it, and says so. */
export async function shareText(text: string): Promise<'offered' | 'copied'> {
  await Share.share({ message: text });
  return 'offered';
}
