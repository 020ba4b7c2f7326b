/** Fingers move a strip by themselves; only the web page has anything to add. */
export const dragByMouse = undefined as ((strip: unknown) => void) | undefined;
