import { TrackError } from './trackError';

/** A picture that the app carries, as the image views take it. */
export type PictureSource = number | { uri: string; width?: number; height?: number };

/** A phone carries the app's pictures with it. */
export function fetchPictures(_pictures: PictureSource[]) {}

/** Removes the copies of all pictures that came from the back end, such as the customer's own. */
export async function forgetPictures(): Promise<void> {
  try {
    const { Image } = require('expo-image') as typeof import('expo-image');
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  } catch (error) {
    TrackError(error);
  }
}
