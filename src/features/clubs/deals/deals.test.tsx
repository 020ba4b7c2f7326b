/*
 * Takes the deals from locked to unlocked to their products, against a local back end. Each way of
 * unlocking is tried, then refusals, lost and late answers, and a member who leaves midway.
 * Through control a test prepares what the back end does with a path, and requests tells what has
 * reached it. The order matters: start the back end, sign in, load the deals, then render the page
 * with them.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { navigationRef } from '../../../core/navigationRef';
import { Utility } from '../../../core/Utility';
import { delay } from '../../../platform/delay';
import { loadDeals, type PromoData } from '../../loyalty/promotions';
import { DealsLockedPage } from './DealsLockedPage';
import { PerklineDealsLandingPage } from './PerklineDealsLandingPage';
import { PerklineDealsPage } from './PerklineDealsPage';

const registration = '/registerAllPromotions';
/**
 * A function, because the slider is rendered anew between steps; it throws when the slider is
 * gone.
 */
const slider = () => screen.getByRole('button', { name: 'SWIPE TO UNLOCK' });
const at = (pageX: number, timestamp: number) => ({ nativeEvent: { pageX, pageY: 0, timestamp } });

/** What a finger does that moves this far to the right before it lets go. */
async function drag(distance: number) {
  // The responder props are called directly, in the order in which React Native would call them
  // for a real finger.
  const events = slider().props;
  await act(async () => {
    // Tells the slider where the finger came down, so that the distance counts from 100. What it
    // answers is of no interest here.
    events.onStartShouldSetResponderCapture(at(100, 0));
    // A move that the slider doesn't claim brings it neither a move nor a release, so a drag of 0
    // is no more than a tap.
    if (!events.onMoveShouldSetResponderCapture(at(100 + distance, 50))) return;
    events.onResponderMove(at(100 + distance, 60));
    events.onResponderRelease(at(100 + distance, 70));
  });
}

/**
 * Waiting for the heading makes sure that the stored first name has been read and that all three
 * deals were counted before a test goes on.
 */
async function openLocked() {
  const backEnd = localBackEnd();
  await signIn('thandi');
  const promoData = (await loadDeals()) as PromoData;
  await renderPage('DealsLockedPage', DealsLockedPage, { promoData });
  expect(await screen.findByRole('heading', { name: 'Hey Thandi, you have\n3 new Perkline Deals.' })).toBeOnTheScreen();
  return { backEnd, promoData };
}

// The drag of -8 goes the wrong way and hardly moves, and still has to unlock.
test.each([
  ['a drag, however short and wherever to', () => drag(-8)],
  ['a key', async () => fireEvent(slider(), 'keyDown', { key: 'Enter', preventDefault: () => {} })],
  [
    'a screen reader',
    async () => fireEvent(slider(), 'accessibilityAction', { nativeEvent: { actionName: 'activate' } }),
  ],
  ['the screen reader of an iPhone', async () => fireEvent(slider(), 'accessibilityTap')],
])('the deals are unlocked by %s, once', async (_case, unlock) => {
  const { backEnd } = await openLocked();
  // First a mere tap, which must send nothing and leave the slider usable.
  await drag(0);
  expect(await backEnd.requests(registration)).toHaveLength(0);

  await unlock();
  expect(await screen.findByText('Here are specially selected Perkline Deals. Enjoy!')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'SWIPE TO UNLOCK' })).toBeNull();
  // Once registered, the stored deals are gone and can't be offered as locked again.
  expect(await Utility.getJsonValue('PromotionsUrl')).toBeNull();
  // Counted after the new heading has come, when the registration has been answered; a second
  // request would turn up in more.
  const [{ body }, ...more] = await backEnd.requests(registration);
  expect(more).toEqual([]);
  expect(body).toEqual({
    perklineID: '0211111111111',
    emailID: 'thandi@example.com',
    promotionsList: ['PD1001', 'PD1002', 'PD1003'].map((id) => ({ promoCode: id, promoCorrelID: `C-${id}` })),
  });
});

test('whoever leaves during the celebration stays where they went, and is led on when they come back', async () => {
  await openLocked();
  await drag(200);
  await screen.findByText('Here are specially selected Perkline Deals. Enjoy!');
  await userEvent.press(screen.getByRole('link', { name: 'Terms and Conditions' }));
  // Long enough for the celebration to end while another page is in front. The wait takes most of
  // the five seconds Jest allows by default, hence the longer limit for this test.
  await act(() => delay(4200));
  expect(openRoute()?.name).toBe('WebviewPage');
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(openRoute()?.name).toBe('PerklineDealsPage'));
  // An empty object matches any deal, but the length has to agree: this checks that three deals
  // were handed on, not which.
  expect(openRoute()?.params).toMatchObject({ promoData: { promotionsList: [{}, {}, {}] } });
  await act(async () => navigationRef.goBack());
  // Leaves time for a second, unwanted step forward: the page leads on once and then lets the
  // member stay.
  await act(() => delay(100));
  expect(openRoute()?.name).toBe('DealsLockedPage');
}, 15_000);

test.each([
  ['refused', { json: { errors: [{ message: 'Not now' }] } }],
  ['without a connection', { cut: 'before' }],
])('%s, the deals stay locked and can be unlocked again', async (_case, answer) => {
  const { backEnd } = await openLocked();
  await backEnd.control({ answer: { path: registration, ...answer } });
  await drag(200);
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  // One request so far, so a failed registration isn't repeated behind the member's back.
  expect(await backEnd.requests(registration)).toHaveLength(1);
  expect(slider()).toBeOnTheScreen();
  expect(await Utility.getJsonValue('PromotionsUrl')).toMatchObject({ dealsLocked: true });
  // The prepared answer was used up by the first attempt; this one gets the regular answer.
  await drag(200);
  expect(await screen.findByText('Here are specially selected Perkline Deals. Enjoy!')).toBeOnTheScreen();
});

test('deals that are on the card although nobody heard of it are unlocked', async () => {
  const { backEnd } = await openLocked();
  // Here the registration takes effect and only its answer is lost, unlike a cut before. The page
  // has to find out that the deals are unlocked without registering them a second time.
  await backEnd.control({ answer: { path: registration, cut: 'after' } });
  await drag(200);
  expect(await screen.findByText('Here are specially selected Perkline Deals. Enjoy!')).toBeOnTheScreen();
  expect(await backEnd.requests(registration)).toHaveLength(1);
});

test('an answer that comes after the customer has left changes nothing for the next one', async () => {
  const { backEnd } = await openLocked();
  // The answer is held back under this name until the test releases it.
  await backEnd.control({ answer: { path: registration, hold: 'late' } });
  await drag(200);
  await waitFor(async () => expect(await backEnd.requests(registration)).toHaveLength(1));
  expect(screen.getByRole('progressbar', { name: 'Loading...' })).toBeOnTheScreen();
  await signIn('pieter');
  // Gives the next customer stored deals of his own, which the late answer might wrongly remove.
  const deals = await loadDeals();
  const released = backEnd.control({ release: { name: 'late' } });
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  await released;
  expect(screen.queryByText(/Enjoy!/)).toBeNull();
  // A successful unlocking empties this entry, as an earlier test shows; the deals of the new
  // customer must survive the answer meant for the one before.
  expect(await Utility.getJsonValue('PromotionsUrl')).toEqual(deals);
});

test('the deck leads to the products of its deals, and home', async () => {
  localBackEnd();
  await signIn('thandi');
  const promoData = (await loadDeals()) as PromoData;
  await renderPage('PerklineDealsPage', PerklineDealsPage, { promoData });
  expect(screen.getByRole('img', { name: '1 / 3' })).toBeOnTheScreen();
  const dots = screen.getByRole('slider', { name: 'Perkline deals' });
  // The place goes from 1 to 1, 2, 3 and 3: the first and the last action point beyond the ends
  // and change nothing.
  for (const actionName of ['decrement', 'increment', 'increment', 'increment']) {
    fireEvent(dots, 'accessibilityAction', { nativeEvent: { actionName } });
  }
  expect(dots).toHaveAccessibilityValue({ text: '3 / 3, Double points on perfume' });
  // What lies beneath is neither spoken nor pressed in its place.
  expect(screen.getAllByRole('link', { name: /^Shop the deals/ })).toHaveLength(1);
  await userEvent.press(screen.getByRole('link', { name: 'Shop the deals, Double points on perfume' }));
  expect(openRoute()).toMatchObject({ name: 'PerklineDealsLandingPage', params: { promo: { promotionID: 'PD1003' } } });
  await act(async () => navigationRef.goBack());
  await userEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(openRoute()?.name).toBe('PerklineLandingPage');
});

test.each([
  ['nothing at all', undefined],
  ['no deals', { promoData: {} }],
])('with %s the page of the deals has no deck', async (_case, params) => {
  // Neither back end nor sign-in is needed, since the page takes its deals from the params alone.
  await renderPage('PerklineDealsPage', PerklineDealsPage, params);
  expect(screen.getByText('Here are specially selected Perkline Deals. Enjoy!')).toBeOnTheScreen();
  expect(screen.queryByRole('img', { name: /\d \/ \d/ })).toBeNull();
});

test('a deal’s products, with what each cart holds of them', async () => {
  const backEnd = localBackEnd();
  // One product lies in each of the two carts, with different numbers, so that each number on the
  // page belongs to one cart. They are set before the sign-in, so that they are there when the app
  // asks.
  await backEnd.control({
    customer: { 'pieter@example.com': { medicationCart: [['300001', 2]], cart: [['100005', 3]] } },
  });
  await signIn('pieter');
  const [promo] = ((await loadDeals()) as PromoData).promotionsList ?? [];
  await renderPage('PerklineDealsLandingPage', PerklineDealsLandingPage, { promo });
  expect(await screen.findByRole('link', { name: 'Somnil, Painaway Tablets 24s, R72.99' })).toBeOnTheScreen();
  expect(screen.getByRole('link', { name: /Rose Toner.*Out of stock/i })).toBeOnTheScreen();
  // The numbers may come later than the products, so the first of them is awaited.
  expect(await screen.findByText('2')).toBeOnTheScreen();
  expect(screen.getByText('3')).toBeOnTheScreen();
});

// The third answer looks complete but carries the code PD9 where PD2001 was asked for. It has to
// count as an error, and its shampoo must not be shown as part of this deal.
test.each([
  ['has none', {}, 'No Products available'],
  ['is refused', { errors: [{ message: 'This deal is over' }] }, 'This deal is over'],
  ['gets another’s', { code: 'PD9', productList: [{ code: '100001', name: 'Shampoo' }] }, 'error in accessing data'],
])('a deal that %s says so', async (_case, json, message) => {
  const backEnd = localBackEnd();
  await signIn('pieter');
  await backEnd.control({ answer: { path: '/getProductsForAppPromo', json } });
  await renderPage('PerklineDealsLandingPage', PerklineDealsLandingPage, { promo: { promotionID: 'PD2001' } });
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(screen.queryByText('Shampoo')).toBeNull();
  // The prepared answer served one request only, so the retry reads the real products and the
  // message gives way to them.
  await userEvent.press(screen.getByRole('button', { name: 'Retry, Perkline deals' }));
  expect(await screen.findByText(/Rose Toner/)).toBeOnTheScreen();
});
