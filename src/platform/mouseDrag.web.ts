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
    if (!strip.hasPointerCapture(pointerId)) return;
    strip.style.scrollSnapType = 'none'; // else it would leap from one place of rest to the next
    strip.scrollLeft = start.scrollLeft + way;
  };
  strip.onlostpointercapture = () => comeToRest(strip);
}

/** Glides on to where the browser would let the strip rest; a strip without such places stays. */
function comeToRest(strip: HTMLElement) {
  const { scrollLeft } = strip;
  strip.style.scrollSnapType = '';
  if (getComputedStyle(strip).scrollSnapType === 'none') return;
  strip.scrollLeft = scrollLeft;
  const rest = strip.scrollLeft;
  strip.style.scrollSnapType = 'none';
  strip.scrollLeft = scrollLeft;
  strip.scroll({ left: rest, behavior: 'smooth' });
  setTimeout(() => {
    strip.style.scrollSnapType = '';
  }, 400);
}
