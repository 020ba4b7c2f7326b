import { useEffect } from 'react';
import { apiConstants } from '../../../core/apiConstants';
import { dBConstants } from '../../../core/dBConstants';
import { eventListener } from '../../../core/eventListener';
import { pageConstants } from '../../../core/pageConstants';
import { Utility } from '../../../core/Utility';
import { TrackError } from '../../../platform/trackError';
import { useAction } from '../../../shell/useAction';
import { useReading } from '../../../shell/useReading';
import { type CmsPage, type CmsSubComponent, cmsSubComponents } from '../../content/contentPage';
import { useContentPage } from '../../content/useContentPage';
import { fetchDepartments, type NavNode } from '../categoryTree';
import type { DepartmentNavigationParams } from '../routes';
import { levelOf } from './shopLinks';

/** The card that leads to all makers; every other one leads into the shop's menu. */
export const isForBrands = ({ linkUrl }: CmsSubComponent) => linkUrl === '/all-brands';

type Destination =
  | [screen: typeof pageConstants.BrandAtoZLandingPage, params: undefined]
  | [screen: typeof pageConstants.DepartmentNavigationPage, params: DepartmentNavigationParams | undefined];

/** The departments as the shop's editors show them. `open` finds the screen behind a card and hands it to `push`. */
export function useDepartments(push: (...destination: Destination) => void) {
  const { page, retry } = useContentPage(apiConstants.ShopMainDepartmentsUrl, dBConstants.ShopMainDepartmentsUrl);
  const menu = useReading('shop menu', fetchDepartments).value;
  const { start, feedback } = useAction();

  // The filters of a listing leave out what only repeats a department.
  useEffect(() => {
    const titles = cardsOf(page)?.map(({ title = '' }) => title.toLowerCase());
    if (titles?.length) Utility.setJsonValue(dBConstants.BreadCrumb, titles).catch(TrackError);
  }, [page]);

  const open = (card: CmsSubComponent) => {
    eventListener.viewCategory(card.title ?? '');
    if (isForBrands(card)) return push(pageConstants.BrandAtoZLandingPage, undefined);
    const enter = (departments: NavNode[]) => {
      const department = departments.find(({ title }) => title === card.title);
      push(pageConstants.DepartmentNavigationPage, department && levelOf(department));
    };
    if (menu && menu.fetch_status !== 'Fail') return enter(menu.children);
    return start(async () => {
      const answer = await fetchDepartments();
      if (answer.fetch_status === 'Fail') return answer.fetch_message;
      enter(answer.children);
    });
  };

  return { /** None are known while they load. */ cards: cardsOf(page), retry, open, feedback };
}

function cardsOf(page: Partial<CmsPage> | undefined) {
  const blocks = page?.components?.filter(({ code, visible }) => visible === true && code === 'shop-departments');
  return page && cmsSubComponents(blocks?.at(-1)?.subComponents);
}
