import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { getPharmacyProfile } from '../../../core/patientRecords';
import { Utility } from '../../../core/Utility';
import { chat } from '../../../platform/chat';
import { WhatDoYouNeedHelpPage } from './WhatDoYouNeedHelpPage';

const openHelp = () => renderPage('WhatDoYouNeedHelpPage', WhatDoYouNeedHelpPage);
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

async function openChat() {
  const view = await openHelp();
  await press('Pharmacy Chat');
  return view;
}

async function ask(question: string) {
  await userEvent.type(await screen.findByLabelText('Your message'), question);
  await press('Send message');
}

const calls = async (backEnd: ReturnType<typeof localBackEnd>) =>
  (await backEnd.events('chat')).map(({ name, data }: { name: string; data: object }) => [name, data]);

test('a pharmacist learns who asks, and a message whose answer was lost is said once', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await getPharmacyProfile();
  await openChat();
  await screen.findByText(/Ask our pharmacists/);
  expect(await calls(backEnd)).toEqual([
    ['resetUser', {}],
    [
      'setUser',
      {
        firstName: 'Thandi',
        lastName: 'Nkosi',
        email: 'thandi@example.com',
        phoneCountryCode: '+27',
        phone: '0821234567',
      },
    ],
    ['identifyUser', { externalId: 'thandi@example.com' }],
    [
      'setUserProperties',
      expect.objectContaining({ OstrandId: 'OST-1001', SAID: '8503120123083', Perkline: '0211111111111' }),
    ],
    ['showConversations', { tags: ['pharmacy_chat'], filteredViewTitle: 'Pharmacy' }],
  ]);

  await backEnd.control({ answer: { path: '/outside/chat/*', method: 'POST', cut: 'after' } });
  await ask('May Sipho take both?');
  expect(await screen.findByText(/connectivity issue/)).toBeOnTheScreen();
  await press('Send message');
  expect(await screen.findByText(/this is Lindiwe/)).toBeOnTheScreen();
  expect(screen.getAllByText('May Sipho take both?')).toHaveLength(1);
  expect(screen.getByLabelText('Your message')).toHaveDisplayValue('');
  expect(screen.queryByText(/connectivity issue/)).toBeNull();
});

test('the next customer of the phone finds no conversation, not even after a sign-out that failed to forget it', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  const { unmount } = await openChat();
  await ask('About Sipho');
  await screen.findByText(/this is Lindiwe/);
  unmount();

  await signIn('pieter');
  await openChat();
  expect(await screen.findByText(/Ask our pharmacists/)).toBeOnTheScreen();
  expect(screen.queryByText('About Sipho')).toBeNull();
  expect((await calls(backEnd)).slice(-5)).toMatchObject([
    ['resetUser', {}],
    ['setUser', { firstName: 'Pieter' }],
    ['identifyUser', { externalId: 'pieter@example.com' }],
    ['setUserProperties', { OstrandId: '' }],
    ['showConversations', {}],
  ]);
});

test('nobody is introduced under a name that the phone may hold of somebody else', async () => {
  const backEnd = localBackEnd();
  await signIn('maria');
  await backEnd.control({ answer: { path: '/current/new', cut: 'before', times: 0 } });
  await openChat();
  expect(await screen.findByText(/Please try again/)).toBeOnTheScreen();
  expect(await calls(backEnd)).toEqual([]);
});

test('a guest chats without a name', async () => {
  const backEnd = localBackEnd();
  await chat.resetUser();
  await Utility.setValue('IsLoggedIn', false);
  await Utility.setSecureValue('UserEmail', 'thandi@example.com');
  await openChat();
  await screen.findByText(/Ask our pharmacists/);
  const empty = { OstrandId: '', DateOfBirth: '', SAID: '', Gender: '', Perkline: '' };
  expect((await calls(backEnd)).slice(1)).toEqual([
    ['setUser', { phoneCountryCode: '+27' }],
    ['setUserProperties', empty],
    ['showConversations', expect.anything()],
  ]);
  expect(await backEnd.requests('/scripts')).toHaveLength(0);
});

const origin = 'http://127.0.0.1:8080';

test.each([
  ['Find a pharmacy', 'StoreLocatorPage', undefined],
  ['Clinic', 'WebviewPage', { url: `${origin}/pages/booking` }],
  ['Repeat prescription services', 'WebviewPage', { url: `${origin}/pages/reminders` }],
  ['Help and support', 'WebviewPage', { url: `${origin}/pages/solutions` }],
  ['Contact us', 'WebviewPage', { url: `${origin}/pages/help` }],
])('"%s" opens %s', async (tile, name, params) => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await openHelp();
  await waitFor(async () => expect(await backEnd.requests('/scripts')).toHaveLength(1));
  await press(tile);
  expect(openRoute()).toEqual({ name, params });
});
