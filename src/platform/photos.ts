import { PermissionsAndroid, Platform, type Rationale } from 'react-native';

export type Photo = {
  /** Where a picture finds it while the app runs. */
  uri: string;
  /** The same as bare Base64, a JPEG. */
  base64: string;
};

/** A photo as it was taken; `fitted` makes one of it that can be sent. */
export type TakenPhoto = { uri: string; width: number; height: number };

/**
 * Why there is no photo; "cancelled" is nothing to speak of, nor is "postponed": the customer would rather be asked for
 * the camera another time.
 */
export type NoPhoto = 'cancelled' | 'postponed' | 'refused' | 'unavailable';

export type PhotoSize = {
  /** In pixels. */
  maxWidth: number;
  maxHeight: number;
  /** Up to 1, which loses nothing. */
  quality?: number;
};

// Loaded when somebody first adds a photo.
const picker = () => require('expo-image-picker') as typeof import('expo-image-picker');
const manipulator = () => require('expo-image-manipulator') as typeof import('expo-image-manipulator');
const device = () => require('expo-device') as typeof import('expo-device');

async function cameraHindrance(rationale: Rationale): Promise<NoPhoto | undefined> {
  if (Platform.OS === 'android') {
    const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, rationale);
    if (answer === PermissionsAndroid.RESULTS.GRANTED) return undefined;
    return answer === PermissionsAndroid.RESULTS.DENIED ? 'postponed' : 'refused';
  }
  if (Platform.OS === 'ios' && device().isDevice === false) return 'unavailable'; // the simulator's would end the app
  return (await picker().requestCameraPermissionsAsync()).granted ? undefined : 'refused';
}

/**
 * Opens the phone's camera. A phone's browser does so too, a computer's asks for a file. `rationale` is what Android
 * says before it asks for the permission once more.
 */
export async function takePhoto(rationale: Rationale): Promise<TakenPhoto | NoPhoto> {
  const hindrance = await cameraHindrance(rationale);
  if (hindrance) return hindrance;
  const { launchCameraAsync, CameraType } = picker();
  try {
    const { assets } = await launchCameraAsync({ mediaTypes: 'images', quality: 1, cameraType: CameraType.back });
    return assets?.[0] ?? 'cancelled';
  } catch (error) {
    if ((error as { code?: string }).code === 'ERR_MISSING_ACTIVITY_TO_HANDLE_INTENT') return 'unavailable';
    throw error;
  }
}

/** Opens the photos on the phone. */
export async function choosePhoto(): Promise<TakenPhoto | NoPhoto> {
  const { assets } = await picker().launchImageLibraryAsync({ mediaTypes: 'images', quality: 1 });
  return assets?.[0] ?? 'cancelled';
}

/** The whole photo, no larger than is wanted. Fails when the file is no picture. */
export async function fitted(photo: TakenPhoto, { maxWidth, maxHeight, quality = 0.8 }: PhotoSize): Promise<Photo> {
  const { ImageManipulator, SaveFormat } = manipulator();
  const context = ImageManipulator.manipulate(photo.uri);
  const scale = Math.min(maxWidth / photo.width, maxHeight / photo.height);
  if (scale < 1) context.resize({ width: Math.round(photo.width * scale), height: Math.round(photo.height * scale) });
  const image = await context.renderAsync();
  const { uri, base64 = '' } = await image.saveAsync({ base64: true, compress: quality, format: SaveFormat.JPEG });
  if (!base64) throw new Error('The photo is empty');
  return { uri, base64: base64.replace(/^data:[^,]*,/, '') }; // browsers put the kind of picture before it
}
