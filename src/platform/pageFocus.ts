/** Phones tell by themselves that another page shows. */
export const followPages = (_key: string) => {};
