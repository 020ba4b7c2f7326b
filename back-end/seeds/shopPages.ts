import { banner, brandTiles, categoryLink, categoryTiles, page, plainPage, tile } from './pageParts';

const newInBeauty = '/beauty/c/OH10001?q=%3Arelevance%3AnewFlag%3Atrue&text=';
const onPromotion = (link: string, type: number) => `${link}?q=%3Arelevance%3ApromoStickerplp%3A${type}&text=`;
const everything = '/products/c/OH1';
/** A page of promotions that a card leads to. */
const winterPage = '/rest/v2/halwen/promotions/page/winter';

const landing = page('shop/landing', 'Shop', [
  {
    code: 'shoplanding-promos',
    subComponents: [
      { title: 'New in beauty', media: banner(164, 80, { title: 'New in beauty' }), linkUrl: newInBeauty },
      { title: 'Power up', media: banner(164, 80, { title: 'Power up' }), linkUrl: '/electrical/c/OH10002' },
    ],
  },
  {
    code: 'shoplanding-category',
    subComponents: [
      { title: 'Beauty', media: tile('Beauty'), linkUrl: '/beauty/c/OH10001' },
      { title: 'Mom & Baby', media: tile('Mom & Baby'), linkUrl: '/mom-and-baby/c/OH10008' },
      { title: 'Health', media: tile('Health'), linkUrl: '/health-and-pharmacy/c/OH10005' },
      { title: 'Electrical', media: tile('Electrical'), linkUrl: '/electrical/c/OH10002' },
    ],
  },
  {
    code: 'shoplanding-banner',
    subComponents: [
      {
        title: 'Sun care',
        media: banner(327, 327, {
          title: 'Hello, summer',
          subtitle: 'Sun care for the whole family',
          action: 'Shop sun care',
          offer: '3 for 2',
        }),
        linkUrl: categoryLink('Sun Care', 'OH300022'),
      },
      {
        title: 'Hair',
        media: banner(327, 327, {
          title: 'Smooth as silk',
          subtitle: 'Meet the new shampoo by Novara',
          action: 'Shop hair care',
          theme: 'hair',
        }),
        linkUrl: '/beauty/hair/c/OH200003',
      },
      {
        title: 'Winter wellness',
        media: banner(327, 327, { title: 'Winter wellness', subtitle: 'Stay well for less', offer: '30% off' }),
        linkUrl: winterPage,
      },
    ],
  },
  {
    code: 'shoplanding-products-on-promotion',
    title: 'Products on promotion',
    description: '100002,309301,100008,100004,237863,235982,315680',
    linkName: 'View all',
    linkUrl: onPromotion(everything, 1),
  },
  {
    code: 'shoplanding-top-sellers',
    title: 'Top sellers',
    description: '272178,100001,100003,303802,41481,100005,193346',
    linkName: 'View all',
    linkUrl: everything,
  },
  {
    code: 'shoplanding-save-even-more',
    title: 'Save even more',
    subComponents: [
      {
        title: 'Skincare, naturally',
        media: banner(193, 193, { title: 'Skincare, naturally' }),
        linkUrl: '/skin-care/c/OH200002',
      },
      {
        title: 'Stay well this winter',
        media: banner(193, 193, { title: 'Stay well this winter' }),
        linkUrl: '/health-and-pharmacy/c/OH10005',
      },
      {
        title: 'Made for men',
        media: banner(193, 193, { title: 'Made for men' }),
        linkUrl: categoryLink('Men', 'OH300032'),
      },
      {
        title: 'With love',
        media: banner(193, 193, { title: 'With love' }),
        linkUrl: categoryLink('Gifts', 'OH200010'),
      },
    ],
  },
  {
    code: 'shoplanding-brand-ad1',
    title: 'Novara: silk for your hair',
    description: '100001,100007,100005,100012,100011',
    linkName: 'Shop Novara',
    linkUrl: '/novara/c/0000NVRA',
  },
  {
    code: 'shoplanding-brand-ad2',
    title: 'Karoo Care: calm skin',
    description: '100003,100008,100009,200001',
    linkName: 'Shop Karoo Care',
    linkUrl: '/karoo-care/c/0000KRCR',
  },
  {
    code: 'shoplanding-featured-brands',
    title: 'Featured brands',
    linkName: 'View all',
    linkUrl: '/all-brands',
    subComponents: brandTiles(['Novara', 'Karoo Care', 'Maison Karoo', 'Brillo', 'Kaapse Hare', 'Somnil']),
  },
  {
    code: 'shoplanding-pharmacy',
    title: 'Health & pharmacy',
    linkName: 'View all',
    linkUrl: '/health-and-pharmacy/c/OH10005?clppage=sc',
    subComponents: categoryTiles([
      ['Vitamins', 'OH20051'],
      ['Coughs, Colds & Flu', 'OH20049'],
      ['Pain & Fever', 'OH31410'],
      ['First Aid', 'OH20050'],
    ]),
  },
  {
    code: 'shoplanding-pharmacy-services',
    title: 'Pharmacy services',
    linkName: 'View all',
    linkUrl: '/health-and-pharmacy/c/OH10005?clppage=sc',
    subComponents: [
      { title: 'Order a new script', words: { title: 'Send us your script', subtitle: 'A photo is all we need' } },
      { title: 'New script or refill', words: { title: 'Refill your medicine', subtitle: 'Ready in a few taps' } },
      {
        title: 'My scripts',
        words: { title: 'Your scripts, delivered', subtitle: 'Chronic medicine every month' },
      },
      { title: 'Find a pharmacy', words: { title: 'Ask a pharmacist', subtitle: 'Advice at a store near you' } },
      { title: 'Find a clinic', words: { title: 'Clinic near you', subtitle: 'Vaccinations and check-ups' } },
    ].map(({ title, words }) => ({ title, media: banner(327, 140, words) })),
  },
  {
    code: 'shoplanding-otc-medication',
    title: 'Medicine without a script',
    description: '300001,300002,3507,300004,300003',
    linkName: 'View all',
    linkUrl: '/health-and-pharmacy/-otc-medication-/c/OH20223',
  },
  {
    code: 'shoplanding-discovery',
    title: 'Something new for you',
    description: '100006,304163,100012,317372,302834,100010',
    linkName: 'View all',
    linkUrl: newInBeauty,
  },
]);

const departments = page('shop/departments', 'Departments', [
  {
    code: 'shop-departments',
    title: 'Departments',
    // The titles are those of the category tree; the description is the department's code.
    subComponents: [
      ['Health & Pharmacy', 'OH10005'],
      ['Beauty', 'OH10001'],
      ['Luxury Beauty', 'OH10012'],
      ['Professional Hair', 'OH10013'],
      ['Toiletries', 'OH10010'],
      ['Mom & Baby', 'OH10008'],
      ['Electrical', 'OH10002'],
      ['Home', 'OH10006'],
      ['Brands A - Z', ''],
    ].map(([title, code]) => ({
      title,
      description: code,
      media: tile(title),
      linkUrl: code ? categoryLink(title, code) : '/all-brands',
    })),
  },
]);

const brands = page('shop/brandsatozfeatured', 'Brands A to Z', [
  {
    code: 'brandsatozfeatured-featured-brands',
    title: 'Featured brands',
    subComponents: brandTiles([
      ...['Novara', 'Karoo Care', 'Maison Karoo', 'Brillo', 'Kaapse Hare'],
      ...['Halwen', 'Revolution', 'The Body Shop', 'Yardley'],
    ]),
  },
]);

const search = page('shop/search', 'Search', [
  {
    code: 'shop-search-featured-brands',
    title: 'Popular brands',
    linkName: 'View all',
    linkUrl: '/all-brands',
    subComponents: brandTiles(['Novara', 'Karoo Care', 'Revolution', 'Maybelline', 'Somnil', 'Brillo']),
  },
  {
    code: 'shop-search-top-categories',
    title: 'Top categories',
    linkName: 'View all',
    linkUrl: everything,
    subComponents: categoryTiles([
      ['Makeup', 'OH200001'],
      ['Skincare', 'OH200002'],
      ['Vitamins', 'OH20051'],
      ['Fragrances', 'OH200004'],
      ['Nappies & wipes', 'OH200014'],
      ['Hair Styling Tools', 'OH200024'],
    ]),
  },
]);

const shopSelect = page('shop/shopselect', 'How would you like to shop?', [
  {
    code: 'shopselect-options',
    title: 'How would you like to shop?',
    subComponents: [
      {
        title: 'Standard delivery',
        description: 'To your door in 2 to 4 working days, for R60.',
        media: tile('Standard delivery', 'icon'),
      },
      {
        title: 'Store pick up',
        description: 'Free, at a Halwen store near you.',
        media: tile('Store pick up', 'icon'),
      },
      {
        title: 'Parcel locker',
        description: 'Open day and night.',
        media: tile('Parcel', 'icon'),
        visible: false,
      },
    ],
  },
]);

const promotions = plainPage('shop/promotionslanding', 'Promotions', [
  {
    code: 'promotion-filters-categories',
    title: 'Category',
    subComponents: [
      { title: 'Beauty', linkUrl: onPromotion('/beauty/c/OH10001', 3) },
      { title: 'Toiletries', linkUrl: onPromotion('/toiletries/c/OH10010', 6) },
      { title: 'Health & Pharmacy', linkUrl: onPromotion('/health-and-pharmacy/c/OH10005', 1) },
      { title: 'Home', code: 'OH10006' },
    ],
  },
  {
    code: 'promotion-filters-promotype',
    title: 'Promotion type',
    subComponents: [
      { title: '3 for 2 offers', linkUrl: onPromotion(everything, 3) },
      { title: 'Buy one get one free offers', linkUrl: onPromotion(everything, 4) },
      { title: 'Discount offers', linkUrl: onPromotion(everything, 1) },
    ],
  },
  {
    title: 'Colour your day',
    media: banner(343, 344, {
      title: 'Colour your day',
      subtitle: 'Mix any eye, lip and nail products',
      offer: '3 for 2',
      theme: 'beauty',
    }),
    linkUrl: onPromotion('/beauty/c/OH10001', 3),
  },
  {
    title: 'Winter wellness',
    media: banner(343, 344, {
      title: 'Winter wellness',
      subtitle: 'Vitamins and cough remedies, from R45',
      action: 'See all offers',
      offer: '30% off',
    }),
    linkUrl: winterPage,
  },
  {
    title: 'Gifts from the Karoo',
    media: banner(343, 344, {
      title: 'Gifts from the Karoo',
      subtitle: 'Fragrances by Maison Karoo',
      theme: 'luxury',
      offer: 'Save 30%',
    }),
    linkUrl: '/maison-karoo/c/0000MKRO',
  },
  {
    title: 'Black Friday',
    media: banner(343, 344, { title: 'Black Friday', subtitle: 'Back in November', theme: 'deals' }),
    linkUrl: everything,
    visible: false,
  },
]);

export const winterPromotions = plainPage('promotions/winter', 'Winter wellness', [
  {
    title: 'Sleep well',
    media: banner(343, 344, { title: 'Warm nights, deep sleep', subtitle: 'SAVE on selected tablets' }),
    linkUrl: '/health-and-pharmacy/-otc-medication-/c/OH20223',
  },
  {
    title: 'Immunity',
    media: banner(343, 344, {
      title: 'Build your immunity',
      subtitle: 'Halwen vitamins for young and old',
      offer: '3 for 2',
    }),
    linkUrl: categoryLink('Vitamins', 'OH20051'),
  },
  {
    title: 'Winter skin',
    media: banner(343, 344, { title: 'Soft hands all winter', subtitle: 'Rooibos care from R60', theme: 'skin' }),
    linkUrl: '/skin-care/c/OH200002',
  },
]);

const productBlocks = page('shop/pdp/shopping-default', 'Product page', [
  {
    code: 'pdp-shop-you-might-like',
    title: 'You might also like',
    description: '100003,272178,100008,237262,100005',
    linkName: 'View all',
    linkUrl: '/beauty/c/OH10001',
  },
  {
    code: 'pdp-shop-frequently-purchased',
    title: 'Frequently bought together',
    description: '100001,100007,600001,100006',
    linkName: 'View all',
    linkUrl: everything,
  },
]);

const deliveryTypes = plainPage('shop/pdp/delivery-type-options', 'Delivery options', [
  {
    title: 'Standard delivery',
    description: 'R60 to your door, anywhere in South Africa.',
    logo: tile('Standard delivery', 'icon'),
  },
  {
    title: 'Store pick up',
    description: 'Free. We let you know when your order is ready.',
    logo: tile('Store pick up', 'icon'),
  },
  {
    title: 'Parcel locker',
    description: 'Open day and night.',
    logo: tile('Parcel', 'icon'),
    visible: false,
  },
]);

const deliveryTimes = plainPage('shop/pdpwhenwilligetit', 'When will I get it?', [
  {
    title: 'Standard delivery',
    description: 'Weekdays between 08:00 and 17:00',
    logo: tile('Standard delivery', 'icon'),
    subComponents: [
      { title: 'Cape Town and surrounds', description: '2-4 working days' },
      { title: 'Other main centres', description: '4-6 working days' },
      { title: 'Destination', description: 'Delivery time' },
      { title: 'Outlying areas', description: '5-8 working days' },
    ],
  },
  {
    title: 'Store pick up',
    description: 'During the opening hours of your store',
    logo: tile('Store pick up', 'icon'),
    subComponents: [
      { title: 'Destination', description: 'Ready in' },
      { title: 'Stores in main centres', description: '2-4 working days' },
      { title: 'All other stores', description: '4-6 working days' },
    ],
  },
  {
    title: 'Over-the-counter medicine',
    description: 'Only for collection at a Halwen pharmacy',
    logo: tile('Medicine', 'icon'),
    visible: false,
    subComponents: [
      { title: 'Destination', description: 'Ready in' },
      { title: 'Your chosen pharmacy', description: '4 hours' },
    ],
  },
]);

const returnOptions = page('shop/order/return-options', 'Return options', [
  {
    code: 'order-return-options-header',
    title: 'Return options',
    description: 'Changed your mind? You have 30 days to bring it back. View our returns policy.',
    linkName: 'View our returns policy.',
    linkUrl: '{origin}/pages/help',
  },
  {
    code: 'order-return-options-message',
    title: 'Return it in store',
    description: 'Take the product and your invoice to any Halwen store. Medicine cannot be returned.',
    logo: tile('Store pick up', 'icon'),
  },
]);

export const shopPages = [
  landing,
  departments,
  brands,
  search,
  shopSelect,
  promotions,
  productBlocks,
  deliveryTypes,
  deliveryTimes,
  returnOptions,
];
