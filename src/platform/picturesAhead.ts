import type { PictureSource } from '../core/imageConstants';

/** A phone carries the app's pictures with it. */
export function fetchPictures(_pictures: PictureSource[]) {}
