import { personalisation } from '../platform/personalisation';
import { TrackError } from '../platform/trackError';
import { BASE_URL } from './apiConstants';
import type { CampaignTarget } from './dBConstants';
import { Utility } from './Utility';

/** The fields of a product's details that events carry. */
export type ProductFacts = {
  code?: string;
  description?: string;
  brand?: string;
  category?: string;
  categoryURL?: string;
  url?: string;
  price?: { value?: number };
  stock?: { stockLevelStatus?: string; stockLevel?: number };
  images?: { url?: string }[];
  averageRating?: number;
  numberOfReviews?: number;
  otcFlag?: boolean;
};

type CampaignHandler<T> = (content: T) => void;

// biome-ignore lint/suspicious/noExplicitAny: each target has its own content, known to its handler alone
const handlers = new Map<string, CampaignHandler<any>>();
let isListening = false;

const passOn =
  (operation: Parameters<typeof personalisation.tell>[0]) =>
  (data: object = {}) =>
    personalisation.tell(operation, data);

/** The bridge to the personalisation service: tells it what the customer does, and hands out what it chose for them. */
export const eventListener = {
  setUserId: (id: string | number) => personalisation.setUserId(String(id)),

  setUserAttribute: (name: unknown, value: unknown) =>
    personalisation.tell('setUserAttribute', { name: String(name), value: String(value) }),

  trackAction: (action: string) => personalisation.tell('trackAction', { action }),

  viewItem: (product: ProductFacts) => personalisation.tell('viewItem', { item: pdpProduct(product) }),

  addToCart: (code: string | undefined, quantity: number) =>
    personalisation.tell('addToCart', { item: { id: code || '' }, quantity }),

  favorite: (code?: string) => personalisation.tell('favorite', { item: { id: code || null } }),

  viewCategory: (category: string) => personalisation.tell('viewCategory', { category }),

  start: passOn('start'),
  purchase: passOn('purchase'),
  trackClickThrough: passOn('trackClickThrough'),
  trackDismissal: passOn('trackDismissal'),
  trackImpression: passOn('trackImpression'),

  /** Asks for the content of a campaign target. The newest handler of a target gets it. */
  setCampaignHandler<T extends object>(target: string, handler: CampaignHandler<T>) {
    handlers.set(target, handler);
    isListening = true;
    rememberTarget(target).catch(TrackError);
    deliver(target).catch(TrackError);
  },

  /** Ends the listening for campaign content until a handler is set again. */
  removeAllListeners(_event: 'InteractionStudioCampaignHandler') {
    isListening = false;
  },
};

async function deliver(target: string) {
  const content = await personalisation.campaign(target);
  if (content && isListening) handlers.get(target)?.(content);
}

// Campaign contents are chosen for one person and lie under their targets' names, so the names are kept: the contents
// must go when that person signs out.
const targetList = 'CampaignTargets' as CampaignTarget;
let known: Promise<Set<string>> | undefined;

/** Never fails: nobody could sign in or out over a damaged list. */
function knownTargets() {
  known ??= Utility.getJsonValue<string[]>(targetList)
    .then((names) => new Set(names))
    .catch((error) => {
      TrackError(error);
      return new Set();
    });
  return known;
}

async function rememberTarget(target: string) {
  const names = await knownTargets();
  if (names.has(target)) return;
  names.add(target);
  await Utility.setJsonValue(targetList, [...names]);
}

/** The keys under which campaign contents lie. */
export const campaignKeys = async () => [...(await knownTargets())] as CampaignTarget[];

function pdpProduct(product: ProductFacts) {
  const picture = product.images?.[0]?.url;
  return {
    id: product.code || null,
    url: product.url ? BASE_URL + product.url : null,
    imageUrl: picture ? BASE_URL + picture : null,
    price: product.price?.value ?? null,
    stockStatus: product.stock?.stockLevelStatus || null,
    inventoryCount: product.stock?.stockLevel ?? null,
    rating: product.averageRating || null,
    numRatings: product.numberOfReviews || null,
    brandOriginal: product.brand || null,
    offerValidUntil: null,
    otc: product.otcFlag || null,
    categories: product.category || null,
    stickerURLs: null,
    offerPrice: product.price || null,
    dimensions: {
      Brand: product.brand || null,
      OnPromotion: null,
      Concerns: null,
      KeyFeatures: null,
      OhOne: null,
      OhTwo: null,
      OhThree: null,
      OhFour: null,
      DiscoveryVitalityFlag: null,
      OnlineOnlyExclusivesFlag: null,
      OnlyAtHalwenFlag: null,
      SourcediinSAFlag: null,
      NewnessFlag: null,
      PromotionCampaign: null,
      PromotionType: null,
    },
  };
}
