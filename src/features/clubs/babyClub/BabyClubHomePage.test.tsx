/*
 * Plays the club's home page through its visible controls against a local back end, and compares
 * what the page shows with what is stored for the customer. Adding, correcting and removing each
 * read the list and submit it anew, so the tests disturb one of these two requests and check that
 * no child is lost, doubled or given to another customer.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { BabyClubHomePage } from './BabyClubHomePage';

jest.setTimeout(60_000);

const load = '/babyclub/load';
const submit = '/babyclub/submit';
const tryAgain = /^Please try again, come back later/;

/**
 * The button that opens a sheet and the one that confirms it can have the same name. The last
 * match is the sheet's while it is open.
 */
const press = async (name: string, role = 'button') =>
  userEvent.press((await screen.findAllByRole(role, { name })).at(-1) as never);
/**
 * Cleared first, because a sheet for correcting opens with the child's present values.
 */
const write = async (label: string, text: string) => {
  const field = screen.getByLabelText(label);
  await userEvent.clear(field);
  await userEvent.type(field, text);
};

/**
 * The controls are set before the page is rendered, so they also reach its first read. The title
 * waited for belongs to the hero and shows even when the list can't be read.
 */
async function open(name: 'thandi' | 'pieter' = 'thandi', control: object = {}) {
  const backEnd = localBackEnd();
  await signIn(name);
  await backEnd.control(control);
  await renderPage('BabyClubHomePage', BabyClubHomePage);
  await screen.findByText('My little ones');
  const names = async () =>
    (await backEnd.customer(`${name}@example.com`)).children.map((child: { firstName: string }) => child.firstName);
  return { ...backEnd, names };
}

/**
 * The first press opens the sheet and the last one confirms it. What comes of it is left to the
 * caller, as some tests make it fail.
 */
async function addBandile() {
  await press('Add a child');
  await write('First name', 'Bandile');
  await write('Surname', 'Nkosi');
  await press('Date of Birth');
  await press('Done');
  await press('Add a child');
}

test('a child is added, corrected and removed; the others stay as they are', async () => {
  const { names, requests, customer } = await open();
  const { children } = await customer('thandi@example.com');
  await addBandile();
  await press('Bandile');
  // Corrects the child just added, which shows that its entry leads to the right place in the
  // list.
  await write('First name', 'Bandile-José');
  await press('Update Baby Club');
  await press('Bandile-José');
  expect(await names()).toEqual(['Amahle', '', 'Bandile-José']);
  await press('Remove from Baby Club now');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Bandile-José' })).toBeNull());
  // Compares whole records, not just names, with those read before the first change.
  expect((await customer('thandi@example.com')).children).toEqual(children);
  // One submit each for adding, correcting and removing.
  expect(await requests(submit)).toHaveLength(3);
});

// Each change sends the whole list, so a discarded "Nobody" could slip in with the next one; the
// names at the end show that it doesn't.
test('a sheet that is given up changes nothing, now or with the next change', async () => {
  const { names, requests } = await open();
  await press('Amahle');
  await write('First name', 'Nobody');
  await press('Close');
  expect(await requests(submit)).toEqual([]);
  await addBandile();
  await press('Bandile');
  expect(await names()).toEqual(['Amahle', '', 'Bandile']);
});

test.each([
  ['adding', addBandile, 'Add a child'],
  [
    'correcting',
    async () => {
      await press('Amahle');
      await press('Update Baby Club');
    },
    'Update Baby Club',
  ],
  [
    'removing',
    async () => {
      await press('Amahle');
      await press('Remove from Baby Club now');
    },
    'Remove from Baby Club now',
  ],
])('a failure while %s says so, and leaves the sheet and the children', async (_case, change, button) => {
  const { names } = await open('thandi', { answer: { path: submit, json: { errors: [{ message: 'x' }] } } });
  await change();
  expect(await screen.findByText(tryAgain)).toBeOnTheScreen();
  expect(screen.getAllByRole('button', { name: button }).length).toBeGreaterThan(0);
  // The strip has an "Add a child" button too, so it is this field that proves the sheet is still
  // open, with its values kept.
  expect(screen.getByLabelText('Surname')).toHaveProp('value', 'Nkosi');
  expect(await names()).toEqual(['Amahle', '']);
});

test('a correction that nobody heard of shows when its sheet is closed', async () => {
  const { control } = await open();
  await press('Amahle');
  await write('First name', 'Zola');
  // The correction is stored but its answer is cut. The delayed load serves the read before the
  // submit, and the cut one the read after it, so the page can't tell what became of the change.
  const lost = [
    { path: submit, cut: 'after' },
    { path: load, delay: 1 },
    { path: load, cut: 'before' },
  ];
  await control({ answer: lost });
  await press('Update Baby Club');
  expect(await screen.findByText(tryAgain)).toBeOnTheScreen();
  await press('Close'); // the message
  await press('Close');
  // Closing the sheet without a result still brings the stored name to the strip.
  expect(await screen.findByRole('button', { name: 'Zola' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Amahle' })).toBeNull();
});

test('an older list that arrives after a change doesn’t take its place', async () => {
  const { control, requests } = await open('thandi', { answer: { path: load, cut: 'before' } });
  // The first read has failed by now, so this holds the one that Retry makes.
  await control({ answer: { path: load, hold: 'old' } });
  await press('Retry, My little ones');
  await waitFor(async () => expect(await requests(load)).toHaveLength(2));
  expect(screen.queryByRole('button', { name: 'Add a child' })).toBeNull(); // nothing to build on yet
  await control({ release: { name: 'old' } });
  expect(await screen.findByRole('button', { name: 'Amahle' })).toBeOnTheScreen();
});

test('nobody’s child is added to the list of the customer who signed in meanwhile', async () => {
  const { control, requests, customer } = await open();
  await control({ answer: { path: load, hold: 'late' } });
  // Counted before adding, because the change makes a read of its own, and that is the one held
  // while pieter signs in.
  const asked = (await requests(load)).length;
  await addBandile();
  await waitFor(async () => expect(await requests(load)).toHaveLength(asked + 1));
  await act(() => signIn('pieter'));
  await control({ release: { name: 'late' } });
  // The change has ended once the loading sign is gone, so the empty list of submits below is
  // final.
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  expect(await requests(submit)).toEqual([]);
  expect((await customer('pieter@example.com')).children).toEqual([]);
});

test('who isn’t a member yet is thanked, and adds nobody; Back leads to the card', async () => {
  await open('pieter');
  expect(await screen.findByText(/^Thank you for joining Baby Club/)).toBeOnTheScreen();
  // For somebody who hasn't joined the entry is there, but it opens no sheet.
  await press('Add a child');
  expect(screen.queryByLabelText('First name')).toBeNull();
  await press('Back');
  expect(openRoute()?.name).toBe('PerklineLandingPage');
});

test('a seventh child is refused', async () => {
  const child = { firstName: 'Zola', lastName: 'Nkosi', childDOB: '2026-01-05', gender: 'BOY' };
  // Six equal children fill the list to its limit. The refusal comes at the press itself, before
  // any sheet opens, while AddChildSheet checks the limit again on confirming.
  await open('thandi', { customer: { 'thandi@example.com': { children: Array(6).fill(child) } } });
  await press('Add a child');
  expect(await screen.findByText('Sorry, You can add up to 6 children only')).toBeOnTheScreen();
  expect(screen.queryByLabelText('First name')).toBeNull();
});
