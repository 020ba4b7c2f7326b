/** A whole e-mail address, as far as a form can tell. */
export const emailPattern = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
