/** Only a browser reads its storage with the same hand that draws: a phone need not wait. */
export const afterFrame = () => Promise.resolve();
