import { Dimensions, PixelRatio } from 'react-native';

// Read once: the app stands upright and its window does not change.
const { width, height } = Dimensions.get('window');
const pixelRatio = PixelRatio.get();

/** Snaps to the nearest device pixel, then to the nearest whole point; halves go upward. */
const snap = (size: number) => Math.floor(Math.floor(size * pixelRatio + 0.5) / pixelRatio + 0.5);

/** A width given for the 375 × 812 design frame, scaled to this window. */
export const widthPx = (size: number) => snap((size * width) / 375);

/** A height given for the 375 × 812 design frame, scaled to this window. */
export const heightPx = (size: number) => snap((size * height) / 812);

/** A control that is 44 or higher in the design frame stays so on a small phone; its height comes already scaled. */
export const touchHeight = (height: number) => (height < heightPx(44) ? height : Math.max(height, 44));

/** A font size; it scales with the window's height. */
export const fontPx = heightPx;
