/** A picture that the app carries, as the image views take it. */
export type PictureSource = number | { uri: string; width?: number; height?: number };

/** A phone carries the app's pictures with it. */
export function fetchPictures(_pictures: PictureSource[]) {}
