/** Whether the customer has asked the browser to keep things still. */
export const isMotionReduced = () => matchMedia('(prefers-reduced-motion: reduce)').matches;
