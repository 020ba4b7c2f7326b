import { BannerCarousel } from './BannerCarousel';
import { CardCarousel } from './CardCarousel';
import { byCode } from '../../content/contentRenderers';
import { PharmacyServicesCarousel } from './PharmacyServicesCarousel';
import { PromoImageComponent } from './PromoImageComponent';
import { ShopBrandingComponent } from './ShopBrandingComponent';
import { categoryTiles, featuredBrands, productCarousel } from './sharedBlocks';

export const renderers = {
  ShopLandingUrl: byCode({
    'shoplanding-promos': ({ subComponents }) => <PromoImageComponent data={subComponents} />,
    'shoplanding-category': ({ subComponents }) => <ShopBrandingComponent data={subComponents} />,
    'shoplanding-banner': (component) => <CardCarousel data={component} />,
    'shoplanding-products-on-promotion': productCarousel,
    'shoplanding-top-sellers': productCarousel,
    'shoplanding-save-even-more': ({ title, subComponents }) => <BannerCarousel title={title} data={subComponents} />,
    'shoplanding-brand-ad1': productCarousel,
    'shoplanding-brand-ad2': productCarousel,
    'shoplanding-featured-brands': featuredBrands,
    'shoplanding-pharmacy': categoryTiles,
    'shoplanding-pharmacy-services': ({ title, subComponents, linkName, linkUrl }) => (
      <PharmacyServicesCarousel title={title} data={subComponents} linkName={linkName} linkUrl={linkUrl} />
    ),
    'shoplanding-otc-medication': productCarousel,
    'shoplanding-discovery': productCarousel,
  }),
};
