import type { ContentRenderer } from '../../content/contentRenderers';
import { ProductCarousel } from '../ProductCarousel';
import { FeaturedBrands } from './FeaturedBrands';
import { PharmacyHome } from './PharmacyHome';

// Blocks that several pages hold, each under a code of its own.

/** The editors write the product codes into the block's description. */
export const productCarousel: ContentRenderer = (component) => (
  <ProductCarousel
    title={component.title}
    data={component.description}
    linkName={component.linkName}
    linkUrl={component.linkUrl}
    component={component}
  />
);

export const featuredBrands: ContentRenderer = ({ title, subComponents, linkName, linkUrl }) => (
  <FeaturedBrands title={title} data={subComponents} linkName={linkName} linkUrl={linkUrl} />
);

export const categoryTiles: ContentRenderer = ({ title, subComponents }) => (
  <PharmacyHome title={title} data={subComponents} />
);
