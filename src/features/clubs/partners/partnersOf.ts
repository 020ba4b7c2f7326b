import { recordsIn } from '../../../core/records';
import type { CmsComponent, CmsPage } from '../../content/contentPage';
import { clubTexts } from '../texts';

const titleOf = ({ title = '' }: CmsComponent) => title.toUpperCase();

function byTitle(one: CmsComponent, other: CmsComponent) {
  if (titleOf(one) === titleOf(other)) return 0;
  return titleOf(one) < titleOf(other) ? -1 : 1;
}

/** The partners of one kind in the page's order, or all of them by name. */
export function partnersOf(components: CmsPage['components'] | undefined, kind: string = clubTexts.AllPartners) {
  const blocks = recordsIn(components);
  const shown =
    kind === clubTexts.AllPartners ? blocks.sort(byTitle) : blocks.filter(({ partnerType }) => partnerType === kind);
  return shown.filter(({ type }) => type !== 'PARAGRAPH');
}
