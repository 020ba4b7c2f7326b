/** A browser keeps no copies: what a page has read lies in its memory. */
export function removeFile(_uri: string) {}
export function removeCached(_folder: string) {}
