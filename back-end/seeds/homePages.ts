/*
 * Describes the content of four pages of the app: home, pharmacy, the first walkthrough and the
 * congratulations after getting a Perkline. Each is a list of sections handed to a page helper,
 * with pictures and links made by the small helpers from the same module. Everything is built once
 * on loading and leaves through the single list at the end, so a new page has to be added there
 * too.
 */
import { badge, banner, categoryLink, page, plainPage, tile } from './pageParts';

/**
 * The meaning of description depends on the section: some hold numbers separated by commas, others
 * a sentence to read, so do not treat it alike everywhere. The target "home-banner" is the second
 * half of a key in campaigns; renaming it here alone breaks the match with "P1001/home-banner". In
 * the stories, sectionName is text and the entries are out of order: by number they run 1, 2, 10,
 * 11, 12, but compared as text 2 would come last. The final map swaps picture and maker for media
 * and logo, so those two do not reach the page.
 */
const home = page('myhalwen/landing', 'MyHalwen', [
  {
    code: 'myhalwenlanding-personalised',
    title: 'Save on your favourites',
    description: '100002,100008,309301,100004,237863',
    linkName: 'View all',
    linkUrl: '/products/c/OH1?q=%3Arelevance%3ApromoStickerplp%3A1&text=',
    media: banner(343, 565, {
      title: 'Beauty for less',
      subtitle: 'Chosen from what you love',
      theme: 'beauty',
      covered: 0.62,
    }),
  },
  {
    code: 'myhalwenlanding-wishlist',
    title: 'Still on your mind?',
    description: 'Treat yourself from your wish list',
    logo: badge('Halwen'),
    linkName: 'Shop gifts',
    linkUrl: categoryLink('Gifts', 'OH200010'),
    subComponents: [
      { linkName: 'Fragrances', media: tile('Fragrances'), linkUrl: categoryLink('Fragrances', 'OH200004') },
      { linkName: 'Makeup', media: tile('Makeup'), linkUrl: categoryLink('Makeup', 'OH200001') },
      { linkName: 'Skincare', media: tile('Skincare'), linkUrl: '/skin-care/c/OH200002' },
      { linkName: 'Candles', media: tile('Candles'), linkUrl: categoryLink('Candles', 'OH200031') },
      { linkName: 'Last year', media: tile('Gifts'), linkUrl: categoryLink('Gifts', 'OH200010'), visible: false },
      { linkName: 'Hair', media: tile('Hair'), linkUrl: '/beauty/hair/c/OH200003' },
      { linkName: 'Hair styling', media: tile('Hair Styling Tools'), linkUrl: categoryLink('Styling', 'OH200024') },
      { linkName: 'Gifts', media: tile('Gifts'), linkUrl: categoryLink('Gifts', 'OH200010') },
    ],
  },
  {
    code: 'myhalwenlanding-mombaby',
    title: 'Mom & Baby',
    isPersonalised: true,
    target: 'home-banner',
    linkName: 'Mom & Baby',
    linkUrl: '/mom-and-baby/c/OH10008',
    media: banner(343, 400, {
      title: 'Bath time made easy',
      subtitle: 'Gentle care for your baby',
      action: 'Shop now',
      theme: 'baby',
    }),
  },
  {
    code: 'myhalwenlanding-perklinedeals',
    title: 'Perkline deals',
    subComponents: [
      {
        title: 'Double points',
        media: banner(327, 327, {
          title: 'Double points weekend',
          subtitle: 'On everything by Halwen',
          theme: 'perkline',
        }),
        linkUrl: '/halwen/c/0000HLWN',
      },
      {
        title: 'Fresh home',
        media: banner(327, 327, { title: 'Fresh home', subtitle: 'Candles, towels and cleaning', offer: '20% off' }),
        linkUrl: '/home/c/OH10006',
      },
      {
        title: 'Promotions',
        media: banner(327, 327, {
          title: 'Winter wellness',
          subtitle: 'All offers on one page',
          action: 'See the offers',
        }),
        linkUrl: '/rest/v2/halwen/promotions/page/winter',
      },
    ],
  },
  {
    code: 'myhalwenlanding-saveonfave',
    title: 'Time to stock up',
    description: '100001,100005,193346,41481,100007',
    linkName: 'View all',
    linkUrl: '/toiletries/c/OH10010',
    media: banner(343, 565, {
      title: 'Fresh every day',
      subtitle: 'Bathroom favourites at good prices',
      theme: 'toiletries',
      covered: 0.62,
    }),
  },
  {
    code: 'myhalwenlanding-halwenrec',
    additionalInfo: 'Picked for you',
    title: 'Halwen recommends',
    description: '100003,100004,200001,300001',
    logo: badge('Halwen'),
  },
  { code: 'myhalwenlanding-personalimg', media: banner(343, 400, { title: 'Just for you', theme: 'love' }) },
  {
    code: 'myhalwenlanding-brands',
    title: 'Stories',
    // The row is put in order by `sectionName`.
    subComponents: [
      { sectionName: '2', title: 'All brands', picture: 'All brands', maker: 'Novara', linkUrl: '/all-brands' },
      { sectionName: '10', title: 'Baby Club', picture: 'Baby Club', maker: 'Baby Club', linkUrl: '/clubs/baby-club' },
      {
        sectionName: '1',
        title: 'Skincare',
        picture: 'Skincare',
        maker: 'Karoo Care',
        linkUrl: '/skin-care/c/OH200002?q=:relevance',
      },
      {
        sectionName: '11',
        title: 'Perfume',
        picture: 'Fragrances',
        maker: 'Maison Karoo',
        linkUrl: '/maison-karoo/c/0000MKRO',
      },
      {
        sectionName: '12',
        title: 'Electrical',
        picture: 'Oral Care',
        maker: 'Brillo',
        linkUrl: '/electrical/c/OH10002',
      },
    ].map(({ picture, maker, ...story }) => ({ ...story, media: tile(picture, 'story'), logo: badge(maker) })),
  },
]);

/**
 * Each text serves both as the title of a tile and as the name from which its picture is made, so
 * a new wording also asks for another picture. The order here is the order on the page.
 */
const services = [
  'Refill a script',
  'Submit a new script',
  'Track my order',
  'Shop pharmacy',
  'Book a clinic visit',
  'Vaccinations',
  'Find a store',
  'Help & advice',
];

/**
 * Only the tile whose title is exactly "Shop pharmacy" gets a link; for the others the condition
 * is false and the spread adds nothing. Rewording that service in the list above without changing
 * it here would drop the link without any error. The article pictures have a theme but no title,
 * since the words stand in the section entry beside them.
 */
const pharmacy = page('pharmacy/landingphase1', 'Pharmacy', [
  {
    code: 'pharmacylandp1-tools&services',
    title: 'Tools & services',
    subComponents: services.map((title) => ({
      title,
      media: tile(title, 'service'),
      ...(title === 'Shop pharmacy' && { linkUrl: '/health-and-pharmacy/-otc-medication-/c/OH20223?clppage=sc' }),
    })),
  },
  {
    code: 'pharmacylandp1-wellness',
    title: 'Wellness week',
    subComponents: [
      {
        title: 'Health & pharmacy',
        media: banner(331, 140, { title: 'A good start', subtitle: 'Vitamins for the whole family', theme: 'health' }),
      },
      {
        title: 'Virtual doctor',
        media: banner(331, 140, { title: 'See a doctor online', subtitle: 'From R250, no queue', action: 'Book now' }),
      },
      {
        title: 'Clinic',
        media: banner(331, 140, { title: 'Free clinic check-up', subtitle: 'Blood pressure in five minutes' }),
      },
    ],
  },
  {
    code: 'pharmacylandp1-article',
    title: 'Articles that may interest you',
    subComponents: [
      { title: 'Five ways to sleep better this winter', media: banner(88, 72, { theme: 'winter' }) },
      { title: 'Which sun cream suits your skin?', media: banner(88, 72, { theme: 'summer' }) },
      { title: 'Fever in small children: when to see a doctor', media: banner(88, 72, { theme: 'baby' }) },
      { title: 'How to take your chronic medicine on holiday', media: banner(88, 72, { theme: 'health' }) },
    ],
  },
]);

/**
 * Made with plainPage, and its sections carry no code, unlike those given to page. The second
 * section is marked with visible: false but remains in the data, so whoever shows the page has to
 * heed that mark, as with the "Last year" tile on the home page.
 */
const walkthrough = plainPage('onboarding/feature-walkthrough', 'Welcome', [
  {
    title: 'Welcome to Halwen',
    subComponents: [
      { title: 'Everything for health and beauty, at your door', media: tile('Beauty') },
      { title: 'Your medicine, refilled in a few taps', media: tile('Health & pharmacy') },
      { title: 'Your Perkline is always with you', media: tile('Perkline') },
    ],
  },
  {
    title: 'New this month',
    visible: false,
    subComponents: [{ title: 'Pay your bills in the app', media: tile('Electrical') }],
  },
]);

/**
 * The three sections differ in shape: a title alone, a picture alone, and a title with a list of
 * lines. Code that shows them cannot count on either a title or media being there. The promise of
 * one point for every R5 agrees with how Thandi's purchases are reckoned in the customer seeds,
 * where R123.40 earns 24 points; change the two together.
 */
const congratulations = page('onboarding/congratulations-perkline', 'Congratulations', [
  { code: 'onboarding-congratulations-heading', title: 'Congratulations, your Perkline is ready' },
  { code: 'onboarding-congratulations-banner', media: banner(300, 344, { theme: 'perkline' }) },
  {
    code: 'onboarding-congratulations-benefits',
    title: 'What you can look forward to',
    subComponents: [
      { title: 'One point for every R5 that you spend' },
      { title: 'Cashback every two months' },
      { title: 'Deals chosen for you' },
      { title: 'More points at our partners' },
    ],
  },
]);

/**
 * The pages themselves are not exported one by one, so this list is the only way to reach them
 * from outside. Its members are shared objects: a change made to one by an importer is seen by
 * every other.
 */
export const homePages = [home, pharmacy, walkthrough, congratulations];
