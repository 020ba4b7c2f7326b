import { act, screen, userEvent } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { clearCMSCache } from '../../../core/cacheGroups';
import type { CampaignTarget } from '../../../core/dBConstants';
import { navigationRef } from '../../../core/navigationRef';
import { pageConstants } from '../../../core/pageConstants';
import { Utility } from '../../../core/Utility';
import { PerklineLandingPage } from '../home/PerklineLandingPage';

const openHome = () => renderPage('PerklineLandingPage', PerklineLandingPage);
const press = async (role: 'button' | 'checkbox', name: string) =>
  userEvent.press(await screen.findByRole(role, { name }));
const personalise = 'Personalise my Perkline';

test('a member says once what they like; it is kept, and passed on for their deals', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await openHome();
  expect(await screen.findByText('Welcome to your Perkline, Thandi')).toBeOnTheScreen();
  await press('button', personalise);
  await press('button', 'Save Preferences');
  expect(await screen.findByText('Please Select Any Preferences')).toBeOnTheScreen();

  for (const name of ['Perfume', 'Baby', 'Hair', 'Baby']) await press('checkbox', name);
  await press('button', 'Save Preferences');
  expect(await screen.findByText('Great choices!')).toBeOnTheScreen();
  await press('button', 'Done');
  const told = (await backEnd.events('personalisation')).filter(
    ({ name }: { name: string }) => name === 'setUserAttribute',
  );
  expect(told).toMatchObject([{ data: { name: 'appPerklinePref', value: 'Hair,Perfume,' } }]);
  expect(await Utility.getJsonValue('perkline_pref' as CampaignTarget)).toBe('Hair,Perfume,');

  screen.unmount();
  await openHome();
  await expect(screen.findByText(personalise, {}, { timeout: 1500 })).rejects.toThrow();
});

test('what was ticked before a look back is still ticked, also when the greeting’s page has no blocks', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await clearCMSCache();
  const page = { code: 'perkline-onboarding', components: [] };
  await backEnd.control({ answer: { path: '/perkline/onboarding', json: page, times: 0 } });
  await openHome();
  await press('button', personalise);
  await press('checkbox', 'Hair');
  await press('button', 'Back');
  await act(async () => navigationRef.navigate(pageConstants.CashbackWalletPage));
  await act(async () => navigationRef.goBack());
  await press('button', personalise);
  expect(await screen.findByRole('checkbox', { name: 'Hair' })).toBeChecked();
  expect(screen.getByRole('checkbox', { name: 'Baby' })).not.toBeChecked();
});

test('without its content the greeting stays away, and leaves the card alone', async () => {
  const backEnd = localBackEnd();
  await signIn('pieter');
  await clearCMSCache();
  await backEnd.control({ answer: { path: '/perkline/onboarding', cut: 'before' } });
  await openHome();
  await expect(screen.findByText(personalise, {}, { timeout: 1500 })).rejects.toThrow();
  expect(screen.getByText('R0.00')).toBeOnTheScreen();
  expect(await backEnd.requests('/perkline/onboarding')).toHaveLength(1);
});

test('the greeting never covers a card that is shown at a till', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path: '/perkline/onboarding', delay: 1000 } });
  await openHome();
  await press('button', 'Virtual Perkline');
  expect(await screen.findByText('Thandi Nkosi')).toBeOnTheScreen();
  await expect(screen.findByText(personalise, {}, { timeout: 2500 })).rejects.toThrow();
  expect(await backEnd.requests('/current/new')).toHaveLength(1);
});
