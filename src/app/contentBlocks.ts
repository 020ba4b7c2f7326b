import { type ContentTable, drawContent } from '../features/content/contentRenderers';

const departments = () => import('../features/catalogue/blocks/departmentRenderers');
const catalogue = () => import('../features/catalogue/blocks/catalogueRenderers');
const product = () => import('../features/catalogue/blocks/productPageRenderers');
const home = () => import('../features/home/homeRenderers');

/**
 * The content pages, each with the module whose `renderers` draw its blocks; it loads when the page is first asked for.
 * The blocks of all other pages are drawn by their screens, from the fields.
 */
const modules: ContentTable = {
  ShopLandingUrl: () => import('../features/catalogue/blocks/shopRenderers'),
  ShopBeautyUrl: departments,
  ShopBeautyHairCareUrl: departments,
  ShopBeautyMakeupUrl: departments,
  ShopBeautySkinCareUrl: departments,
  ShopElectricalUrl: departments,
  ShopHealthCategoryUrl: departments,
  ShopHomeUrl: departments,
  ShopLuxuryBeautyUrl: departments,
  ShopMomAndBabyUrl: departments,
  ShopMomBabyBathChangingUrl: departments,
  ShopMomBabyFeedingUrl: departments,
  ShopMomBabyFoodFormulasUrl: departments,
  ShopMomBabyNappiesUrl: departments,
  ShopOrderOTCMedicationUrl: departments,
  ShopProfessionalHairUrl: departments,
  ShopToiletriesUrl: departments,
  ShopBrandsatozFeaturedUrl: catalogue,
  ShopPromoLandingUrl: catalogue,
  ShopPromoNavigationUrl: catalogue,
  SearchLandingUrl: catalogue,
  ShopSelectUrl: product,
  PdpShoppingUrl: product,
  PdpDeliveryTypeUrl: product,
  OnboardingLandingUrl: () => import('../features/auth/signIn/onboardingRenderers'),
  OnboardingCongratsPerklineUrl: () => import('../features/payment/congratulationsRenderer'),
  FetchOnBoarding: () => import('../features/loyalty/greeting/onboardingRenderer'),
  FetchBabyBenefits: () => import('../features/clubs/babyClub/babyClubRenderers'),
  PharmacyLandingUrl: () => import('../features/pharmacy/landing/pharmacyRenderers'),
  MyHalwenLandingUrl: home,
  StoriesUrl: home,
};

/** The start does it: content is part of the first screens. */
export const drawContentBlocks = () => drawContent(modules);
