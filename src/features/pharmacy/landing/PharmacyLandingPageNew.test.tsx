import NetInfo from '@react-native-community/netinfo';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { clearLogoutCache, clearPharmacyCache } from '../../../core/cacheGroups';
import { navigationRef } from '../../../core/navigationRef';
import { getScripts } from '../../../core/patientRecords';
import { Utility } from '../../../core/Utility';
import { PharmacyLandingPageNew } from './PharmacyLandingPageNew';

afterEach(() => jest.mocked(NetInfo.fetch).mockResolvedValue({ isConnected: true } as never));

const openTab = () => renderPage('PharmacyLandingPageNew', PharmacyLandingPageNew);
const inviting = 'Your prescriptions will show up here once you have an active order.';
const tryLater = 'Please try again, come back later or call the Call Centre on 0860123456';

test('the family’s medicines show, the customer’s first, and "View all" takes them along', async () => {
  const backEnd = localBackEnd();
  const { scripts } = await backEnd.customer('thandi@example.com');
  const [first, second] = scripts.patient.scriptCurrent[0].scriptLines;
  first.name = 'A name of exactly thirty chars';
  second.name = 'A name of exactly thirty-1 char';
  second.repeatTotal = 0;
  second.repeatNumber = 0;
  await backEnd.control({ customer: { 'thandi@example.com': { scripts } } });
  await signIn('thandi');
  await openTab();

  expect(await screen.findByText('4/6')).toBeOnTheScreen();
  expect(screen.getByText('4 refills left')).toBeOnTheScreen();
  expect(screen.getByText('0/0')).toBeOnTheScreen();
  expect(screen.getAllByRole('heading').map(({ props }) => props.children)).toEqual(
    expect.arrayContaining([
      first.name,
      'A name of exactly thirty-1 ch...',
      'Lungella Inhaler',
      'Brontela Syrup 100ml',
    ]),
  );
  expect(screen.getByText('Sipho Nkosi')).toBeOnTheScreen();

  await userEvent.press(screen.getByRole('link', { name: 'View all, My prescriptions' }));
  expect(openRoute()).toEqual({ name: 'YourScriptsPage', params: { scriptData: scripts, isRepeatScript: true } });
});

test('whoever has signed in from here, and so past the home tab, finds their initials', async () => {
  localBackEnd();
  await signIn('ayesha');
  await openTab();
  expect(await screen.findByText('AP')).toBeOnTheScreen();
});

test('who has no prescription yet is invited to send one, with the profile that was read', async () => {
  localBackEnd();
  await signIn('ayesha');
  await openTab();
  await userEvent.press(await screen.findByRole('button', { name: 'Add a new script' }));
  expect(openRoute()).toMatchObject({
    name: 'OrderNewPrescription',
    params: { patientDetails: { patient: { patientIdentifier: { ostrandId: 'OST-1004' } } } },
  });
});

test.each([
  ['the pharmacy can’t answer now', { code: '14' }, tryLater],
  [
    'another register holds the patient',
    { code: '7', message: 'Please use my medicine' },
    'Please register for pharmacy services.',
  ],
  ['any other refusal', { code: '5', message: 'Closed today' }, 'Closed today'],
  ['a refusal without a word', undefined, tryLater],
])('%s: the tab says so and invites nobody, until it is opened anew', async (_case, result, message) => {
  const backEnd = localBackEnd();
  await signIn('pieter');
  await backEnd.control({ answer: { path: '/patient', json: { result } } });
  const { unmount } = await openTab();
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(screen.queryByText('My prescriptions')).toBeNull();

  await act(async () => navigationRef.navigate('BookingTypePage'));
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(screen.queryByText(message)).toBeNull());
  expect(screen.queryByText(inviting)).toBeNull();

  unmount();
  await openTab();
  expect(await screen.findByText(inviting)).toBeOnTheScreen();
});

test('without the prescriptions the reason for that counts', async () => {
  const backEnd = localBackEnd();
  await signIn('johan');
  jest.mocked(NetInfo.fetch).mockResolvedValue({ isConnected: false } as never);
  await openTab();
  expect(await screen.findByText(/connectivity issue/)).toBeOnTheScreen();
  expect(screen.queryByText('My prescriptions')).toBeNull();
  expect(await backEnd.requests('/onlinescripts/*')).toHaveLength(0);
});

test('medicines that the phone knows stay when the patient’s record can’t be had', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await getScripts();
  await backEnd.control({ answer: { path: '/patient', cut: 'before' } });
  await openTab();
  expect(await screen.findByText(tryLater)).toBeOnTheScreen();
  expect(screen.getByText('4/6')).toBeOnTheScreen();
});

test('a tab that could not be had can be read again, prescriptions and all', async () => {
  const backEnd = localBackEnd();
  await Utility.clearSingleValue('PharmacyLandingUrl');
  await signIn('ayesha');
  await backEnd.control({ answer: { path: '*', cut: 'before', times: 0 } });
  await openTab();
  expect(await screen.findByText('Something went wrong!')).toBeOnTheScreen();
  expect(screen.queryByText(inviting)).toBeNull();
  expect(screen.queryByText(tryLater)).toBeNull(); // it would cover what the page says
  await backEnd.control({ reset: true });
  await userEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(await screen.findByRole('link', { name: 'Virtual doctor' })).toBeOnTheScreen();
  expect(await screen.findByText(inviting)).toBeOnTheScreen();
});

test('a guest is shown no prescriptions, and no failure', async () => {
  const backEnd = localBackEnd();
  await clearPharmacyCache();
  await Utility.setValue('IsLoggedIn', false);
  await openTab();
  await waitFor(() => expect(screen.queryByText('My prescriptions')).toBeNull());
  expect(screen.queryByRole('alert')).toBeNull();
  expect(await backEnd.requests('/onlinescripts/*')).toHaveLength(0);
});

test('answers that come after their customer has left show nothing to the next one', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path: '/onlinescripts/*', hold: 'late', times: 2 } });
  const { unmount } = await openTab();
  await waitFor(async () => expect(await backEnd.requests('/patient')).toHaveLength(1));
  unmount();
  await clearLogoutCache();
  await signIn('pieter');
  await openTab();
  await backEnd.control({ release: { name: 'late' } });
  expect(await screen.findByText(inviting)).toBeOnTheScreen();
  expect(screen.queryByText('Thandi Nkosi')).toBeNull();
  expect(await Utility.getSecureValue('GetScriptsUrl')).toBeNull();
});

const origin = 'http://127.0.0.1:8080';

test.each([
  ['I need medication', 'MedicationTypePage', undefined],
  ['Make a booking', 'BookingTypePage', undefined],
  ['I need help', 'WhatDoYouNeedHelpPage', undefined],
  [
    'Refill a script',
    'YourScriptsPage',
    { scriptData: expect.objectContaining({ dependants: [] }), isRepeatScript: true },
  ],
  ['Submit a new script', 'MedicationTypePage', undefined],
  ['Track my order', 'MyOrderPage', undefined],
  ['Shop pharmacy', 'CategoryLandingPage', { code: expect.stringContaining('OH20223') }],
  ['Book a clinic visit', 'WebviewPage', { url: `${origin}/pages/booking` }],
  ['Vaccinations', 'WebviewPage', { url: `${origin}/pages/booking` }],
  ['Find a store', 'StoreLocatorPage', undefined],
  ['Help & advice', 'WebviewPage', { url: `${origin}/help?utm_medium=app&utm_source=app` }],
  ['Health & pharmacy', 'CategoryListingPage', expect.objectContaining({ title: 'Pharmacy' })],
  ['Virtual doctor', 'WebviewPage', { url: `${origin}/virtual-doctor` }],
  ['Clinic', 'WebviewPage', { url: `${origin}/pages/booking` }],
])('"%s" opens %s', async (tile, name, params) => {
  localBackEnd();
  await signIn('ayesha');
  await openTab();
  await screen.findByText('My prescriptions');
  await userEvent.press(await screen.findByRole('link', { name: tile }));
  expect(openRoute()).toEqual({ name, params });
});

test('a hidden tile is left out, and a link to a brand’s department opens that', async () => {
  const backEnd = localBackEnd();
  const tiles = [
    { code: 'sc3', title: 'Hidden', visible: false },
    { code: 'sc4', title: 'Brands', visible: true, linkUrl: '/all-brands?cat=OH10005' },
  ];
  const components = [{ code: 'pharmacylandp1-tools&services', visible: true, subComponents: tiles }];
  await backEnd.control({ answer: { path: '/pharmacy/landingphase1', json: { components } } });
  await Utility.clearSingleValue('PharmacyLandingUrl');
  await signIn('ayesha');
  await openTab();
  await userEvent.press(await screen.findByRole('link', { name: 'Brands' }));
  expect(openRoute()).toEqual({ name: 'CategoryLandingPage', params: { code: 'OH10005' } });
  expect(screen.queryByLabelText('Hidden')).toBeNull();
});
