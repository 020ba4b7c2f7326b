import type { Undescribed } from '../../shell/routes';

/** The parameters of this area's screens. */
export type ListRoutes = Undescribed<'MyListPage' | 'MyFavoritesPage'>;
