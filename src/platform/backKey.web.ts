/** A browser has no back key; its Back button goes through the navigation. */
export function useBackKey(_handler: () => boolean) {}
