/** Removes a file of the app's own, such as the copy that the camera has left. */
export function removeFile(uri: string) {
  const { File } = require('expo-file-system') as typeof import('expo-file-system');
  const file = new File(uri);
  if (file.exists) file.delete();
}
