import type { useAppNavigation } from '../../../shell/routes';

type Open<Held> = (to: ReturnType<typeof useAppNavigation>, held: Held) => void;

/** What a tile's code may hold, and what its tap then opens. */
export type TileRoutes<Held = void> = readonly (readonly [mark: string, open: Open<Held>])[];

/** The first mark that the code holds decides. */
export const tileRoute = <Held>(routes: TileRoutes<Held>, code = '') =>
  routes.find(([mark]) => code.includes(mark))?.[1];
