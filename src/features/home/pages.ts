import type { PageTable } from '../../shell/routes';

export const homePages = {
  MyHalwen: async () => (await import('./MyHalwenLandingPage')).MyHalwenLandingPage,
} satisfies PageTable;
