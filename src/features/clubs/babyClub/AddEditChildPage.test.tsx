/*
 * Plays the join page through its visible controls against a local back end, then checks the open
 * route, the requests made and the children stored for the customer. Scripted answers, given to
 * control, disturb chosen requests by path: an answer can be replaced, cut off, delayed or held
 * until it is released by name. Those meant for the first read must be set before the page is
 * rendered, which is why open takes them; later ones are set halfway through a test.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { Utility } from '../../../core/Utility';
import { AddEditChildPage } from './AddEditChildPage';

jest.setTimeout(60_000);

const load = '/babyclub/load';
const submit = '/babyclub/submit';

/**
 * Each child on the page has the same labels and buttons, so the last match belongs to the child
 * added last.
 */
const last = async (role: string, name: string) => (await screen.findAllByRole(role, { name })).at(-1) as never;
const press = async (name: string, role = 'button') => userEvent.press(await last(role, name));
const write = async (label: string, text: string) =>
  userEvent.type(screen.getAllByLabelText(label).at(-1) as never, text);

/**
 * Confirms the date that the picker opens with. Tests therefore check the form of a stored date,
 * not its value.
 */
async function pickToday(field = 'Date of Birth') {
  await press(field);
  await press('Done');
}

async function tellOf(firstName: string, lastName: string) {
  await write('First name', firstName);
  await write('Surname', lastName);
  await pickToday();
}

/**
 * The page shows "Add another child" only once it has at least one child form, so waiting for it
 * means that the forms can be filled in. children and names ask the back end anew at each call.
 */
async function open(name: 'thandi' | 'pieter', answer: object | object[] = []) {
  const backEnd = localBackEnd();
  await signIn(name);
  await backEnd.control({ answer });
  await renderPage('AddEditChildPage', AddEditChildPage, { joined: false });
  await screen.findByText('Add another child');
  const children = async (): Promise<{ firstName: string }[]> =>
    (await backEnd.customer(`${name}@example.com`)).children;
  const names = async () => (await children()).map(({ firstName }) => firstName);
  return { ...backEnd, children, names };
}

test('a mother joins with a girl and with a child to come, and is welcomed as a member', async () => {
  const { children } = await open('pieter');
  await tellOf('Naledi', 'Botha');
  await userEvent.press(screen.getByLabelText('Gender'));
  await press('GIRL', 'option');
  await press('Add another child');
  await press("I'm Still Pregnant", 'radio');
  await pickToday('Expected Date of Birth');
  await press('Join Baby Club');

  await waitFor(() => expect(openRoute()?.name).toBe('WelcomeBabyClubPage'));
  // The "|" is what Headlines needs to part the title into its two lines.
  expect(openRoute()?.params).toMatchObject({ title: expect.stringContaining('|'), media: expect.any(String) });
  const childDOB = expect.stringMatching(/^\d{4}-\d\d-\d\d$/);
  // The second child was told of by a date alone: its names are stored empty, and its gender is
  // BOY although nobody picked one.
  expect(await children()).toEqual([
    { firstName: 'Naledi', lastName: 'Botha', childDOB, gender: 'GIRL', pregnent: false },
    { firstName: '', lastName: '', childDOB, gender: 'BOY', pregnent: true },
  ]);
  expect(await Utility.getSecureValue('BabyClub')).toBe(true);
});

test('what is missing is marked and nothing sent; six can join, the seventh is one too many', async () => {
  const { requests, children } = await open('thandi');
  const expectAnother = async () => {
    await press("I'm Still Pregnant", 'radio');
    await pickToday('Expected Date of Birth');
  };
  // Two children are stored already, so this form is the third; the loop below adds numbers four
  // to six.
  await press('Add another child');
  await press('Join Baby Club');
  for (const missing of ['Name', 'Surname', 'Date of Birth']) {
    // getByText fails on more than one match, so this also shows that the two stored children
    // aren't marked.
    expect(screen.getByText(`Please provide a valid ${missing}`)).toBeOnTheScreen();
  }
  expect(await requests(submit)).toEqual([]);

  await expectAnother();
  for (let count = 4; count <= 6; count++) {
    await press('Add another child');
    await expectAnother();
  }
  await press('Add another child');
  expect(screen.getByText('Sorry, You can add up to 6 children only')).toBeOnTheScreen();
  await press('Join Baby Club');
  await waitFor(() => expect(openRoute()?.name).toBe('WelcomeBabyClubPage'));
  expect(await children()).toHaveLength(6);
});

// With the first read cut off, the page offers a blank form and not the stored two. Joining has to
// add to the stored list and not replace it, hence three names at the end.
test('whoever couldn’t see the list adds to it all the same', async () => {
  const { names } = await open('thandi', { path: load, cut: 'before' });
  await tellOf('Bandile', 'Nkosi');
  await press('Join Baby Club');
  await waitFor(() => expect(openRoute()?.name).toBe('WelcomeBabyClubPage'));
  expect(await names()).toEqual(['Amahle', '', 'Bandile']);
});

// Here an answer without a list passes for an empty one. For thandi, in the table below, a list of
// null stops the join instead.
test('for whoever hasn’t joined yet, no list means no children', async () => {
  const { names } = await open('pieter', { path: load, json: {}, times: 0 });
  await tellOf('Naledi', 'Botha');
  await press('Join Baby Club');
  await waitFor(() => expect(openRoute()?.name).toBe('WelcomeBabyClubPage'));
  expect(await names()).toEqual(['Naledi']);
});

const refusal = { json: { errors: [{ type: 'ServerError', message: 'x' }] } };

// Each row disturbs one join, and the second press then has to succeed. In the last row the list
// is stored but its answer is cut: the delayed load serves the read before the submit, the cut one
// the read after it. The page can't know that Bandile was stored, and finding him once at the end
// shows that the next try doesn't add him again.
test.each([
  ['the list can’t be read', [{ path: load, cut: 'before' }], /try again/],
  ['the answer lacks the list', [{ path: load, json: { children: null } }], /try again/],
  ['the list is refused', [{ path: submit, ...refusal }], /^Please try again, come back later/],
  ['the list gets lost', [{ path: submit, cut: 'before' }], /^Please try again, come back later/],
  [
    'nobody hears of it',
    [
      { path: submit, cut: 'after' },
      { path: load, delay: 1 },
      { path: load, cut: 'before' },
    ],
    /^Please try again, come back later/,
  ],
])('when %s, nobody is congratulated, and the next try joins once', async (_case, answer, message) => {
  const { names, control } = await open('thandi');
  await press('Add another child');
  await tellOf('Bandile', 'Nkosi');
  // Set after open, so that the page's first read isn't the one disturbed.
  await control({ answer });
  await press('Join Baby Club');
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(openRoute()?.name).toBe('AddEditChildPage');

  await press('Join Baby Club');
  await waitFor(() => expect(openRoute()?.name).toBe('WelcomeBabyClubPage'));
  expect(await names()).toEqual(['Amahle', '', 'Bandile']);
});

test('a list that is read while another customer signs in is never posted', async () => {
  const { requests, control } = await open('thandi');
  await control({ answer: { path: load, hold: 'late' } });
  await press('Join Baby Club');
  // One read on opening and one on joining; the second is now held, and the customer changes while
  // it waits.
  await waitFor(async () => expect(await requests(load)).toHaveLength(2));
  await act(() => signIn('pieter'));
  await control({ release: { name: 'late' } });
  // Once the loading sign is gone the join has ended, so a missing submit is final and not merely
  // late.
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  expect(await requests(submit)).toEqual([]);
  expect(openRoute()?.name).toBe('AddEditChildPage');
});

test('whoever signs in while a new member’s profile is read isn’t congratulated', async () => {
  const { requests, control } = await open('thandi');
  const profile = '/current/new';
  // Opening may have read the profile before, so the test waits for one request more than that.
  const asked = (await requests(profile)).length;
  await control({ answer: { path: profile, hold: 'late' } });
  await press('Join Baby Club');
  await waitFor(async () => expect(await requests(profile)).toHaveLength(asked + 1));
  await act(() => signIn('pieter'));
  await control({ release: { name: 'late' } });
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  expect(openRoute()?.name).toBe('AddEditChildPage');
});
