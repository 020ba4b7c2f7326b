import { CardCarousel } from '../catalogue/blocks/CardCarousel';
import { byCode, type ContentRenderer } from '../content/contentRenderers';
import { DealsForYouCarousal } from './DealsForYouCarousal';
import { MomAndBabyComp } from './MomAndBabyComp';
import { MyHalwenImageCarousal } from './MyHalwenImageCarousal';
import { RecommendedList } from './RecommendedList';
import { WishlistGrid } from './WishlistGrid';

const deals: ContentRenderer = (component) => <DealsForYouCarousal data={component} />;

export const renderers = {
  MyHalwenLandingUrl: byCode({
    'myhalwenlanding-personalised': deals,
    'myhalwenlanding-wishlist': (component) => <WishlistGrid data={component} />,
    'myhalwenlanding-mombaby': (component) => <MomAndBabyComp data={component} />,
    'myhalwenlanding-perklinedeals': (component) => <CardCarousel data={component} />,
    'myhalwenlanding-saveonfave': deals,
    'myhalwenlanding-halwenrec': (component) => <RecommendedList data={component} />,
    'myhalwenlanding-personalimg': () => <></>,
  }),
  /** The same page read a second time: only its stories, which stand above everything else. */
  StoriesUrl: byCode({
    'myhalwenlanding-brands': ({ subComponents }) => <MyHalwenImageCarousal data={subComponents} />,
  }),
};
