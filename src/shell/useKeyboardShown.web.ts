import { useSyncExternalStore } from 'react';

/** More than a browser's own bars take when they come back. */
const leastKeyboard = 150;

/** The window, and how high it has been since the screen was last turned. Asking for it costs a layout of the page. */
const size = { width: 0, height: 0, most: 0 };

function measure() {
  const { innerWidth: width, visualViewport } = window;
  const height = visualViewport ? visualViewport.height * visualViewport.scale : window.innerHeight;
  Object.assign(size, { width, height, most: width === size.width ? Math.max(height, size.most) : height });
}

measure();
window.visualViewport?.addEventListener('resize', measure);

const isTyping = () => !!document.activeElement?.matches('input:not([readonly]), textarea:not([readonly])');

/** Browsers don't tell of the keyboard: it is open where somebody types on a touch screen that has become lower. */
const isShown = () => size.most - size.height > leastKeyboard && isTyping() && matchMedia('(pointer: coarse)').matches;

function subscribe(drawAgain: () => void) {
  const { visualViewport } = window;
  visualViewport?.addEventListener('resize', drawAgain);
  document.addEventListener('focusin', drawAgain);
  document.addEventListener('focusout', drawAgain);
  return () => {
    visualViewport?.removeEventListener('resize', drawAgain);
    document.removeEventListener('focusin', drawAgain);
    document.removeEventListener('focusout', drawAgain);
  };
}

export const useKeyboardShown = () => useSyncExternalStore(subscribe, isShown);

/** The browser itself keeps what floats above the keyboard. */
export const useKeyboard = () => 0;
