const wish = matchMedia('(prefers-reduced-motion: reduce)');

/** Whether the customer has asked the browser to keep things still. */
export const isMotionReduced = () => wish.matches;
