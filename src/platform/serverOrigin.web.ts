/** The local back end serves the page too: its address is the page's own. */
export const serverOrigin = window.location.origin;
