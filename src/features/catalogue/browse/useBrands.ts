import { onlyShown, withTexts } from '../../../core/onlyShown';
import { useState } from 'react';
import { apiConstants } from '../../../core/apiConstants';
import { dBConstants } from '../../../core/dBConstants';
import { errorConstants } from '../../../core/errorConstants';
import { keptAnswer } from '../../../core/keptAnswer';
import { recordsIn } from '../../../core/records';
import { fetchFail } from '../../../core/serviceAnswer';
import { getService } from '../../../core/services';
import { useReading } from '../../../shell/useReading';
import { cmsSubComponents } from '../../content/contentPage';
import { useContentPage } from '../../content/useContentPage';

export type Brand = { brandName: string; brandCode: string };

/** The makers of a category, and the initials under which they are listed. */
type BrandAtoZData = { brandInitials?: string[]; brandList?: Brand[] };

async function loadBrands(category: string, hours: number) {
  const path = `${apiConstants.BrandAtoZUrl}${category}` as const;
  const answer = await keptAnswer<BrandAtoZData>({
    key: path,
    hours,
    ask: async () => withTexts(await onlyShown(getService.serviceCall<BrandAtoZData>(path, {}, true))),
    isGood: (brands) => brands.fetch_status !== 'Fail' && Array.isArray(brands.brandList),
  }).load();
  return answer?.fetch_status === 'Fail' || Array.isArray(answer?.brandList)
    ? answer
    : fetchFail(errorConstants.TryAgain);
}

/** Among the cards of the departments page stand two that are no department. */
const others = ['Select Department', 'Brands A - Z'];

/** The makers of a category, or all of them, as the customer narrows them down. `code` is where the page was opened. */
export function useBrands(code = '') {
  const { page } = useContentPage(apiConstants.ShopMainDepartmentsUrl, dBConstants.ShopMainDepartmentsUrl);
  const departments = cmsSubComponents(page?.components?.[0]?.subComponents).filter(
    ({ title = '' }) => !others.includes(title),
  );

  const [department, setDepartment] = useState<string>();
  const [initial, setInitial] = useState('');

  // Links of content pages lead here with a whole query.
  const opened = /OH\w+/.exec(code)?.[0] ?? '';
  const chosen = departments.find(({ title, description }) =>
    department === undefined ? opened && description === opened : title === department,
  );
  const category = department === undefined ? opened : (chosen?.description ?? '');
  const { value, isReading, retry } = useReading(`brands ${category}`, () =>
    loadBrands(category, department === undefined ? 60 : 1),
  );

  const answer = value?.fetch_status === 'Fail' ? undefined : value;
  return {
    departments,
    department: chosen?.title,
    setDepartment,
    initials: answer?.brandInitials ?? [],
    initial,
    setInitial,
    sections: sectionsOf(answer, initial),
    isReading: isReading && !answer,
    /** Why there is no list. */
    failure: value?.fetch_status === 'Fail' ? value.fetch_message : undefined,
    retry,
  };
}

function sectionsOf({ brandInitials, brandList }: BrandAtoZData = {}, initial: string) {
  const brands = recordsIn(brandList);
  const startsWith = (start: string) =>
    brands.filter(({ brandName }) => brandName?.[0]?.toUpperCase() === start.toUpperCase());
  return (initial ? [initial] : (brandInitials ?? [])).map((title) => ({ title, data: startsWith(title) }));
}
