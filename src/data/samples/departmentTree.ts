import { brandCodes, slugOf } from './brands';

/** A node of the shop's menu; what it lacks is missing. */
export type NavNode = { children?: NavNode[]; links?: NavLink[]; title?: string };
export type NavLink = { linkName: string; linkURL?: string };

/**
 * How a link leads to its products. "page": to the category's own page; "department" and "section": to the page of its
 * department or of the part below that, narrowed down to the category; "catalogue" and "paged": to everything, narrowed
 * down; "new": to what is new in its section; "maker", "listing", "news", "brand": to a maker's page, all or new
 * products, or those within the section. Any other text names a property of which the link's name is a value.
 */
type Form = string;

/**
 * Links are parted by "|". "!" makes an address whole, "~" begins a form of its own. After "=" stands the link's own
 * address or the code of its category; nothing there means that it leads nowhere.
 */
type Section = [title: string, code: string, form: Form, links: string, children?: Section[]];

/** The listing query with its tokens, as it stands in an address. A blank in a value travels as a plus sign. */
export function queryText(order: string, tokens: [name: string, value: string][]): string {
  const encoded = (text: string) => encodeURIComponent(text).replaceAll('%20', '+');
  const values = tokens.map(([name, value]) => `%3A${encoded(name)}%3A${encodeURIComponent(encoded(value))}`);
  return `%3A${order}${values.join('')}`;
}

const everything = '/products/c/OH1';
const onPromotion = ['2', '1', '7', '6', '3', '4'].map((type): [string, string] => ['promoStickerplp', type]);
const isNew: [string, string] = ['newFlag', 'true'];
const query = (path: string, tokens: [string, string][], end = '&text=&count=12') =>
  `${path}?q=${queryText('relevance', tokens)}${end}`;
const promotionsOf = (path: string) => query(path, onPromotion);
const newIn = (path: string, count = 12) => query(path, [isNew], `&text=&count=${count}`);

// biome-ignore format: one section a line
const departments: Section[] = [
  ['Health & Pharmacy', 'OH10005', 'page', `Visit All Health & Pharmacy=/health-and-pharmacy/c/OH10005?clppage=sc|Health & Pharmacy Promotions=${promotionsOf('/health-and-pharmacy/c/OH10005')}|Health Brands A-Z=/all-brands?cat=OH10005|Order OTC Medication=/health-and-pharmacy/-otc-medication-/c/OH20223?clppage=sc`, [
    ['Assisted Living Products', 'OH20104', 'collections', 'Visit All Assisted Living Products=/assisted-living-products|Bedding|Bathroom Safety|Mobility|Daily Living Aids'],
  ]],
  ['Beauty', 'OH10001', 'page', `All Beauty=/beauty/c/OH10001?clppage=sc|Beauty Promotions=${promotionsOf('/beauty/c/OH10001')}|New in Beauty=${newIn('/beauty/c/OH10001')}`, [
    ['Makeup', 'OH200001', 'department', `All Makeup=/beauty/makeup/c/OH200001?clppage=sc|New in Makeup=${query('/beauty/c/OH10001', [isNew, ['category', 'OH200001']])}`, [
      ['Face', 'OH300005', 'department', 'Foundation|Concealer|Primer|Powder|Bronzer=OH400025|Highlighter=OH400029|Contour=|BB & CC Creams'],
      ['Lips', 'OH300006', 'department', 'Lipstick=OH400034|Lip Gloss=OH400033|Lip Liner|Lip Balm|Lip Palettes'],
      ['Eyes', 'OH300004', 'department', 'Eyeshadow=OH400018|Eye Liner=OH400015|Mascara=OH400016|Eyebrows|Eye Primer|False Lashes|Lash Glue|Lash Serum|Eye Palettes|Eye Make-up Remover'],
      ['Nails', 'OH300007', 'department', 'Nail Polish|Gel Polish|Nail Care|Nail Tools|False Nails|Polish Remover'],
      ['Brushes & Applicators', 'OH300009', 'department', 'Face Brushes|Eye Brushes|Lip Brushes|Sponges|Brush Sets|Brush Cleaners'],
      ['Cheeks', 'OH300008', 'department', 'Blusher=OH400026|Cheek Tints'],
      ['Accessories', 'OH300010', 'department', 'Make-up Bags|Mirrors|Sharpeners'],
    ]],
    ['Skincare', 'OH200002', 'department', `All Skincare=/beauty/skincare/c/OH200002?clppage=sc|Skincare on Promotion=${query('/beauty/c/OH10001', [...onPromotion, ['category', 'OH200002']])}|Night Care|Eye Care|Men's Skincare|Travel Sizes~section|Skincare Gifts~section`, [
      ['Cleansers', 'OH300020', 'catalogue', 'Face Wash|Toners|Micellar Water|Make-up Remover'],
      ['Moisturisers', 'OH300021', 'catalogue', 'Day Cream|Night Cream|Tissue Oil'],
      ['Sun Care', 'OH300022', 'SUN PROTECTION', 'SPF 15|SPF 20|SPF 30|SPF 40|SPF 50|After Sun~catalogue|Self Tan~catalogue|Sun Care for Kids~catalogue|Sun Care for the Face~catalogue|Sun Sprays~catalogue|Sun Sticks~catalogue'],
      ['Facial Treatments', 'OH300023', 'catalogue', 'Serums|Face Masks'],
      ['Body', 'OH300024', 'catalogue', 'Body Lotion|Body Butter|Body Oil|Body Wash|Body Scrub|Hand Care|Foot Care|Bath Salts|Firming'],
      ['Skincare Concerns', 'OH300025', 'CONCERNS', `Fine Lines|Dark Spots|Dryness|Redness|Breakouts|Impurities|Dullness|Large Pores|Dark Circles|Uneven Tone|Stretch Marks=${query(everything, [['CONCERNS', 'stretch marks']], '')}`],
      ['Key Features', 'OH300026', 'KEY FEATURES', 'Cruelty Free|Vegan|Fragrance Free|Paraben Free|Alcohol Free|Dermatologist Tested|Refillable|Made in South Africa'],
    ]],
    ['Hair', 'OH200003', 'department', `All Hair=/beauty/hair/c/OH200003?clppage=sc|Haircare on Promotion=${query('/beauty/c/OH10001', [...onPromotion, ['category', 'OH200003']])}`, [
      ['Shampoo', 'OH300040', 'catalogue', 'Daily Shampoo|Dry Shampoo|Moisturising Shampoo|Repair Shampoo|Volume Shampoo|Colour Shampoo|Curl Shampoo|Anti-Dandruff Shampoo|Purple Shampoo|Baby Shampoo|Men\'s Shampoo|Shampoo Bars|Natural Shampoo|Travel Shampoo'],
      ['Conditioner', 'OH300041', 'catalogue', 'Daily Conditioner|Leave-in Conditioner|Moisturising Conditioner|Repair Conditioner|Volume Conditioner|Colour Conditioner|Curl Conditioner|Co-Wash|Purple Conditioner|Detangler|Conditioner Bars|Natural Conditioner|Travel Conditioner'],
      ['Hair & Scalp Treatment', 'OH300042', 'catalogue', 'Hair Masks!|Hair Oils|Hair Serums|Scalp Scrubs|Scalp Tonics|Hair Growth|Relaxers|Protein Treatments|Hot Oil|Hair Food|Lice Treatment|Hair Vitamins'],
      ['Hair Styling', 'OH300045', 'catalogue', 'Hair Spray|Mousse|Gel|Wax|Heat Protection|Curl Cream|Edge Control|Texture Spray|Braiding|Shine Spray'],
      ['Styling Tools', 'OH300044', 'catalogue', 'Hairdryers|Straighteners|Curling Tongs|Hot Brushes'],
      ['Hair Colour', 'OH300043', 'catalogue', 'Permanent Colour|Semi-Permanent Colour|Root Touch-up|Bleach|Colour Remover'],
      ['Hair Brushes & Accessories', 'OH300046', 'catalogue', 'Hair Brushes|Combs|Hair Ties|Clips|Hairbands|Rollers|Satin Bonnets|Shower Caps'],
      ['Wigs & Weaves', 'OH300058', 'catalogue', 'Wigs|Weaves'],
      ['Hair Concerns', 'OH300059', 'CONCERNS', 'Damaged Hair|Frizz|Fine Hair|Curly Hair|Dandruff|Hair Loss|Greasy Hair'],
      ['Key Features', 'OH300060', 'KEY FEATURES', 'Cruelty Free|Vegan|Sulphate Free|Silicone Free|Paraben Free|Fragrance Free|Alcohol Free|Refillable|Made in South Africa'],
    ]],
    ['Fragrances', 'OH200004', 'section', '', [
      ['Women\'s Fragrances', 'OH300033', 'section', 'Eau de Parfum=OH400177|Eau de Toilette|Body Mists|Gift Sets~catalogue'],
      ['Women\'s Luxury Fragrances', 'OH300034', 'section', 'Luxury Eau de Parfum|Luxury Eau de Toilette|Luxury Gift Sets~catalogue'],
      ['Men\'s Fragrances', 'OH300032', 'section', 'Eau de Parfum=OH400178|Eau de Toilette|Aftershave|Body Sprays|Colognes|Gift Sets'],
      ['Men\'s Luxury Fragrances', 'OH300035', 'section', 'Luxury Eau de Parfum|Luxury Eau de Toilette|Luxury Aftershave|Luxury Colognes|Luxury Travel Sprays|Luxury Gift Sets'],
      ['Fragrance Family', '', 'FRAGRANCE FAMILY', 'Citrus & Florals|Floral|Fruity|Woody|Oriental|Fresh|Gourmand|Aquatic|Green|Spicy|Musk|Powdery|Leather|Aromatic'],
    ]],
    ['Featured Brands', '', 'maker', '', [
      ['Featured Brands A-M', '', 'maker', "Black Opal|Brillo!|Dassieklip~listing|Duinsand|Fynveld|Halwen|Kaapse Hare|Karoo Care!|L'Oreal|Little Heron|Lumela!|Maison Karoo|Max Factor~listing|Maybelline~listing"],
      ['Featured Brands N-Z', '', 'maker', 'Novara!|NYX Professional Makeup|Oryxa|Portia M|Revlon!|Revolution|Rimmel~news|Smudge|Sorbet~news|The Body Shop=/the-body-shop|Tuinroos!|Vaalbos|Wet n Wild|Yardley'],
    ]],
  ]],
  ['Luxury Beauty', 'OH10012', 'page', `Visit All Luxury Beauty=/brands/luxurybeauty|Luxury Beauty Promotions=${promotionsOf('/luxury-beauty/c/OH10012')}`, [
    ['Skincare', 'OH200007', 'page', 'Visit all Luxury Skincare=/brands/luxurybeauty|Cleansers|Moisturisers|Serums|Masks|Sun Care'],
    ['Makeup', 'OH200005', 'page', 'Visit all Luxury Makeup|Face|Eyes|Lips=OH300037|Nails'],
    ['Luxury Fragrances', 'OH200006', 'page', 'Visit all Luxury Fragrances|Women\'s Fragrances|Men\'s Fragrances|Gift Sets|Maison Karoo~listing|Travel Sprays'],
    ['Featured Brands', '', 'maker', 'Maison Karoo|Karoo Care!|The Body Shop|Yardley|Tuinroos|Vaalbos|Umoyana|Duinsand'],
  ]],
  ['Professional Hair', 'OH10013', 'page', ['Visit All Professional Hair=/professional-hair', 'Shampoo=/professional-hair/hair/shampoo/c/OH300040?clppage=sc', 'Conditioner=/professional-hair/hair/conditioner/c/OH300041?clppage=sc', ...[['Hair & Scalp Treatment', 'OH300042'], ['Wigs & Weaves', 'OH300058'], ['Hair Styling', 'OH300045'], ['Styling Tools', 'OH300044']].map(([name, code]) => `${name}=${query('/professional-hair/hair/c/OH200008', [['category', code]])}`)].join('|'), [
    ['Featured Brands', 'OH200008', 'maker', 'Novara~brand|Kaapse Hare~brand|Fynveld~brand|Suikerveld~brand|Oryxa~brand|Halwen~brand|Brillo|Voltana|Umoyana|Zest & Co'],
  ]],
  ['Toiletries', 'OH10010', 'page', `All Toiletries=/toiletries/c/OH10010?clppage=sc|Toiletries Promotions=${query('/toiletries/c/OH10010', [['promoStickerplp', '6'], ['promoStickerplp', '10']])}|New in Toiletries=${newIn('/toiletries/c/OH10010', 20)}`, [
    ['Bath & Shower', 'OH200048', 'page', 'All Bath & Shower=OH200048|Body Wash=OH300284|Soap Bars=OH300285|Bubble Bath|Bath Salts|Body Scrubs'],
    ['Bathroom Essentials', 'OH200047', 'page', 'All Bathroom Essentials=OH200047|Cotton Wool|Tissues|Ear Buds|Travel Bottles'],
    ['Body Moisturisers', 'OH200050', 'page', 'All Body Moisturisers=OH200050|Body Lotion|Body Cream|Body Butter|Petroleum Jelly|Hand Cream|Tissue Oil|Glycerine|Body Oil'],
    ['Deodorants', 'OH200049', 'page', '', [
      ['For Her', 'OH300286', 'page', 'Roll-ons|Sprays|Sticks'],
      ['For Him', 'OH300287', 'page', 'Roll-ons|Sprays=OH30763|Sticks'],
    ]],
    ['Feminine Hygiene', 'OH200055', 'page', 'Pads|Tampons|Panty Liners|Menstrual Cups|Intimate Wash'],
    ['Foot Care', 'OH200056', 'page', 'All Foot Care=OH200056|Heel Balm=OH300278|Foot Cream|Insoles|Foot Files|Blister Plasters'],
    ['Hair Removal', 'OH200057', 'page', 'Wax & Creams'],
    ['Hand Sanitisers', 'OH200058', 'page', 'Hand Sanitisers'],
    ['Lip Care', 'OH200054', 'page', 'Lip Balm|Lip Ice'],
    ['Oral Care', 'OH200051', 'page', 'All Oral Care=OH200051|Mouthwash|Denture Care', [
      ['Toothpaste', 'OH300280', 'page', 'All Toothpaste=OH300280|Whitening Toothpaste|Sensitive Toothpaste|Natural Toothpaste|Toothpaste for Kids'],
      ['Toothbrushes', 'OH300282', 'page', 'All Toothbrushes=OH300282|Toothbrushes for Kids'],
      ['Electric Toothbrushes', 'OH300281', 'page', 'Rechargeable Toothbrushes|Brush Heads|Battery Toothbrushes'],
      ['Flossing', 'OH300283', 'page', 'Dental Floss|Floss Picks|Interdental Brushes|Water Flossers|Tongue Cleaners'],
    ]],
    ['Shaving', 'OH200052', 'page', 'Shaving Foam & Gel|Shaving Sets|Shaving Brushes', [
      ['Razors', 'OH300288', 'page', 'Razors for Her|Razors for Him'],
      ['Cartridges', 'OH300289', 'page', 'Cartridges for Her|Cartridges for Him'],
      ['Post Shave Products', 'OH300290', 'page', 'Aftershave Balm|Aftershave Lotion|Bump Treatment'],
    ]],
    ['Sun Care', 'OH200053', 'page', 'Sunscreen Lotion|Sunscreen Spray|Sunscreen Sticks|Sun Care for the Face|Sun Care for Kids|Sun Care for Babies|Sport Sunscreen|After Sun|Self Tan|Lip Sunscreen|Tanning Oil'],
    ['Featured Toiletry Brands', '', 'maker', '', [
      ['Featured Brands A-N', '', 'maker', 'AXE|Brillo|Dassieklip|Duinsand|Fynveld|Halwen!|Kaapse Hare|Karoo Care~listing|Little Heron|Lumela|Maison Karoo|Novara!|Umoyana|7 Dunes'],
      ['Featured Brands O-Z', '', 'maker', 'Oryxa|Revlon|Somnil|Sorbet|Suikerveld|The Body Shop|Tuinroos|Vaalbos|Voltana|Yardley!|Zest & Co~listing|Zuurberg|Smudge'],
    ]],
  ]],
  ['Mom & Baby', 'OH10008', 'page', `Visit All Mom & Baby=/mom-and-baby/c/OH10008?clppage=sc|Baby Promotions=${promotionsOf('/mom-and-baby/c/OH10008')}|Online Only Baby Accessories=${query('/mom-and-baby/c/OH10008', [['onlineOnlyFlag', 'true']])}`, [
    ['Nappies & wipes', 'OH200014', 'page', 'All Nappies & wipes=/mom-and-baby/nappies-and-wipes/c/OH200014?clppage=sc|Newborn Nappies=OH300101|Nappy Pants=OH300102|Baby Wipes=OH300103'],
    ['Clothing & Accessories', 'OH200011', 'page', 'Baby Clothing'],
    ['Baby Health', 'OH200013', 'page', 'Visit all Baby Health=OH200013|Teething|Colic|Thermometers|Nappy Rash|Baby Vitamins'],
    ['Bath & Changing', 'OH200009', 'page', 'Visit all Bath & Changing=OH200009|Baby Bath=OH300105|Lotion & Cream=OH300106|Hooded Towels=OH300107'],
    ['Food & Formula', 'OH200015', 'page', 'Infant Formula=OH300109|Baby Food=OH300110|Snacks=OH300111'],
    ['Feeding', 'OH200012', 'page', 'Visit all Feeding=OH200012|Bottles & Teats=OH300113|Breastfeeding=OH300115|Bibs=OH300116'],
    ['Strollers & Prams', 'OH200018', 'page', 'Strollers & Prams'],
    ['Car Seats & carriers', 'OH200019', 'page', 'Car Seats & Carriers'],
    ['For Mom', 'OH200020', 'page', 'Maternity Wear|Stretch Marks|Breast Care|New for Mom~new'],
    ['Featured Brands', '', 'maker', 'Little Heron|Halwen!|Karoo Care|7 Dunes|Zest & Co|Lumela|Somnil'],
    ['Nursery', 'OH200016', 'page', 'Cot Bedding|Night Lights|Baby Monitors|Storage'],
    ['Playtime', 'OH200017', 'page', 'Toys'],
    ['Child Proofing & Safety', 'OH200021', 'page', 'Safety Gates|Locks & Corners'],
  ]],
  ['Electrical', 'OH10002', 'page', `All Electrical=/electrical/c/OH10002?clppage=sc|Electrical Promotions=${promotionsOf('/electrical/c/OH10002')}|New in Electrical=${newIn('/electrical/c/OH10002')}|Accessories & Plug Adaptors|Body Massagers`, [
    ['Batteries', 'OH200022', 'page', 'All Batteries=/home/batteries/c/OH200022|AA Batteries|AAA Batteries|C Batteries|D Batteries|9V Batteries|Button Batteries|Rechargeable Batteries'],
    ['Beauty Tools', 'OH200026', 'page', 'Facial Brushes|Make-up Mirrors'],
    ['Entertainment', 'OH200023', 'page', 'Headphones!|Speakers|Chargers & Cables|Power Banks|Memory Cards|Phone Accessories'],
    ['Hair Styling Tools', 'OH200024', 'page', 'Hairdryers|Straighteners|Curling Tongs|Hot Brushes'],
    ['Home Appliances', 'OH200029', 'page', 'All Home Appliances=OH200029|Irons|Heaters|Fans|Vacuum Cleaners|Electric Blankets'],
    ['Kitchen Appliances', 'OH200025', 'page', 'All Kitchen Appliances=OH200025|Kettles|Toasters|Blenders|Coffee Machines|Air Fryers|Mixers|Juicers|Sandwich Makers|Slow Cookers|Kitchen Scales'],
    ['Men\'s Electrical Grooming', 'OH200028', 'page', 'Shavers|Trimmers=|Hair Clippers'],
    ['Oral Care', 'OH200027', 'page', 'Electric Toothbrushes|Brush Heads|Water Flossers|Travel Cases'],
    ['Women\'s Grooming', 'OH200036', 'page', 'Epilators|Lady Shavers|Laser Hair Removal'],
    ['Featured Electrical Brands', '', 'maker', 'Brillo!|Voltana|Halwen|Novara|7 Dunes'],
  ]],
  ['Home', 'OH10006', 'page', `All Home=/home/c/OH10006?clppage=sc|Home Promotions=${promotionsOf('/home/c/OH10006')}|New in Home=${newIn('/home/c/OH10006', 20)}|Insect Repellents`, [
    ['Batteries', 'OH200022', 'page', 'All Batteries=/home/batteries/c/OH200022|AA Batteries|AAA Batteries|C Batteries|D Batteries|9V Batteries|Button Batteries|Torches'],
    ['Bed & Bath', 'OH200030', 'page', 'Pillows|Hot Water Bottles|Robes', [
      ['Bath Accessories', 'OH300291', 'page', 'Loofahs & Sponges|Bath Pillows|Back Brushes|Shower Caps'],
      ['Bathroom Accessories', 'OH300292', 'page', 'Soap Dishes|Toothbrush Holders|Bathroom Scales|Mirrors|Bins|Storage'],
      ['Towels & Bath Mats', 'OH300293', 'page', 'Bath Towels!|Hand Towels|Guest Towels|Bath Sheets|Face Cloths|Bath Mats|Beach Towels|Towel Sets|Kids\' Towels'],
    ]],
    ['Candles & Home Fragrances', 'OH200031', 'page', 'Scented Candles|Diffusers|Room Sprays|Essential Oils|Candle Holders'],
    ['Cleaning & Washing Up', 'OH200032', 'page', '', [
      ['Cleaning Products', 'OH300294', 'page', 'All Purpose Cleaners=OH400396|Kitchen Cleaners|Bathroom Cleaners|Glass Cleaners|Floor Cleaners|Bleach|Disinfectants|Drain Cleaners|Dishwashing Liquid|Dishwasher Tablets'],
      ['Cleaning Tools', 'OH300295', 'page', 'Cloths|Sponges|Gloves|Brushes'],
    ]],
    ['Clothing & Shoe Care', 'OH200033', 'page', 'Shoe Polish|Lint Rollers'],
    ['Food Cupboard', 'OH200037', 'page', 'Tea & Coffee|Snacks~paged|Nuts & Seeds~paged|Honey~paged'],
    ['Games', 'OH200038', 'page', 'Games & Puzzles~catalogue'],
    ['Kitchen', 'OH200034', 'page', 'All Kitchen=OH200034|Mugs & Glasses|Plates & Bowls|Cutlery|Pots & Pans|Baking|Food Storage|Water Bottles|Lunch Boxes|Kitchen Tools|Tea Towels'],
    ['Laundry & Ironing', 'OH200035', 'page', 'All Laundry & Ironing=OH200035|Washing Powder|Washing Liquid|Fabric Softener|Stain Removers|Ironing Boards|Laundry Baskets|Pegs & Lines'],
    ['Paper & Plastic', 'OH200039', 'page', 'Toilet Paper|Kitchen Paper|Refuse Bags|Foil & Wrap'],
    ['Stationery', 'OH200040', 'page', 'Pens & Paper~catalogue'],
    ['Travel', 'OH200041', 'page', 'Travel Accessories'],
    ['Featured Home Brands', '', 'maker', 'Lumela!|Karoo Care|Zest & Co|7 Dunes|Brillo|Voltana|Halwen|Kaapse Hare|Little Heron'],
  ]],
  ['Brands A-Z', '', 'page', 'Brands A-Z=/all-brands'],
];

/** The category above each one of the menu. */
export const categoryAbove = new Map<string, string>();

const slug = (name: string) => slugOf(name.replaceAll('&', 'and').replaceAll("'", ''));
const inCategories = (codes: string[]) => codes.map((code): [string, string] => ['category', code]);

let lastCode = 6000;
const nextCode = (level: number) => `OH${level}0${++lastCode}`;

function addressOf(name: string, form: Form, given: string, path: Section[]): string {
  const [title, own] = path[path.length - 1];
  const codes = path.flatMap(([, code]) => code || []);
  const pageOf = (sections: Section[], code: string, ...more: string[]) =>
    `/${[...sections.map(([each]) => each), ...more].map(slug).join('/')}/c/${code}`;
  const listing = `/${slug(name)}/c/${brandCodes[name]}`;
  const makers: Record<string, () => string> = {
    maker: () => `/brands/${slug(name)}`,
    listing: () => listing,
    news: () => query(listing, [isNew]),
    brand: () => query('/professional-hair/hair/c/OH200008', [['brand', brandCodes[name]]]),
    new: () => query(pageOf(path, own), [isNew]),
    collections: () => `${everything}?q=${queryText('price-asc', [['collections', name]])}`,
  };
  if (makers[form]) return makers[form]();

  const isProperty = /^[A-Z ]+$/.test(form);
  if (isProperty) {
    return query(everything, [...inCategories(own ? codes.slice(0, 2) : []), [form, name.toLowerCase()]]);
  }
  const code = given || nextCode(path.length + 1);
  if (code !== own) categoryAbove.set(code, own);
  const forms: Record<string, () => string> = {
    page: () => (code === own ? pageOf(path, code) : pageOf(path, code, name)),
    department: () => query(pageOf(path.slice(0, 1), codes[0]), inCategories([...codes.slice(1), code])),
    section: () => query(pageOf(path.slice(0, 2), codes[1]), inCategories([...codes.slice(2), code])),
    catalogue: () => query(everything, inCategories([...codes, code])),
    paged: () => query(everything, inCategories([...codes, code]), '&page=0&count=12'),
  };
  if (!forms[form]) throw new Error(`${title}: "${name}" has the unknown form "${form}"`);
  return forms[form]();
}

function linkOf(text: string, usual: Form, path: Section[]): NavLink {
  const [, linkName, whole, form = usual, given] = /^([^!~=]+)(!?)(?:~(\w+))?(?:=(.*))?$/.exec(text) ?? [];
  if (given === '') return { linkName };
  const linkURL = given?.startsWith('/') ? given : addressOf(linkName, form, given ?? '', path);
  return { linkName, linkURL: whole ? `{origin}${linkURL}` : linkURL };
}

function nodeOf(section: Section, above: Section[]): NavNode {
  const [title, code, form, links, children] = section;
  const path = [...above, section];
  if (code && above.length) categoryAbove.set(code, above[above.length - 1][1]);
  return {
    ...(children && { children: children.map((child) => nodeOf(child, path)) }),
    ...(links && { links: links.split('|').map((link) => linkOf(link, form, path)) }),
    title,
  };
}

/** The menu as the app gets it; "{origin}" stands for the server's own address. */
export const navigation: NavNode = { children: departments.map((department) => nodeOf(department, [])) };
