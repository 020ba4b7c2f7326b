import { useSyncExternalStore } from 'react';

/** More than a browser's own bars take when they come back. */
const leastKeyboard = 150;

/** The window at its highest, since the screen was last turned. */
let full = { width: 0, height: 0 };

const isTyping = () => !!document.activeElement?.matches('input:not([readonly]), textarea:not([readonly])');

/** Browsers don't tell of the keyboard: it is open where somebody types on a touch screen that has become lower. */
function isShown() {
  const { innerWidth: width, visualViewport } = window;
  const height = visualViewport ? visualViewport.height * visualViewport.scale : window.innerHeight;
  if (width !== full.width || height > full.height) full = { width, height };
  return full.height - height > leastKeyboard && isTyping() && matchMedia('(pointer: coarse)').matches;
}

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
