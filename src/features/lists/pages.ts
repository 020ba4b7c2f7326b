import type { PageTable } from '../../shell/routes';

export const listsPages = {
  MyListPage: async () => (await import('./MyListPage')).MyListPage,
  MyFavoritesPage: async () => (await import('./MyFavoritesPage')).MyFavoritesPage,
} satisfies PageTable;
