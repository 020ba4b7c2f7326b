import { PermissionsAndroid, Platform, type Rationale } from 'react-native';
import { removeCached, removeFile } from './removeFile';
import { TrackError } from './trackError';

/** A photo as it was taken: a copy on the phone, until `fitted` has made of it what can be sent. */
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
  /** The customer cuts a square out of it; where the phone or browser offers no such thing, it is the middle. */
  isSquare?: boolean;
};

const cutting = (isSquare = false) => ({ allowsEditing: isSquare, aspect: [1, 1] as [number, number] });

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
export async function takePhoto(rationale: Rationale, isSquare?: boolean): Promise<TakenPhoto | NoPhoto> {
  const hindrance = await cameraHindrance(rationale);
  if (hindrance) return hindrance;
  const { launchCameraAsync, CameraType } = picker();
  try {
    const { assets } = await launchCameraAsync({
      mediaTypes: 'images',
      quality: 1,
      cameraType: CameraType.back,
      ...cutting(isSquare),
    });
    return assets?.[0] ?? 'cancelled';
  } catch (error) {
    if ((error as { code?: string }).code === 'ERR_MISSING_ACTIVITY_TO_HANDLE_INTENT') return 'unavailable';
    throw error;
  }
}

/** Opens the photos on the phone. */
export async function choosePhoto(isSquare?: boolean): Promise<TakenPhoto | NoPhoto> {
  const { assets } = await picker().launchImageLibraryAsync({
    mediaTypes: 'images',
    quality: 1,
    ...cutting(isSquare),
  });
  return assets?.[0] ?? 'cancelled';
}

/**
 * The photo, no larger than is wanted, as the bare Base64 of a JPEG. No copy of it stays on the phone. Fails when
 * the file is no picture.
 */
export async function fitted(photo: TakenPhoto, size: PhotoSize): Promise<string> {
  const copies = [photo.uri];
  try {
    const { uri, base64 = '' } = await resized(photo, size);
    copies.push(uri);
    if (!base64) throw new Error('The photo is empty');
    return base64.replace(/^data:[^,]*,/, ''); // browsers put the kind of picture before it
  } finally {
    for (const copy of copies) discard(() => removeFile(copy));
    // Cutting leaves one more on Android, with the place where the photo was taken, and tells nobody its name.
    discard(() => removeCached('ImagePicker'));
  }
}

function discard(remove: () => void) {
  try {
    remove();
  } catch (error) {
    TrackError(error); // the photo itself is there
  }
}

async function resized(photo: TakenPhoto, { maxWidth, maxHeight, quality = 0.8, isSquare }: PhotoSize) {
  const { ImageManipulator, SaveFormat } = manipulator();
  const context = ImageManipulator.manipulate(photo.uri);
  const side = Math.min(photo.width, photo.height);
  const { width, height } = isSquare ? { width: side, height: side } : photo;
  if (width < photo.width || height < photo.height) {
    context.crop({ originX: (photo.width - width) / 2, originY: (photo.height - height) / 2, width, height });
  }
  const scale = Math.min(maxWidth / width, maxHeight / height);
  if (scale < 1) context.resize({ width: Math.round(width * scale), height: Math.round(height * scale) });
  const image = await context.renderAsync();
  return image.saveAsync({ base64: true, compress: quality, format: SaveFormat.JPEG });
}
