import type { PageTable } from '../../shell/routes';

export const loyaltyPages = {
  PerklineLandingPage: async () => (await import('./home/PerklineLandingPage')).PerklineLandingPage,
} satisfies PageTable;
