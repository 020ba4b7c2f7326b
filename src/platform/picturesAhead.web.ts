import type { PictureSource } from './picturesAhead';

/**
 * Fetches pictures before they are drawn: the browser keeps them for when the connection is gone. It only stores them,
 * one after the other; reading a dozen drawings would hold up the customer's first tap.
 */
export async function fetchPictures(pictures: PictureSource[]) {
  for (const picture of pictures) {
    await fetch((picture as { uri: string }).uri)
      .then((answer) => answer.blob())
      .catch(() => {}); // it is fetched when it is drawn
  }
}

/** A browser keeps its copies to itself. */
export async function forgetPictures(): Promise<void> {}
