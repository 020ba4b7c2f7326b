import type { ReactElement } from 'react';
import type { dBConstants } from '../../core/dBConstants';
import { TrackError } from '../../core/trackError';
import type { CmsComponentRecord } from './contentPage';

/** Makes the widget of one block, or nothing for a block that it does not know. */
export type ContentRenderer = (component: CmsComponentRecord) => ReactElement | undefined;

type PageName = Extract<(typeof dBConstants)[keyof typeof dBConstants], string>;

const departments = () => import('./blocks/departmentRenderers');
const catalogue = () => import('./blocks/catalogueRenderers');
const product = () => import('./blocks/productPageRenderers');
const home = () => import('../home/homeRenderers');
/** The screen draws the blocks from their fields. */
const bare = null;

/**
 * Every content page, by the key under which it is kept for an hour, with the module whose `renderers` draw its blocks.
 * The module loads when the page is first asked for.
 */
const modules = {
  ShopLandingUrl: () => import('./blocks/shopRenderers'),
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
  ShopMainDepartmentsUrl: bare,
  ShopBrandsatozFeaturedUrl: catalogue,
  ShopPromoLandingUrl: catalogue,
  ShopPromoNavigationUrl: catalogue,
  SearchLandingUrl: catalogue,
  ShopSelectUrl: product,
  PdpShoppingUrl: product,
  PdpDeliveryTypeUrl: product,
  PdpDeliveryTimes: bare,
  OrderConfirmationUrl: bare,
  ShopReturnOptions: bare,
  OnboardingLandingUrl: () => import('./blocks/onboardingRenderers'),
  OnboardingCongratsPerklineUrl: () => import('../payment/congratulationsRenderer'),
  PharmacyLandingUrl: () => import('../pharmacy/landing/pharmacyRenderers'),
  MyHalwenLandingUrl: home,
  StoriesUrl: home,
  FetchPartners: bare,
  FetchClubUrl: bare,
  FetchSeniorClubUrl: bare,
  SeniorClubJoined: bare,
  FetchGreatChoicesUrl: bare,
  FetchBabyClubUrl: bare,
  FetchBabyBenefits: bare,
  FetchPointsDetails: bare,
  FetchCashbackProducts: bare,
} satisfies { [Key in PageName]?: (() => Promise<{ renderers: Record<Key, ContentRenderer> }>) | null };

export type CmsPageKey = keyof typeof modules;

type Renderers = { [Key in CmsPageKey]?: ContentRenderer };
type Load = (() => Promise<{ renderers: Renderers }>) | null;

const loaded = new Map<Load, Renderers>([[bare, {}]]);

async function loadModule(load: Load) {
  if (load && !loaded.has(load)) loaded.set(load, (await load()).renderers);
}

/** Has the page's blocks drawn from now on. */
export const loadRenderer = (pageKey: CmsPageKey) => loadModule(modules[pageKey]);

export const isRendererReady = (pageKey: CmsPageKey) => loaded.has(modules[pageKey]);

/** For whoever loads them ahead, as the screens. */
export const contentAreas = [...new Set<Load>(Object.values(modules))].map((load) => ({
  warmUp: () => loadModule(load),
}));

/** A renderer that looks the block's `code` up in a table. */
export const byCode =
  (table: Record<string, ContentRenderer>): ContentRenderer =>
  (component) =>
    component.code && Object.hasOwn(table, component.code) ? table[component.code](component) : undefined;

/** The widget of one block. A block whose renderer fails stays empty, and the rest of the page is built as usual. */
export function addCmsComponents(pageKey: CmsPageKey, component: CmsComponentRecord): ReactElement | undefined {
  try {
    return loaded.get(modules[pageKey])?.[pageKey]?.(component);
  } catch (error) {
    TrackError(error);
  }
}
