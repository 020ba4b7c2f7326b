import { onlyShown } from '../../core/onlyShown';
import { apiConstants } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { keptAnswer } from '../../core/keptAnswer';
import { recordsIn } from '../../core/records';
import { fetchFail, type ServiceAnswer } from '../../core/serviceAnswer';
import { getService } from '../../core/services';

/** A link of the shop's menu: a site link, or the list of makers of a category. */
export type NavLink = {
  linkName: string;
  linkURL: string;
  /** Leads to promotions. */
  promotions?: boolean;
};

/** A department or category of the shop's menu. */
export type NavNode = { title: string; children?: NavNode[]; links?: NavLink[] };

/** The root of the menu; its children are the departments. */
type Menu = { children: NavNode[] };

const menu = keptAnswer<Menu>({
  key: dBConstants.CategoryNavigationUrl,
  hours: 1,
  ask: () => onlyShown(getService.serviceCall<Menu>(apiConstants.CategoryNavigationUrl, {}, true)),
  isGood: (answer) => answer.fetch_status !== 'Fail' && Array.isArray(answer.children),
});

/** The shop's menu, at most an hour old. */
export async function fetchDepartments(): Promise<ServiceAnswer<Menu>> {
  const answer = await menu.load();
  if (answer?.fetch_status === 'Fail') return answer;
  return Array.isArray(answer?.children) ? answer : fetchFail(errorConstants.TryAgain);
}

const isForAll = ({ linkName }: NavLink) =>
  linkName.includes(appConstants.StringCapitalAll) || linkName.includes(appConstants.StringSmallAll);
const isPromotion = ({ linkName }: NavLink) => linkName.includes(appConstants.Promotions);

/** The links of a level that lead somewhere: to its promotions, to a single category each, and to all of its products. */
export function linksOf({ links }: Pick<NavNode, 'links'>) {
  const leading = recordsIn(links).filter(({ linkURL }) => linkURL);
  return {
    promotions: leading.filter(isPromotion),
    single: leading.filter((link) => !isForAll(link) && !isPromotion(link)),
    forAll: leading.filter(isForAll),
  };
}
