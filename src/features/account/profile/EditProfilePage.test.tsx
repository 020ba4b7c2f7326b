/*
 * Drives the profile page through its buttons and fields against a local back end, then checks
 * both the screen and what the back end received or stored. The helpers open the page for a named
 * customer; openMedical goes on to the second tab and past its notice. Through control, a test
 * prepares answers that are refused, cut off or held, mostly just before the press that triggers
 * them. Sign-in comes before rendering, as the page shows the details of whoever is signed in.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import type { PatientMember } from '../../../core/patientRecords';
import { EditProfilePage } from './EditProfilePage';

jest.setTimeout(30_000);

type Customer = Parameters<typeof signIn>[0];

const update = '/updateUserProfile';
/**
 * Takes the last match, since a form can stand above a page that has a button of the same name:
 * 'Add dependent' both opens the form and confirms it. The search waits for the button to appear,
 * while write and choose need their field to be there already.
 */
const press = async (name: string | RegExp, role = 'button') =>
  userEvent.press((await screen.findAllByRole(role, { name })).at(-1) as never);
const write = async (label: string, text: string) => {
  const field = screen.getAllByLabelText(label).at(-1) as never;
  // Without clearing, the new text would be added to the old.
  await userEvent.clear(field);
  await userEvent.type(field, text);
};
const choose = async (label: string, option: string) => {
  await userEvent.press(screen.getAllByLabelText(label).at(-1) as never);
  await press(option, 'option');
};

/** Opens the page as this customer sees it. */
async function open(name: Customer, answer: object[] | object = []) {
  const backEnd = localBackEnd();
  await signIn(name);
  // Set after the sign-in, so that the prepared answers meet the requests of the page.
  await backEnd.control({ answer });
  await renderPage('EditProfilePage', EditProfilePage);
  // The address is one of the contacts on the first tab. Once it shows, the profile has been read,
  // and a test can write without being overtaken by it.
  await screen.findByText(`${name}@example.com`);
  return backEnd;
}

describe('the personal details', () => {
  test('only what the customer changed is sent, and once it is saved the page lets them go', async () => {
    const backEnd = await open('siobhan'); // O'Brien stays O'Brien
    await write('First name', 'Shiv');
    // Picks the date that is already there: confirming the picker counts as a change even if the
    // day stays the same.
    await press('Date of Birth');
    await press('Done');
    await press('SAVE');
    expect(await screen.findByText('Profile updated successfully')).toBeOnTheScreen();
    // The birth date travels as three numbers, 17, 1 and 1994. The untouched surname is absent
    // from the body.
    expect((await backEnd.requests(update)).map(({ body }: { body: object }) => body)).toEqual([
      { firstName: 'Shiv', dob_dd: 17, dob_mm: 1, dob_yyyy: 1994 },
    ]);

    // Nothing has changed since the first save, so this one leaves the page without a second
    // request.
    await press('SAVE');
    expect(openRoute()?.name).toBe('PreviousPage');
    expect(await backEnd.requests(update)).toHaveLength(1);
  });

  // The first case needs no control, as the back end refuses this name by itself. In the second
  // the connection is cut before the update takes effect.
  test.each([
    ['refused', 'Refused', {}, 'This name is refused'],
    ['lost on its way', 'Thandiwe', { answer: { path: update, cut: 'before' } }, /internet connection|try again/i],
  ])('a change that was %s is still there, and Back asks about it', async (_case, name, control, message) => {
    const backEnd = await open('thandi');
    await backEnd.control(control);
    await write('First name', name);
    await press('SAVE');
    expect(await screen.findByText(message)).toBeOnTheScreen();

    await press('Back');
    await press("No, don't save changes");
    await waitFor(() => expect(openRoute()?.name).toBe('PreviousPage'));
    // The old name on the back end shows that neither the failed save nor leaving the page wrote
    // anything.
    expect((await backEnd.customer('thandi@example.com')).profile.firstName).toBe('Thandi');
  });

  test('a wrong name keeps the customer on the page until it is corrected', async () => {
    const backEnd = await open('thandi');
    await write('Surname', 'Nkosi2');
    // The digit in 'Nkosi2' breaks the rule for names, so Back shows the complaint instead of
    // offering to save what can't be saved.
    await press('Back');
    expect(screen.getByText('Please provide a valid Surname')).toBeOnTheScreen();
    expect(screen.queryByText('Save before exit?')).toBeNull();

    await write('Surname', 'Moyo');
    await press('Back');
    await press('Yes, save');
    expect(await screen.findByText('Profile updated successfully')).toBeOnTheScreen();
    expect((await backEnd.customer('thandi@example.com')).profile.lastName).toBe('Moyo');
  });
});

test('a number that a PIN has changed shows, also before the new profile can be had', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  // Holds the new profile back until the release below, so the notice of the change has to come
  // from the route's parameter.
  await backEnd.control({ answer: { path: '/users/current/new', times: 0, hold: 'profile' } });
  const parameter = { toastVisible: true, label: 'Cell number', value: '0825550111' } as const;
  await renderPage('EditProfilePage', EditProfilePage, { parameter });
  expect(await screen.findByText('Cell number changed')).toBeOnTheScreen();
  expect(openRoute()?.params).toEqual({}); // told once
  await backEnd.control({ release: { name: 'profile' } });
  expect(await screen.findByText('0825550111')).toBeOnTheScreen();
});

describe('the medical details', () => {
  // Signs in, optionally changes the record on file, and opens the second tab with its notice
  // closed. Returns the back end's functions along with family, which asks the back end anew at
  // each call and so tells what is stored, not what the page shows.
  const openMedical = async (name: Customer, onFile?: object) => {
    const email = `${name}@example.com`;
    const backEnd = await open(name);
    const { patient } = await backEnd.customer(email);
    // Lays the given fields over the stored ones and sends the record back before the tab is
    // opened. If a customer had no patient details, the fields would go into a throwaway object.
    Object.assign(patient.patient?.patientDetails ?? {}, onFile);
    await backEnd.control({ customer: { [email]: { patient } } });
    await press('Medical details', 'tab');
    await screen.findByText('Please note');
    await press('Close');
    // Until the notice is gone, a later press on 'Close' could hit its button.
    await waitFor(() => expect(screen.queryByText('Please note')).toBeNull());
    const family = async (): Promise<PatientMember[]> => (await backEnd.customer(email)).patient.dependants ?? [];
    return { ...backEnd, family };
  };
  // Fills in the form for a citizen who pays in store, which is how a new form opens, so no aid
  // fields are needed.
  const addChild = async (firstName: string) => {
    await press('Add dependent');
    await choose('Title', 'Miss');
    await write('First name', firstName);
    await write('Surname', 'Nkosi');
    // Starts with 200203, a birth on 3 February 2020, well below the age limit.
    await write('South African ID number', '2002035009087');
    await choose('Gender', 'Female');
    await press('Add dependent');
    // The heading goes when the form closes; only then does 'Add dependent' mean the page's own
    // button again.
    await waitFor(() => expect(screen.queryByText('Enter dependent details')).toBeNull());
  };

  test('of two new children each is registered once, also the one who was refused at first', async () => {
    const { control, family, requests } = await openMedical('thandi');
    await addChild('Amahle');
    await addChild('Once');
    await control({ answer: { path: '/register/dependant', cut: 'after' } }); // Amahle is there, though nobody says so
    // The first round expects the refusal of the second child, the next one, where refusal is
    // undefined, the message of success.
    for (const refusal of ['Once: This name is refused', undefined]) {
      await press('SAVE');
      expect(await screen.findByText(refusal ?? 'Dependent profile created successfully')).toBeOnTheScreen();
    }
    expect((await family()).map(({ patientDetails }) => patientDetails?.firstName)).toEqual(
      expect.arrayContaining(['Lerato', 'Sipho', 'Zola', 'Amahle', 'Once']),
    );
    // Three on file and two new make five. The check above would overlook a child registered
    // twice, which this count reveals.
    expect(await family()).toHaveLength(5);
    expect(await requests('/updatePatient')).toHaveLength(0); // the customer changed nothing of their own
  });

  test('own changes and a new child are both told of, and only own changes close the tab', async () => {
    await openMedical('thandi');
    await press('SAVE'); // nothing is new
    await addChild('Amahle');
    await write('Contact number', '0831112222');
    await press('SAVE');
    // One message carries both pieces of news, the customer's own first.
    const news = 'Profile updated successfully. Dependent profile created successfully';
    expect(await screen.findByText(news)).toBeOnTheScreen();
    expect(screen.getByRole('tab', { name: 'Personal details' })).toBeSelected();
  });

  test("what is left of a save doesn't reach the record of the next customer", async () => {
    const { control, requests } = await openMedical('thandi');
    await addChild('Amahle');
    await addChild('Bongi');
    // Holds the first registration, so that the save is caught halfway, with the second child
    // still to be sent.
    await control({ answer: { path: '/register/dependant', hold: 'first' } });
    await press('SAVE');
    await waitFor(async () => expect(await requests('/register/dependant')).toHaveLength(1));
    await signIn('ayesha');
    await control({ release: { name: 'first' } });
    const second = async () => expect(await requests('/register/dependant')).toHaveLength(2);
    // Expects the wait to fail: for 1.5 seconds after the release, no second registration may
    // arrive under the new customer.
    await expect(waitFor(second, { timeout: 1500 })).rejects.toThrow();
  });

  test('a child who is given up is not registered with the next save', async () => {
    const { family } = await openMedical('thandi');
    await addChild('Amahle');
    await press('Personal details', 'tab');
    // Leaving the tab asks about unsaved changes, and declining drops the child.
    await press("No, don't save changes");
    await press('Medical details', 'tab');
    await press('Close');
    expect(screen.queryByRole('button', { name: /Amahle/ })).toBeNull();
    await press('SAVE');
    // Only the three who were on file.
    expect(await family()).toHaveLength(3);
  });

  test("a corrected child keeps all that wasn't touched, and a refused correction isn't shown as made", async () => {
    const { family } = await openMedical('thandi');
    // Sipho is the second of the family. This copy from before the correction is what the result
    // is compared with.
    const before = (await family())[1].patientDetails;
    await press(/Sipho/);
    await write('First name', 'Refused');
    await press('Add dependent');
    expect(await screen.findByText('This name is refused')).toBeOnTheScreen();
    // The list keeps the old name while the refused one is still in the form.
    expect(screen.getByRole('button', { name: /Sipho/ })).toBeOnTheScreen();

    await write('First name', 'Sipho John');
    await press('Add dependent');
    expect(await screen.findByRole('button', { name: /Sipho John/ })).toBeOnTheScreen();
    const [lerato, sipho, zola] = await family();
    // All the earlier fields must return unchanged except the first name, which is laid over them.
    expect(sipho.patientDetails).toMatchObject({ ...before, firstName: 'Sipho John' });
    expect([lerato, zola].map(({ patientDetails }) => patientDetails?.firstName)).toEqual(['Lerato', 'Zola']);
  });

  test('a correction that was made though its answer was lost shows once the form is closed', async () => {
    const { control } = await openMedical('thandi');
    await press(/Sipho/);
    // The back end makes the correction, but its answer never arrives, so the page sees a failure.
    await control({ answer: { path: '/updateDependant', cut: 'after' } });
    await write('First name', 'Sizwe');
    await press('Add dependent');
    await screen.findByText(/internet connection|try again/i);
    await press('Close'); // the message
    await press('Close');
    // The new name must appear although no answer confirmed it.
    expect(await screen.findByRole('button', { name: /Sizwe/ })).toBeOnTheScreen();
  });

  test('what is missing from the record holds up no other change, and can be added', async () => {
    // An empty aid and no repeat doctor stand for an incomplete record.
    const { requests } = await openMedical('thandi', { medicalAid: {}, repeatPrescribingDoctor: false });
    expect(await screen.findByRole('button', { name: 'Add medical aid details' })).toBeOnTheScreen();
    await write('Contact number', '0831112222');
    await press('SAVE');
    expect(await screen.findByText('Profile updated successfully')).toBeOnTheScreen();
    const [{ body }] = await requests('/updatePatient');
    // The false for the doctor goes back as it was, rather than being dropped or blocking the
    // save.
    expect(body).toMatchObject({ isRepeatScriptLoadedWithHalwen: true, repeatPrescribingDoctor: false });
  });

  test('a child from a page of its own waits where it is saved, and Back asks about it', async () => {
    localBackEnd();
    await signIn('thandi');
    // Comes in as a route parameter, the way AddDependantPage delivers a child.
    const dependant = { firstName: 'Amahle', lastName: 'Nkosi', dateOfBirth: '2020-02-03' };
    await renderPage('EditProfilePage', EditProfilePage, { dependant });
    await press('Close');
    expect(await screen.findByRole('button', { name: /Amahle/ })).toBeOnTheScreen();
    // The child alone, without any edit on this page, is enough for Back to ask.
    await press('Back');
    expect(await screen.findByText('Save before exit?')).toBeOnTheScreen();
  });

  test('what the pharmacy says of the record waits until its rules are read', async () => {
    await open('maria');
    await press('Medical details', 'tab');
    await screen.findByText('Please note');
    // The name shows that the record has been read. The message missing on the next line is
    // therefore held back by the notice, not merely late.
    await screen.findByDisplayValue('Maria Luisa');
    expect(screen.queryByText('User not registered for my medicine')).toBeNull();
    await press('Close');
    expect(await screen.findByText('User not registered for my medicine')).toBeOnTheScreen();
  });

  test("a record that can't be read is no empty one", async () => {
    // The record fails from the moment the page opens, while the account's own details still
    // arrive.
    const { control } = await open('thandi', { path: '/onlinescripts/patient', cut: 'before', times: 0 });
    await press('Medical details', 'tab');
    await press('Close'); // the rules of the pharmacy
    expect(await screen.findByText('Something went wrong!')).toBeOnTheScreen();
    // Without the record no child may be added, as the page can't tell who is already in the
    // family.
    expect(screen.queryByRole('button', { name: 'Add dependent' })).toBeNull();
    // Lifts the prepared failure, so that the retry gets the real record.
    await control({ reset: true });
    await press('Retry');
    expect(await screen.findByRole('button', { name: /Sipho/ })).toBeOnTheScreen();
  });
});
