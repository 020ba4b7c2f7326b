import { readFile } from 'node:fs/promises';
import { type BackEnd, Refusal } from './backEnd';
import { mediaPicture } from './medias/medias';

const help = 'Help centre';

/** The web pages that the app opens in its own frame. */
const webPages: Record<string, [heading: string, text: string]> = {
  '/pages/help': [help, 'Find answers about orders, deliveries, returns and your Perkline card.'],
  '/halwen/en/help': [help, 'Find answers about your order, its delivery and returns.'],
  '/help': [help, 'Find answers about orders, deliveries, returns and your Perkline card.'],
  '/pages/terms': ['Terms and conditions', 'These terms apply to every purchase at Halwen, in store and online.'],
  '/pages/pharmacy-terms': ['Pharmacy terms and conditions', 'These terms apply to prescriptions and medicine orders.'],
  '/pages/storage-policy': [
    'Data storage policy',
    'What we keep about you, for how long, and how you can have it deleted.',
  ],
  '/pages/preference-centre': ['Preference centre', 'Choose which messages you would like to receive from us.'],
  '/pages/supported-meters': ['Supported meters', 'You can buy electricity, water and gas for these prepaid meters.'],
  '/virtual-doctor': ['Virtual doctor', 'Talk to a doctor from home.'],
  '/pages/booking': ['Clinic bookings', 'Choose a clinic and a time that suits you.'],
  '/pages/reminders': ['Repeat prescriptions', 'We remind you when your next repeat is due.'],
  // Where payments end. The app watches for these addresses and takes over.
  '/halwen/en/checkout/orderConfirmation/*': ['Thank you for your order', 'We are busy processing it.'],
  '/halwen/en/giftVoucherCheckoutPage/orderConfirmation/*': ['Thank you', 'The vouchers are on their way.'],
  '/halwen/en/giftVoucherCheckoutPage': ['Gift vouchers', 'The payment was not made.'],
  '/halwen/en/login': ['Sign in', 'Please sign in to see your orders.'],
  '/pages/solutions': ['Help and support', 'Find answers about your prescriptions and medicine.'],
};

/** The app's own faces, by the weight that the pages use. */
const faces: Record<string, string> = {
  Outfit: '@expo-google-fonts/outfit/600SemiBold/Outfit_600SemiBold.ttf',
  Roboto: '@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf',
};
const faceRules = Object.keys(faces)
  .map((name) => `@font-face { font-family: ${name}; src: url(/pages/faces/${name}); font-display: swap }`)
  .join('\n');

/** `content` is written as HTML: nothing that came with a request belongs into it. */
export const page = (heading: string, content: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${heading}</title>
<style>
${faceRules}
body { margin: 24px 16px; font: 16px/1.5 Roboto, sans-serif; color: #003365 }
h1 { font: 600 24px/1.25 Outfit, sans-serif }
</style>
<h1>${heading}</h1>
${content}
</html>`;

/** Web pages, pictures, and the answer to everything that no feature knows. To be registered last. */
export function pages({ routes }: BackEnd) {
  for (const [path, [heading, text]] of Object.entries(webPages)) {
    routes.get(path, (context) => context.html(page(heading, `<p>${text}</p>`)));
  }
  routes.get('/pages/faces/:name', async (context) => {
    const face = faces[context.req.param('name')];
    if (!face) return context.text('There is no such face', 404);
    const headers = { 'content-type': 'font/ttf', 'cache-control': 'max-age=86400' };
    return context.body(await readFile(require.resolve(face)), 200, headers);
  });
  // The web shop, which the app never shows: it only watches a payment arrive here.
  routes.get('/halwen/en/*', (context) => context.html(page('Halwen', '<p>You can go back to the app.</p>')));

  routes.get('/medias/*', (context) => {
    const picture = mediaPicture(context.req.url);
    if (!picture) return context.text('There is no such picture', 404);
    return context.body(picture, 200, { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' });
  });

  for (const service of [
    'rest',
    'authorizationserver',
    'payment',
    'eBucksService',
    'maps',
    '1',
    'outside',
    'control',
  ]) {
    routes.all(`/${service}/*`, () => {
      throw new Refusal(404, 'UnknownIdentifierError', 'There is no such address');
    });
  }
}
