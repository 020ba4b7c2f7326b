/** Texts that only the clubs' pages show. */
export const clubTexts = {
  // Clubs
  BabyClub: 'Baby Club',
  SeniorsClub: 'Seniors Club',
  UpdateBabyClub: 'Update Baby Club',
  Child: (place: number) => `Child ${place}`,
  Removed: (name: string) => `${name} was removed from Baby Club.`,
  LeavesAtThree: (name: string) => `At 36 months old, ${name} will automatically get removed from Halwen BabyClub.`,

  // Partners
  /** The chip that shows them all; the back end names it so. */
  AllPartners: 'All Partners',
  KindOfPartner: 'Kind of partner',

  // Deals
  Hey: (name: string) => `Hey ${name}, you have`,
  NewDeals: (count: number) => `${count} new `,
  PerklineDealsEnd: 'Perkline Deals.',
  PerklineDeals: 'Perkline deals',
  NoProducts: 'No Products available',
  DealsHelp: [
    ['These Perkline deals have been hand-', 'picked just for you.'],
    ['Simply unlock your these deals and they', 'will be be added to your card.'],
    ['If you’re shopping these deals in-store', 'make sure to scan your Perkline.'],
    ['Take note of the promotion dates and', 'check back regularly for new deals.'],
  ],
};
