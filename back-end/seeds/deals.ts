/*
 * Lists the deals picked for two members, keyed by e-mail address in the form that can be laid
 * over a customer record. Each deal is written as a short Offer, which the helper turns into the
 * shape that is sent, with picture addresses made from a theme and the products shown. This
 * happens once, when the module loads, so the resulting objects are shared by their importers.
 */
import type { CustomerRecord, Deal } from '../backEnd';
import { mediaAddress } from '../medias/medias';
import type { Item } from '../medias/themes';

/**
 * The short form in which a deal is written down here.
 */
type Offer = {
  id: string;
  name: string;
  headline: string;
  /**
   * Chooses the look of the banner and need not match the deal: the skin deal uses "men".
   */
  theme: 'festive' | 'luxury' | 'men' | 'winter';
  /** What the picture shows. */
  shown: Item[];
  /**
   * Names the sticker picture; without it the deal has no stickerURL at all.
   */
  sticker?: string;
  /**
   * Product numbers as text. The list may be empty, as in PD2002, and need not match what the
   * picture shows.
   */
  products: string[];
};

/**
 * The correlation id follows from the id, so PD1001 gets C-PD1001. When sticker is undefined,
 * spreading it adds no key, rather than a stickerURL that is undefined.
 */
const deal = ({ id, name, headline, theme, shown, sticker, products }: Offer): Deal => ({
  promotionID: id,
  promotionCorrelationID: `C-${id}`,
  promotionName: name,
  promotionDesc: headline,
  dealsImg: mediaAddress('banner', { width: 344, height: 360, theme, aside: shown }),
  ...(sticker && { stickerURL: mediaAddress('sticker', { name: sticker }) }),
  products,
});

/** The deals that the shop has picked for its members. */
export const seedDeals: Record<string, Pick<CustomerRecord, 'deals'>> = {
  'thandi@example.com': {
    deals: {
      locked: true,
      promotions: [
        deal({
          id: 'PD1001',
          name: 'For your hair',
          headline: 'Save 30% on Novara',
          theme: 'luxury',
          shown: [
            ['bottle', 'Novara', 'Silk Shampoo'],
            ['pump', 'Novara', 'Silk Conditioner'],
          ],
          sticker: 'save30',
          products: ['100001', '100005', '100007', '100011'],
        }),
        deal({
          id: 'PD1002',
          name: 'For your skin',
          headline: 'Three for the price of two',
          theme: 'men',
          shown: [
            ['jar', 'Karoo Care', 'Clay Mask'],
            ['tube', 'Karoo Care', 'Rooibos Hand Cream'],
          ],
          sticker: '3for2',
          products: ['100003', '100008', '100009'],
        }),
        deal({
          id: 'PD1003',
          name: 'For the evening',
          headline: 'Double points on perfume',
          theme: 'festive',
          shown: [['perfume', 'Maison Karoo', 'Velvet Eau de Parfum']],
          products: ['100002'],
        }),
      ],
    },
  },
  'pieter@example.com': {
    deals: {
      locked: false,
      promotions: [
        deal({
          id: 'PD2001',
          name: 'For the cold season',
          headline: 'Save R20 on two',
          theme: 'winter',
          shown: [
            ['syrup', 'Somnil', 'Coughless Syrup'],
            ['tablets', 'Somnil', 'Painaway Tablets'],
          ],
          products: ['200001', '300001', '100005'],
        }),
        deal({
          id: 'PD2002',
          name: 'For him',
          headline: 'Half price until Sunday',
          theme: 'men',
          shown: [['shaver', 'Brillo', 'Foil Shaver']],
          products: [],
        }),
      ],
    },
  },
};

/** What members say they like, to get deals about it. */
export const preferences = {
  title: 'What do you love?',
  description: 'Choose what you like to shop for, and get deals that suit you.',
  categories: ['Skin care', 'Make-up', 'Hair', 'Perfume', 'Vitamins', 'Baby', 'Fitness', 'Home'],
};
