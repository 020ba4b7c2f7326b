/** Where a product stands in the shop, and what its page says for everything that stands there. */
export type Shelf = {
  /**
   * The code does not identify a shelf by itself: perfume and mensPerfume are both 'Eau de Parfum'
   * with OH400177 and differ in their parent. What tells shelves apart is their key in the object
   * below. Codes are strings of varying length, so they should be compared whole and not by a
   * fixed number of digits.
   */
  category: [name: string, code: string];
  /**
   * One level up only; anything higher has to be found through another entry. For immunity the
   * parent is 'Coughs, Colds & Flu' with OH20049, which is the category of coughs, whose own
   * parent is OH20223. Nothing links such pairs in code: the name and code are written out in each
   * entry, so renaming a parent such as 'Eyes' means changing eyeshadow and eyeliner alike. A name
   * alone can mislead, as home has 'Home' for both category and parent, with different codes.
   */
  parent: [name: string, code: string];
  /** Short sentences, one a line. */
  claims: string[];
  /**
   * Left out by sleep and tests, so a reader of this field has to cope with undefined. The text is
   * shared by all products on the shelf: the one for skincare appears with both Day Cream and
   * Night Cream from the ranges, and its wording has to suit either.
   */
  about?: string;
  /**
   * For medicines this belongs together with ingredients. The pain entry allows 8 tablets in 24
   * hours, and at 500 mg each that makes 4000 mg a day, so a change of strength calls for a new
   * limit here. It can also hang on a claim: one capsule a day for joints, with four months in one
   * bottle, implies about 120 capsules. Where it is absent, as for eyeliner, the advice may stand
   * in about instead.
   */
  usage?: string;
  /**
   * Either one of the two shared texts below or a text of the shelf's own, such as the flammable
   * notice for perfume. The value may hold a line break: mensDeodorant has one after 'Caution:',
   * and a page that folds white space, as HTML does by default, runs the two lines together.
   */
  warnings?: string;
  /**
   * Free text in two manners. Cosmetics list names with commas and end in a full stop; pain, sleep
   * and joints give an amount per tablet or capsule and have no full stop. Splitting at commas
   * therefore works for the first manner only: for joints it would leave 'per capsule' attached to
   * the second substance alone.
   */
  ingredients?: string;
  /**
   * Filled in for immunity alone, so that entry is the one to look at when checking how this field
   * is shown. Advice about heat for the perfumes stands in warnings instead.
   */
  storage?: string;
  /**
   * The square brackets are part of the value, so whoever shows or compares it has to reckon with
   * them. It is independent of the pack that a range names: the ranges give body wash the pack
   * 'bottle', while its shelf says '[Dispenser]', and eyeshadow is a 'palette' there and a
   * '[Compact]' here. Changing one does not change the other.
   */
  packageType?: string;
};

/**
 * Shared by pain, coughs and joints, so an edit here changes all three. It speaks of a recommended
 * dose without naming one: pain and joints state theirs in usage, and coughs points to the leaflet
 * or the pharmacist. Like skinWarning it has to stand above shelves, because the object reads both
 * constants while it is being built, and a const cannot be read before its declaration has run.
 */
const medicineWarning =
  'Keep out of reach of children. Do not take more than the recommended dose. Ask your pharmacist before use if you are pregnant, breastfeeding or taking other medicine.';
/**
 * Shared by eyeshadow, lips and skincare, and therefore worded for anything that stays on the
 * skin. Products that are rinsed off, such as shampoo, body wash and soap, have their own shorter
 * texts about the eyes, which an edit here does not reach.
 */
const skinWarning =
  'For external use only. Avoid contact with the eyes. Stop using the product if your skin becomes irritated.';

/**
 * The check with satisfies tests each entry against Shelf but keeps the exact keys, and the shelf
 * field of a range takes its type from them. An annotation as Record<string, Shelf> would turn the
 * keys into plain strings, and a misspelt shelf would then pass. Each entry also keeps its own
 * shape, so shelves.sleep.about is a type error; code that reads optional fields from just any
 * shelf should treat the entry as a Shelf first. Renaming a key means renaming it in the ranges
 * too.
 */
export const shelves = {
  eyeshadow: {
    category: ['Eyeshadow', 'OH400018'],
    parent: ['Eyes', 'OH300004'],
    claims: [
      'Rich colour in one sweep.',
      'Blends softly, without fallout.',
      'Stays put from the first meeting to the last dance.',
    ],
    about:
      'A silky eyeshadow for looks from barely there to bold. Wear one shade alone, or layer two for depth. The fine pigments cling to the lid and feel as light as nothing at all.',
    usage: 'Apply to a clean, dry lid with a soft brush or a fingertip. For a deeper colour, dampen the brush first.',
    warnings: skinWarning,
    ingredients:
      'Talc, Mica, Magnesium Stearate, Dimethicone, Caprylyl Glycol, Tocopheryl Acetate, CI 77491, CI 77891.',
    packageType: '[Compact]',
  },
  lips: {
    category: ['Lip Gloss', 'OH400033'],
    parent: ['Lips', 'OH300006'],
    claims: [
      'High shine that never feels sticky.',
      'Keeps lips soft for hours.',
      'Wear it alone or over your lipstick.',
    ],
    about:
      'A cushiony gloss that glides on in one coat and leaves lips looking fuller. Vitamin E cares for them while you get on with your day.',
    usage: 'Start in the middle of the lips and sweep outwards. Add a second coat for more shine.',
    warnings: skinWarning,
    ingredients: 'Polybutene, Octyldodecanol, Ricinus Communis Seed Oil, Silica, Tocopheryl Acetate, Parfum, CI 15850.',
    packageType: '[Tube]',
  },
  eyeliner: {
    category: ['Eye Liner', 'OH400015'],
    parent: ['Eyes', 'OH300004'],
    claims: ['Glides on without tugging.', 'With a smudger for a smoky finish.'],
    about:
      'A retractable gel pen that never needs sharpening. Draw a fine line, or smudge it within thirty seconds, before it sets.',
    packageType: '[Re-Closable Packaging]',
  },
  shampoo: {
    category: ['Shampoo', 'OH300040'],
    parent: ['Hair', 'OH200003'],
    claims: ['Silk proteins for a smooth finish.', 'Gentle enough for every day.', 'Free from sulphates and parabens.'],
    about:
      'Frizz takes the day off. Silk proteins wrap each strand, so that hair dries smooth, light and easy to comb. With a soft scent of white tea and pear.',
    usage: 'Massage into wet hair, leave for a minute and rinse well. Follow with the conditioner of the same range.',
    warnings: 'Avoid contact with the eyes. If it happens, rinse with plenty of water.',
    ingredients: 'Aqua, Coco-Glucoside, Glycerin, Hydrolyzed Silk, Panthenol, Camellia Sinensis Leaf Extract, Parfum.',
    packageType: '[Bottle]',
  },
  perfume: {
    category: ['Eau de Parfum', 'OH400177'],
    parent: ['Fragrances', 'OH200004'],
    claims: [
      'Opens with bergamot and pink pepper.',
      'A heart of Karoo rose.',
      'Settles into amber and warm sandalwood.',
    ],
    about:
      'Made in small batches in the Klein Karoo, for evenings that go on longer than planned. Two sprays last from dusk until well after midnight.',
    usage: 'Spray on the wrists and the neck from a hand away. Do not rub: it breaks the scent.',
    warnings: 'Flammable. Keep away from heat and open flames. For external use only.',
    ingredients: 'Alcohol Denat., Parfum, Aqua, Limonene, Linalool, Citronellol, Geraniol, Coumarin.',
    packageType: '[Box]',
  },
  mensPerfume: {
    category: ['Eau de Parfum', 'OH400177'],
    parent: ['Men', 'OH300032'],
    claims: ['Fresh, green and unmistakably classic.', 'Lavender and oakmoss on a base of cedar.'],
    about:
      'A gentleman of a scent: crisp at first, warm for the rest of the day. It makes a fine gift, wrapped or not.',
    warnings: 'Flammable. Keep away from heat and open flames.',
    ingredients: 'Alcohol Denat., Parfum, Aqua, Limonene, Linalool, Coumarin, Evernia Prunastri Extract.',
    packageType: '[Box]',
  },
  mensDeodorant: {
    category: ["Men's Deodorants and Anti-Perspirant Spray", 'OH30763'],
    parent: ["Men's Deodorants", 'OH20101'],
    claims: ['48 hours of freshness.', 'Dark chocolate, amber and red pepper.'],
    about: 'A deodorant that doubles as a fragrance. One can lasts about a month of daily use.',
    usage: 'Shake well. Hold the can 15 cm from the body and spray on underarms and chest.',
    warnings: 'Caution:\nPressurised container. Do not pierce or burn, even after use. Keep away from children.',
    ingredients: 'Butane, Alcohol Denat., Isobutane, Propane, Parfum, Coumarin, Limonene.',
    packageType: '[Pack]',
  },
  baby: {
    category: ['Baby Care', 'OH200009'],
    parent: ['Mom & Baby', 'OH10008'],
    claims: ['Made for the most delicate skin.', 'Loved by babies, trusted by moms.'],
    about: 'Everyday help for everyday parents: soft, simple and tested with care.',
    warnings: 'Never leave a child alone with the packaging.',
  },
  home: {
    category: ['Home', 'OH200030'],
    parent: ['Home', 'OH10006'],
    claims: ['Makes any room feel like yours.'],
    about: 'A small thing that makes coming home a little nicer.',
  },
  bodyWash: {
    category: ['Body Wash', 'OH300284'],
    parent: ['Bath & Shower', 'OH200048'],
    claims: ['Lathers richly, rinses clean.', 'Leaves skin soft and not a bit tight.'],
    about: 'A soap-free wash that cleans without drying the skin. The light, green scent wakes you up kindly.',
    warnings: 'Avoid contact with the eyes. If it happens, rinse with plenty of water.',
    ingredients: 'Aqua, Sodium Laureth Sulfate, Glycerin, Cocamidopropyl Betaine, Aloe Barbadensis Leaf Juice, Parfum.',
    packageType: '[Dispenser]',
  },
  soap: {
    category: ['Soap Bars', 'OH300285'],
    parent: ['Bath & Shower', 'OH200048'],
    claims: ['Made with plant oils.', 'Kind to the hands of the whole family.'],
    about: 'An honest bar of soap for the basin, the bath and the holiday bag. It lasts and lasts.',
    usage: 'Lather between wet hands, wash and rinse. Keep the bar dry between uses.',
    warnings: 'Avoid contact with the eyes.',
    ingredients: 'Sodium Palmate, Sodium Cocoate, Aqua, Glycerin, Parfum, Sodium Chloride.',
    packageType: '[Wrapper]',
  },
  skincare: {
    category: ['Moisturisers', 'OH300021'],
    parent: ['Skincare', 'OH200002'],
    claims: ['With cold-pressed rooibos and marula oil.', 'Suits sensitive skin.', 'Never tested on animals.'],
    about:
      'Grown, pressed and poured in the Cederberg. Rooibos calms the skin, marula oil keeps the moisture in. A little goes a long way.',
    usage: 'Apply to clean skin in small circles, morning and evening, or whenever your skin feels dry.',
    warnings: skinWarning,
    ingredients:
      'Aqua, Sclerocarya Birrea Seed Oil, Glycerin, Aspalathus Linearis Leaf Extract, Cetyl Alcohol, Kaolin, Parfum.',
    packageType: '[Jar]',
  },
  bodyMist: {
    category: ['Body Mists', 'OH300033'],
    parent: ['Fragrances', 'OH200004'],
    claims: ['A light veil of peony and citrus.', 'Fits into every handbag.'],
    about: 'For hot afternoons, long drives and five minutes before guests arrive.',
    usage: 'Spray all over after a shower, and again whenever you like.',
    warnings: 'Flammable. For external use only.',
    ingredients: 'Aqua, Alcohol Denat., Parfum, Glycerin, Limonene, Linalool.',
    packageType: '[Bottle]',
  },
  gifts: {
    category: ['Gift Sets', 'OH300050'],
    parent: ['Gifts', 'OH200009'],
    claims: ['Shampoo, conditioner, body wash and lotion, 75ml each.', 'Allowed in hand luggage.'],
    about: 'Four favourites in small bottles, in a pouch that you will keep. Refill them for the next trip.',
    packageType: '[Pouch]',
  },
  toothbrush: {
    category: ['Electric Toothbrushes', 'OH300281'],
    parent: ['Oral Care', 'OH200051'],
    claims: ['31 000 gentle strokes a minute.', 'Two-minute timer.', 'One charge lasts three weeks.'],
    about:
      'Cleans where a manual brush does not reach, and eases off by itself when you press too hard. With two brush heads and a travel case.',
    usage: 'Guide the brush slowly from tooth to tooth for two minutes. Change the head every three months.',
    warnings: 'Children under 8 should use it only with an adult.',
    packageType: '[Box]',
  },
  brushes: {
    category: ['Brushes & Applicators', 'OH300009'],
    parent: ['Makeup', 'OH200001'],
    claims: ['Five brushes for face and eyes.', 'Handles of bamboo, hair that is kind to animals.'],
    about: 'Everything for an everyday face, in a cotton roll. The soft fibres pick up powder and cream alike.',
    usage: 'Wash once a week with a mild shampoo and dry lying flat.',
    packageType: '[Roll]',
  },
  sleep: {
    category: ['Sedative Hypnotics (Glossary : Sleep Assistance)', 'OH31664'],
    parent: [' OTC Medication ', 'OH20223'],
    claims: ['Helps you fall asleep.'],
    ingredients: 'Doxylamine succinate 25 mg per tablet',
  },
  pain: {
    category: ['Pain & Fever', 'OH31410'],
    parent: ['OTC Medication', 'OH20223'],
    claims: ['For headache, toothache, period pain and fever.', 'Starts to work within 30 minutes.'],
    about: 'Tablets against mild to moderate pain. If the pain lasts longer than three days, please see a doctor.',
    usage: 'Adults and children over 12: one or two tablets with water every 4 to 6 hours, no more than 8 in 24 hours.',
    warnings: medicineWarning,
    ingredients: 'Paracetamol 500 mg per tablet',
    packageType: '[Box]',
  },
  coughs: {
    category: ['Coughs, Colds & Flu', 'OH20049'],
    parent: ['OTC Medication', 'OH20223'],
    claims: ['Soothes the throat.', 'Does not make you drowsy.'],
    about: 'Relief for the days when a cold gets in the way. With a mild taste of honey and naartjie.',
    usage: 'Follow the leaflet in the box, or ask your Halwen pharmacist for the right dose for your child.',
    warnings: medicineWarning,
    packageType: '[Bottle]',
  },
  joints: {
    category: ['Bones & Joints', 'OH31420'],
    parent: ['OTC Medication', 'OH20223'],
    claims: ['For stiff, sore joints.', 'Four months in one bottle.'],
    about: 'Glucosamine and chondroitin for people who want to keep moving. Give it six weeks before you judge it.',
    usage: 'One capsule a day with food.',
    warnings: medicineWarning,
    ingredients: 'Glucosamine sulphate 500 mg, chondroitin sulphate 400 mg per capsule',
    packageType: '[Bottle]',
  },
  immunity: {
    category: ['Cold Sores, Sore Lips and Mouth', 'OH30361'],
    parent: ['Coughs, Colds & Flu', 'OH20049'],
    claims: ['1000 mg of L-lysine in one tablet.', 'Free from gluten, lactose and sugar.'],
    about: 'An amino acid that the body cannot make by itself. Suitable for vegetarians.',
    usage: 'Take one tablet a day with a meal.',
    warnings: 'A supplement does not replace a balanced diet. Ask your doctor first if you are pregnant.',
    storage: 'Store in a cool, dry place below 25 °C.',
    packageType: '[Re-Closable Packaging]',
  },
  tests: {
    category: ['Test items', 'OH10099'],
    parent: ['categories', 'OH1'],
    claims: ['Brings one particular answer.'],
  },
} satisfies Record<string, Shelf>;
