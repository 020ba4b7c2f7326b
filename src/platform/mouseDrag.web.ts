/** Lets a mouse drag a horizontal strip, as a finger does; a plain wheel would only scroll the page. */
export function dragByMouse(strip: unknown) {
  if (!(strip instanceof HTMLElement)) return;
  let start: { x: number; scrollLeft: number } | undefined;

  strip.onpointerdown = ({ pointerType, button, clientX }) => {
    const isDrag = pointerType === 'mouse' && button === 0;
    start = isDrag ? { x: clientX, scrollLeft: strip.scrollLeft } : undefined;
  };
  strip.onpointermove = ({ pointerId, buttons, clientX }) => {
    if (!start || buttons === 0) return;
    const way = start.x - clientX;
    // Once the strip holds the pointer, the click at the end is its own and opens no tile.
    if (Math.abs(way) > 5) strip.setPointerCapture(pointerId);
    if (strip.hasPointerCapture(pointerId)) strip.scrollLeft = start.scrollLeft + way;
  };
}
