import { TrackError } from '../core/trackError';

export type Photo = { uri: string; base64: string };

/** Why there is no photo; "cancelled" is nothing to speak of. */
export type NoPhoto = 'cancelled' | 'refused' | 'unavailable';

/** What a photo at most measures, in pixels. */
export type PhotoSize = { maxWidth: number; maxHeight: number };

// Loaded when somebody first adds a photo.
const picker = () => require('expo-image-picker') as typeof import('expo-image-picker');
const manipulator = () => require('expo-image-manipulator') as typeof import('expo-image-manipulator');

/** Lets the customer take a photo or choose one of the phone's, and makes it as small as is wanted. */
export async function getPhoto(source: 'camera' | 'library', size: PhotoSize): Promise<Photo | NoPhoto> {
  const { requestCameraPermissionsAsync, launchCameraAsync, launchImageLibraryAsync } = picker();
  if (source === 'camera' && !(await requestCameraPermissionsAsync()).granted) return 'refused';
  try {
    const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
    const { assets } = await launch({ mediaTypes: ['images'], quality: 1 });
    return assets?.[0] ? await fitted(assets[0], size) : 'cancelled';
  } catch (error) {
    TrackError(error);
    return 'unavailable';
  }
}

async function fitted(photo: { uri: string; width: number; height: number }, { maxWidth, maxHeight }: PhotoSize) {
  const { ImageManipulator, SaveFormat } = manipulator();
  const context = ImageManipulator.manipulate(photo.uri);
  const scale = Math.min(maxWidth / photo.width, maxHeight / photo.height);
  if (scale < 1) context.resize({ width: Math.round(photo.width * scale), height: Math.round(photo.height * scale) });
  const image = await context.renderAsync();
  const { uri, base64 = '' } = await image.saveAsync({ base64: true, compress: 0.8, format: SaveFormat.JPEG });
  return { uri, base64: base64.replace(/^data:[^,]*,/, '') }; // browsers put the kind of picture before it
}
