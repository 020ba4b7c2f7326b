const files = () => require('expo-file-system') as typeof import('expo-file-system');

const remove = (place: { exists: boolean; delete: () => void }) => {
  if (place.exists) place.delete();
};

/** Removes a file of the app's own, such as the copy that the camera has left. */
export const removeFile = (uri: string) => remove(new (files().File)(uri));

/** Removes a folder of the app's cache with all that it holds. */
export const removeCached = (folder: string) => remove(new (files().Directory)(files().Paths.cache, folder));
