/*
 * Builds the content pages about the Perkline programme, its partners and its clubs. One table of
 * partners feeds both the list of partners and a page for each of them, joined by the partner's
 * key. Pages made with `plainPage` hold just the components given here, while `page` adds a hidden
 * copy of the first one and a video block. The pages are built once, when the module loads, and
 * gathered in `perklinePages`.
 */
import { badge, banner, categoryTiles, logo, type PageComponent, page, plainPage, tile } from './pageParts';

type Benefit = [title: string, description: string];

/**
 * `picture` names the field that receives the icon, so pass a picture field of `PageComponent`:
 * 'logo' by default, 'media' for onboarding. The rows carry no codes; `numbered` derives them from
 * the parent, as in `umoya-gym-benefits-sc1`.
 */
const benefits = (rows: Benefit[], picture = 'logo'): PageComponent[] =>
  rows.map(([title, description]) => ({ title, description, [picture]: tile(title, 'icon') }));

type Partner = {
  /**
   * Part of the page's code, its components' codes and its link, so it must be unique. `clubs` and
   * `misnamedPages` repeat some keys as text and have to follow a change.
   */
  key: string;
  name: string;
  /**
   * Sent as `partnerType`. A new value also needs an entry in the filters of `allPartners`.
   */
  type: 'Health' | 'Travel';
  /**
   * Picks the banner on both pages: 343 by 180 in the list, 375 by 260 on the partner's own page.
   */
  theme: 'doctor' | 'health' | 'home' | 'perkline' | 'seniors' | 'summer' | 'toiletries';
  /**
   * The description in the list of partners, but the title of the partner's own page.
   */
  slogan: string;
  about: string;
  benefits: Benefit[];
};

/**
 * The order here is the order on the partners page. The heading takes section 1, so the first
 * partner gets section 2.
 */
const partners: Partner[] = [
  {
    key: 'fynbos-fuel',
    name: 'Fynbos Fuel',
    type: 'Travel',
    theme: 'perkline',
    slogan: 'Earn points every time you fill up',
    about: 'Swipe or scan your Perkline at the till of any Fynbos Fuel station, for petrol, diesel and padkos.',
    benefits: [
      ['Points on fuel', 'One point for every 4 litres.'],
      ['Coffee on the house', 'Every tenth cup is free.'],
    ],
  },
  {
    key: 'umoya-gym',
    name: 'Umoya Gym',
    type: 'Health',
    theme: 'toiletries',
    slogan: 'Get points for breaking a sweat',
    about: 'Members of Umoya Gym earn Perkline points with every visit, from the first squat to the last stretch.',
    benefits: [
      ['Points for every visit', 'Ten points for each training day.'],
      ['Save on your first month', 'Half price with your Perkline.'],
    ],
  },
  {
    key: 'momentum-multiply',
    name: 'Multiply',
    type: 'Health',
    theme: 'health',
    slogan: 'Healthy choices, more cashback',
    about: 'Link your Multiply membership to your Perkline and earn more on healthy products at Halwen.',
    benefits: [
      ['Up to 25% cashback', 'On vitamins, fruit teas and sun care.'],
      ['Health checks', 'Free at every Halwen clinic.'],
    ],
  },
  {
    key: 'discovery-vital',
    name: 'Vitalspan',
    type: 'Health',
    theme: 'doctor',
    slogan: 'Points for looking after yourself',
    about:
      'Your Vitalspan status decides how many extra Perkline points you get. Gold members earn three times as many.',
    benefits: [
      ['Triple points', 'On over 4 000 health products.'],
      ['Doctor on call', 'Two online consultations a year.'],
    ],
  },
  {
    key: 'blue-crane-travel',
    name: 'Blue Crane Travel',
    type: 'Travel',
    theme: 'summer',
    slogan: 'Start your holiday with points',
    about: 'Book a flight, a bus or a whole safari with Blue Crane Travel and collect points for your next facial.',
    benefits: [
      ['500 points', 'For every holiday package.'],
      ['Travel insurance', 'Free for Perkline members.'],
    ],
  },
  {
    key: 'sandpiper-hotels',
    name: 'Sandpiper Hotels',
    type: 'Travel',
    theme: 'home',
    slogan: 'Sleep by the sea for less',
    about: 'Twelve small hotels from Paternoster to Ballito, all with a view.',
    benefits: [['Save 15%', 'On your stay, from Sunday to Thursday.']],
  },
  {
    key: 'lekker-optics',
    name: 'lekker optics',
    type: 'Health',
    theme: 'seniors',
    slogan: 'See better, earn more',
    about: 'Bring your Perkline to your eye test and pay for your new frames with cashback.',
    benefits: [['Free eye test', 'When you buy frames and lenses.']],
  },
];

/**
 * What follows `/cms/page/` must equal the code that `partnerPages` gives the page, such as
 * `perkline/partner/umoya-gym`.
 */
const partnerLink = (key: string) => `/cms/page/perkline/partner/${key}`;

/**
 * 'Health' and 'Travel' are spelled exactly as the partners' types, while 'All Partners' is no
 * partner's type. The component codes are given here, so `numbered` keeps them and adds just the
 * section and visibility.
 */
const allPartners = plainPage(
  'perkline/allpartners',
  'Partners',
  [
    {
      code: 'perkline-allpartners-heading',
      type: 'PARAGRAPH',
      title: 'Our partners',
      description: 'Use your Perkline here too, and watch your points grow.',
    },
    ...partners.map(({ key, name, type, theme, slogan }) => ({
      code: `perkline-allpartners-${key}`,
      title: name,
      description: slogan,
      partnerType: type,
      media: banner(343, 180, { theme }),
      logo: logo(name),
      linkName: 'Find out more',
      linkUrl: partnerLink(key),
    })),
  ],
  { filters: ['All Partners', 'Health', 'Travel'] },
);

/**
 * Component codes start with the bare key, as in `umoya-gym-title`, not with the page's code. The
 * shop link is URL-encoded: %3A is a colon, so the query reads `:relevance:promoStickerplp:10`,
 * and 10 is the key of the Perkline member offers in `promotionTypes`. `{origin}` is sent as it
 * stands; nothing here fills it in.
 */
const partnerPages = partners.map(({ key, name, theme, slogan, about, benefits: rows }) =>
  plainPage(`perkline/partner/${key}`, name, [
    {
      code: `${key}-title`,
      title: slogan,
      description: about,
      media: banner(375, 260, { theme }),
      logo: badge(name),
    },
    { code: `${key}-benefits`, title: 'Your benefits', subComponents: benefits(rows) },
    {
      code: `${key}-see-all`,
      linkName: 'Shop products with extra points',
      linkUrl: '/products/c/OH1?q=%3Arelevance%3ApromoStickerplp%3A10&text=',
    },
    { code: `${key}-button`, linkName: 'Terms and conditions', linkUrl: '{origin}/pages/terms' },
  ]),
);

/** Pages whose answer gives another code than the one asked for. */
export const misnamedPages: Record<string, string | undefined> = {
  'perkline/partner/lekker-optics': 'perkline/partner/lekker-opticians',
};

/**
 * Shown both before and after joining. Each page calls `benefits` itself, so the entries are
 * separate objects and get codes from their own parent.
 */
const babyBenefits: Benefit[] = [
  ['Baby gift', 'A present for your newborn, to collect at your store.'],
  ['Double points', 'On nappies, formula and everything else for baby.'],
  ['Clinic advice', 'Free weigh-ins and a nurse who has time for you.'],
  ['Birthday treat', 'A surprise for the first, second and third birthday.'],
];

/**
 * The hidden 'Other clubs' still takes a place: it is section 4, and the gym club after it is
 * section 5. Its `visible: false` holds because `numbered` spreads the component over the default
 * `true`. The hex colours in `additionalInfo` and `additionalInfo2` are optional; the gym club has
 * neither.
 */
const clubs = plainPage('perkline/clubs', 'Clubs', [
  {
    code: 'perkline-005-clubs-heading',
    title: 'Halwen clubs',
    description: 'Join for free and get more out of your Perkline.',
  },
  {
    code: 'perkline-005-clubs-babyclub',
    title: 'For parents and parents-to-be',
    description: 'Double points until the third birthday',
    media: banner(343, 180, { theme: 'baby' }),
    logo: logo('Baby Club'),
    linkName: 'Discover Baby Club',
    linkUrl: '/clubs/baby-club',
    additionalInfo: '#E3F5F6',
  },
  {
    code: 'perkline-005-clubs-seniorclub',
    title: 'For everybody over 60',
    description: 'Double points every Wednesday',
    media: banner(343, 180, { theme: 'seniors' }),
    logo: logo('Seniors Club'),
    linkName: 'Discover Seniors Club',
    linkUrl: '/clubs/seniors-club',
    additionalInfo: '#FDEFE4',
    additionalInfo2: '#7A3415',
  },
  { code: 'perkline-005-clubs-others', title: 'Other clubs', visible: false },
  {
    code: 'perkline-005-clubs-gymclub',
    title: 'For everybody who likes to move',
    description: 'Ten points for every visit to Umoya Gym',
    media: banner(343, 180, { theme: 'toiletries' }),
    logo: logo('Umoya Gym'),
    linkName: 'Meet our partner',
    linkUrl: partnerLink('umoya-gym'),
  },
]);

/**
 * With what `page` adds, this has four components, two of them coded
 * `perkline-006-babyclubs-heading`. The second is the hidden copy, so a look-up by code has to
 * heed `visible` or the order. The bar in the title parts two phrases and is sent as it is.
 */
const babyClub = page('perkline/baby-club', 'Baby Club', [
  {
    code: 'perkline-006-babyclubs-heading',
    title: 'From the first kick to the first steps|We grow with you',
    description:
      'Baby Club is free for Perkline members who are expecting or have children up to the age of three. Tell us about your little ones and we will do the spoiling.',
    media: banner(375, 260, { theme: 'baby' }),
    logo: badge('Baby Club'),
  },
  { code: 'perkline-006-babyclubs-benefits', title: 'Your benefits', subComponents: benefits(babyBenefits) },
]);

/**
 * The page of those who have joined. Slashes in the page code become hyphens for the added block,
 * which gets `perkline-babyclub-joined-video`. The clinic's entries are bare titles and receive
 * the codes `perkline-babyclub-joined-clinic-sc1` to `-sc4`. The shop tiles take picture and link
 * from name and code, so the first link ends in `/c/OH200014`.
 */
const babyClubHome = page('perkline/babyclub/joined', 'Baby Club', [
  {
    code: 'perkline-babyclub-header',
    title: 'My little ones',
    media: banner(375, 260, { theme: 'baby' }),
    logo: badge('Baby Club'),
  },
  { code: 'perkline-babyclub-joined-benefits', title: 'Your benefits', subComponents: benefits(babyBenefits) },
  {
    code: 'perkline-babyclub-joined-clinic',
    title: 'Halwen clinics',
    description: 'Our nurses look after you and your baby, with or without an appointment.',
    subComponents: [
      { title: 'Vaccinations from birth to 12 years' },
      { title: 'Weighing and measuring' },
      { title: 'Help with breastfeeding' },
      { title: 'Advice on sleep, teeth and first foods' },
    ],
  },
  {
    code: 'perkline-babyclub-shop',
    title: 'Shop for baby',
    linkName: 'View all',
    linkUrl: '/mom-and-baby/c/OH10008',
    subComponents: categoryTiles([
      ['Nappies & wipes', 'OH200014'],
      ['Feeding', 'OH200012'],
      ['Baby bath', 'OH300105'],
      ['Playtime', 'OH200017'],
    ]),
  },
]);

/** The answer to whoever posts their children. */
const babyClubWelcome = page('perkline/babyclub/welcome', 'Baby Club', [
  {
    code: 'babyclub-welcome',
    title: 'Congratulations!|Welcome to Baby Club',
    description: 'From today on you earn double points on everything for your little ones.',
    media: badge('Baby Club'),
  },
]);

/**
 * One component is given and three come out: this one, its hidden copy under the same code, and
 * the video block.
 */
const seniorsClub = page('perkline/senior-club', 'Seniors Club', [
  {
    code: 'seniors-club-page-main',
    title: 'Sixty or better?|Welcome to the club',
    description:
      'Earn double points every Wednesday, on everything from vitamins to lipstick. You become a member on your 60th birthday, without filling in a form. Just keep using your Perkline.',
    media: banner(375, 260, { theme: 'seniors' }),
    logo: badge('Seniors Club'),
  },
]);

/**
 * For members, and without a banner or badge, so its screen has to do without `media` and `logo`.
 */
const seniorsClubHome = page('perkline/senior-club-joined', 'Seniors Club', [
  {
    code: 'perkline-seniorclub-joined',
    title: 'Good to have you with us',
    description:
      'You earn double points every Wednesday. Scan your Perkline at the start of your purchase and ask our pharmacists for your free blood pressure test.',
  },
]);

/**
 * 'media' puts the icons into the other picture field, so these benefits have no `logo`, unlike
 * those of the clubs and partners. The banner is half as high as on the club pages, 130 against
 * 260.
 */
const onboarding = page('perkline/onboarding', 'Welcome to your Perkline', [
  {
    code: 'perklineonboarding-welcome',
    title: 'Welcome to your Perkline,',
    media: banner(375, 130, { theme: 'perkline' }),
  },
  {
    code: 'perklineonboarding-benefits',
    title: 'Benefits',
    subComponents: benefits(
      [
        ['Points', 'Earn a point for every R5 that you spend at Halwen.'],
        ['Cashback', 'Every two months your points turn into cashback.'],
        ['Deals', 'Tell us what you like and get deals that suit you.'],
      ],
      'media',
    ),
  },
]);

const greatChoices = page('perkline/personalisation/complete', 'Great choices', [
  {
    code: 'perkline-001-02-title',
    title: 'Great choices!',
    description: 'From now on your deals will be about the things that you love.',
  },
]);

/**
 * The description of 'buyagain' is data, not prose: product codes parted by commas without spaces.
 * The first component has entries, so its hidden copy repeats them under the same codes, from
 * `-sc1` to `-sc4`.
 */
const pointsDetail = page('perkline/pointsdetail', 'Points', [
  {
    code: 'perkline-pointsdetail-cashbackandpoints',
    title: 'More ways to earn',
    subComponents: [
      { title: 'Join Baby Club and earn double points' },
      { title: 'Bring your script to a Halwen pharmacy' },
      { title: 'Link your Multiply membership' },
      { title: 'Earn with your Vitalspan status' },
    ],
  },
  {
    code: 'perkline-pointsdetail-buyagain',
    title: 'Buy it again, earn again',
    description: '100001,100003,41481,100005,302834',
    linkName: 'View all',
    linkUrl: '/products/c/OH1',
  },
  { code: 'perkline-pointsdetail-earnedthiscycle', title: 'How you earned this cycle' },
]);

/**
 * Product codes stand in the description, as on the points page, and the hidden copy carries them
 * too. The link uses the same member offer filter as the partner pages.
 */
const cashbackWallet = page('perkline/cashbackwallet', 'Cashback', [
  {
    code: 'perkline-cashbackwallet-products',
    title: 'Earn even more cashback',
    description: '100002,100008,100004,304163,100003',
    linkName: 'View all',
    linkUrl: '/products/c/OH1?q=%3Arelevance%3ApromoStickerplp%3A10&text=',
  },
]);

/**
 * The one way out for these pages: a new constant has to be added here to be exported. With seven
 * partners the list holds 18 pages. The objects are shared by whoever imports them, so a change to
 * one is seen everywhere.
 */
export const perklinePages = [
  allPartners,
  ...partnerPages,
  clubs,
  babyClub,
  babyClubHome,
  babyClubWelcome,
  seniorsClub,
  seniorsClubHome,
  onboarding,
  greatChoices,
  pointsDetail,
  cashbackWallet,
];
