import type { CmsSubComponent } from './contentPage';

const placeOf = ({ sectionName }: CmsSubComponent) => {
  const place = Number.parseInt(sectionName ?? '', 10);
  return Number.isNaN(place) ? Number.POSITIVE_INFINITY : place;
};

/** Puts the entries of a page, or its blocks, in the order of their numbers; those without one follow as they stood. */
export function sortSubComponent<Entry extends CmsSubComponent>(entries: readonly Entry[]): Entry[] {
  return [...entries].sort((a, b) => {
    const [first, second] = [placeOf(a), placeOf(b)];
    return first === second ? 0 : first - second;
  });
}
