import { BASE_URL } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { isOwnPath } from '../../core/ownPath';
import { pageConstants } from '../../core/pageConstants';
import type { CmsPicture } from './contentPage';

const { AmpSource, CountInitial, QuestionQ, SlashC } = appConstants;

/** A link of the back end's own as its path: some are written with the whole address. */
export const pathOf = (link: string) => (link.startsWith(BASE_URL) ? link.slice(BASE_URL.length) : link);

/** Turns the link of a content page into the query that the product listing sends to the back end. */
export function LinkGenerate(link?: string | null): string {
  let query = pathOf(link ?? '');
  if (query && !query.includes(CountInitial)) query += (query.includes(QuestionQ) ? '' : QuestionQ) + CountInitial;

  const category = query.indexOf(SlashC);
  if (category >= 0) query = query.slice(category + SlashC.length);
  else if (query.startsWith('/')) query = query.slice(1);
  return query + AmpSource;
}

/** What a link's text may hold, and the screen that it then opens. A widget names those that it follows, in order. */
const destinations = {
  'all-brands': pageConstants.BrandAtoZLandingPage,
  'baby-club': pageConstants.Clubpage,
  clp: pageConstants.CategoryLandingPage,
  '/rest/': pageConstants.PromotionLandingPage,
} as const;

type Mark = keyof typeof destinations;

/** The screen that a content link opens: the first of the given marks that the link holds decides, else the listing. */
export function linkDestination<M extends Mark>(link: string | undefined, marks: readonly M[]) {
  const mark = marks.find((text) => link?.includes(text));
  return mark ? destinations[mark] : pageConstants.CategoryListingPage;
}

/** What the listing needs to know of the link that opens it. */
export const listingOf = (title: string | undefined, link: string | undefined) => ({
  title,
  linkURL: LinkGenerate(link),
  trackTitle: title,
});

/** The whole address of a picture. An entry without one gets an address that fails, so that "no picture" shows. */
export function pictureAddress(picture: CmsPicture | null | undefined): string {
  const path = `${picture?.url ?? ''}`;
  return BASE_URL + (isOwnPath(path) ? path : '/');
}
