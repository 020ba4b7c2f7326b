import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { keptAnswer } from '../../core/keptAnswer';
import type { ServiceAnswer } from '../../core/serviceAnswer';
import { getService } from '../../core/services';

/** A link of the shop's menu: a site link, or the list of makers of a category. */
export type NavLink = {
  linkName: string;
  linkURL: string;
  /** Leads to promotions. */
  promotions?: boolean;
};

/** A department or category of the shop's menu. The root has only `children`, the departments. */
export type NavNode = { title: string; children?: NavNode[]; links?: NavLink[] };

const menu = keptAnswer<Partial<NavNode>>({
  key: dBConstants.CategoryNavigationUrl,
  hours: 1,
  ask: () => getService.serviceCall<Partial<NavNode>>(apiConstants.CategoryNavigationUrl, {}, true),
  isGood: (answer) => answer.fetch_status !== 'Fail' && Array.isArray(answer.children),
});

/** The shop's menu, at most an hour old. */
export const fetchDepartments = async (): Promise<ServiceAnswer<Partial<NavNode>>> => (await menu.load()) ?? {};
