import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';

/** Links to these two departments name them instead of giving a category code. */
const namedDepartments = { 'brands/luxurybeauty': 'luxurybeautycatlan', 'professional-hair': 'professionalhaircatlan' };

/**
 * Whether a listing query stands for a department, which opens its own page in place of a list of products. The menu marks
 * some categories so that have none.
 */
export const leadsToDepartment = (query: string) =>
  ['clp', ...Object.keys(namedDepartments)].some((mark) => query.includes(mark)) && !!departmentPage(query);

/**
 * The content page of the department that a link means: the link's text holds a category code, which begins with "OH"
 * and ends before a query. Nothing for a category that is no department.
 */
export function departmentPage(link: string) {
  const named = Object.entries(namedDepartments).find(([text]) => link.includes(text));
  const slug = named?.[1] ?? link.slice(Math.max(link.indexOf('OH'), 0)).split('?')[0];
  const path = slug && apiConstants.ShopDepartmentsUrl.find((page) => page.includes(slug));
  if (!path) return undefined;
  // The key is found by the page, not by the slug: one department's key leaves the category code out.
  const department = dBConstants.ShopDepartmentsUrl.find((page) => path.startsWith(page.link));
  return department && { path, pageKey: department.linkName };
}
