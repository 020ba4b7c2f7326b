import { pageConstants } from '../../../core/pageConstants';
import { LinkGenerate } from '../../content/contentLinks';
import type { NavLink, NavNode } from '../categoryTree';
import { leadsToDepartment } from '../departmentPage';
import type { CategoryListingParams, DepartmentNavigationParams } from '../routes';

/** What a listing learns of the way to it. */
type Way = Pick<CategoryListingParams, 'breadCrumb' | 'trackTitle'>;

/**
 * The screen that a link of the shop's menu opens, with its parameters, for `navigation.push`: the makers of a category,
 * a department's own page, else a list of products.
 */
export function getLinkRedirection({ linkName, linkURL }: NavLink, way?: Way) {
  const brands = /\/all-brands(?:\?cat=(.*))?$/.exec(linkURL);
  if (brands) return [pageConstants.BrandAtoZLandingPage, { code: brands[1] ?? '' }] as const;
  const query = LinkGenerate(linkURL);
  if (leadsToDepartment(query)) return [pageConstants.CategoryLandingPage, { code: query }] as const;
  return [pageConstants.CategoryListingPage, { title: linkName, linkURL: query, ...way }] as const;
}

/** What the menu shows below a department, or below a category of the level above. */
export const levelOf = (
  { title, children, links }: NavNode,
  above?: DepartmentNavigationParams,
): DepartmentNavigationParams => ({
  title,
  data: children,
  links,
  breadCrumb: [...(above?.breadCrumb ?? []), title.toLowerCase()],
  trackTitle: above && `${above.trackTitle ?? above.title}|${title}`,
});
