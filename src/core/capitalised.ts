/** A nickname or title as it is shown: saved ones may begin with a small letter. */
export const capitalised = (text = '') => text.charAt(0).toUpperCase() + text.slice(1);
