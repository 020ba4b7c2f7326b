import { byCode, type ContentRenderer } from '../../content/contentRenderers';
import { DeliveryCard } from '../../product/DeliveryCard';
import { productCarousel } from './sharedBlocks';

/** The card reads its delivery options itself, whatever block stands for it. */
const deliveryCard: ContentRenderer = () => <DeliveryCard />;

export const renderers = {
  PdpShoppingUrl: byCode({
    'pdp-shop-you-might-like': productCarousel,
    'pdp-shop-frequently-purchased': productCarousel,
  }),
  PdpDeliveryTypeUrl: deliveryCard,
  ShopSelectUrl: deliveryCard,
};
