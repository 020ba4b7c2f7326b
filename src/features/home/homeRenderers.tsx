import { CardCarousel } from '../content/CardCarousel';
import { addContentRenderers, byCode, type ContentRenderer } from '../content/contentRenderers';
import { DealsForYouCarousal } from './DealsForYouCarousal';
import { MomAndBabyComp } from './MomAndBabyComp';
import { RecommendedList } from './RecommendedList';
import { WishlistGrid } from './WishlistGrid';

const deals: ContentRenderer = (component) => <DealsForYouCarousal data={component} />;

addContentRenderers({
  MyHalwenLandingUrl: byCode({
    'myhalwenlanding-personalised': deals,
    'myhalwenlanding-wishlist': (component) => <WishlistGrid data={component} />,
    'myhalwenlanding-mombaby': (component) => <MomAndBabyComp data={component} />,
    'myhalwenlanding-perklinedeals': (component) => <CardCarousel data={component} />,
    'myhalwenlanding-saveonfave': deals,
    'myhalwenlanding-halwenrec': (component) => <RecommendedList data={component} />,
    'myhalwenlanding-personalimg': () => <></>,
  }),
});
