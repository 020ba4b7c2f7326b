/*
 * Passes a content block's texts and link to the product carousel, set apart from the panel above
 * it.
 */
import { usePalette } from '../../../shell/colorThemes';
import { ProductCarousel } from '../../catalogue/ProductCarousel';
import type { CmsComponentRecord } from '../../content/contentPage';
import { panelStyles } from './Panel';

/** The products of a content page's block, in a wallet's sheet. */
export function ProductPanel({ block }: { block?: CmsComponentRecord }) {
  // The palette hook has to run before the early return, since React needs the same hooks at each
  // render and the block may arrive only after the first one.
  const { parted } = panelStyles(usePalette());
  if (!block) return null;
  const { title, description, linkName, linkUrl } = block;
  return (
    <ProductCarousel
      title={title}
      data={description}
      linkName={linkName}
      linkUrl={linkUrl}
      component={block}
      style={parted}
    />
  );
}
