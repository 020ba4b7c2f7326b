import type { PictureSource } from '../core/imageConstants';

/** Fetches pictures before they are drawn: the browser keeps them for when the connection is gone. */
export function fetchPictures(pictures: PictureSource[]) {
  for (const picture of pictures) new Image().src = (picture as { uri: string }).uri;
}
