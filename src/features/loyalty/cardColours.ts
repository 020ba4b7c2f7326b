/** The loyalty card's own colours, which stay the same at night. */
export const cardBlue = '#005BAA';
export const cardDark = '#003268';
