import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { clearCMSCache } from '../../../core/cacheGroups';
import { navigationRef } from '../../../core/navigationRef';
import { Utility } from '../../../core/Utility';
import { delay } from '../../../platform/delay';
import { forgetDeals } from '../promotions';
import { PerklineLandingPage } from './PerklineLandingPage';

const openHome = () => renderPage('PerklineLandingPage', PerklineLandingPage);
const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole('link', { name }));

test('the card’s worth at a glance, and the ways on', async () => {
  localBackEnd();
  await signIn('thandi');
  await openHome();
  for (const text of ['R112.50', '123', 'R12.30 cashback in 8 days', '8', 'Halwen Online-CAPE ...', '- R50', '+ 24']) {
    expect(await screen.findByText(text)).toBeOnTheScreen();
  }
  expect(await screen.findByRole('link', { name: 'Baby Club, Active' })).toBeOnTheScreen();
  expect(await screen.findByRole('link', { name: 'Umoya Gym' })).toBeOnTheScreen();
  await press(/3 Perkline Deals waiting/);
  expect(openRoute()).toMatchObject({ name: 'DealsLockedPage', params: { promoData: { dealsLocked: true } } });
});

test('nothing stands below a section that is still on its way: it would be pushed off under the finger', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await backEnd.control({ answer: { path: '/fetchAppPromotions', hold: 'late' } });
  await openHome();
  expect(await screen.findByText('Recent transactions')).toBeOnTheScreen();
  await act(() => delay(200));
  expect(screen.queryByText('Partners')).toBeNull();
  await backEnd.control({ release: { name: 'late' } });
  expect(await screen.findByRole('link', { name: 'Umoya Gym' })).toBeOnTheScreen();
  expect(screen.getByText('You have 3 Perkline Deals waiting.')).toBeOnTheScreen();
});

test('deals that were there at the last visit outlive a failure, and their heading leads to them, too', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await openHome();
  await userEvent.press(await screen.findByRole('heading', { name: 'Perkline Deals for you' }));
  expect(openRoute()?.name).toBe('DealsLockedPage');

  await forgetDeals();
  await backEnd.control({ answer: { path: '/fetchAppPromotions', cut: 'before' } });
  await act(async () => navigationRef.goBack());
  await waitFor(async () => expect(await backEnd.requests('/fetchAppPromotions')).toHaveLength(2));
  await act(() => delay(200));
  expect(screen.getByText('You have 3 Perkline Deals waiting.')).toBeOnTheScreen();
});

test('a new member reads an invitation', async () => {
  localBackEnd();
  await signIn('pieter');
  await openHome();
  expect(await screen.findByText('R0.00')).toBeOnTheScreen();
  expect(screen.getByText('Spend R250 to qualify for cashback')).toBeOnTheScreen();
  expect(screen.getByText('0 points to qualify')).toBeOnTheScreen();
  expect(screen.queryByText(/Please try again/)).toBeNull();
  expect(await screen.findByRole('link', { name: 'Seniors Club, View' })).toBeOnTheScreen();
  await press(/2 Perkline Deals waiting/);
  expect(openRoute()?.name).toBe('PerklineDealsPage');
});

test('what could not be had says so in its place, and comes when it is asked for again', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await clearCMSCache();
  const answers = ['/users/current/new', '/perkline/clubs'].map((path) => ({ path, cut: 'before', times: 0 }));
  await backEnd.control({ answer: answers });
  await openHome();
  expect(await screen.findByRole('link', { name: 'Umoya Gym' })).toBeOnTheScreen();
  const retry = await screen.findByRole('button', { name: 'Retry, Perkline points' });
  expect(screen.queryByText('R0.00')).toBeNull();
  expect(await screen.findByRole('button', { name: 'Retry, My Halwen clubs' })).toBeOnTheScreen();
  await backEnd.control({ reset: true });
  await userEvent.press(retry);
  expect(await screen.findByText('R112.50')).toBeOnTheScreen();
  expect(await screen.findByText('You have 3 Perkline Deals waiting.')).toBeOnTheScreen();
  expect(await screen.findByRole('link', { name: 'Baby Club, Active' })).toBeOnTheScreen();
});

test('a customer without a statement can try again, and has no deals', async () => {
  const backEnd = localBackEnd();
  await signIn('maria');
  await openHome();
  expect(await screen.findByText('R0.00')).toBeOnTheScreen();
  expect(screen.getByText(/Please try again/)).toBeOnTheScreen();
  expect(await screen.findByRole('link', { name: 'Baby Club, Join' })).toBeOnTheScreen();
  expect(await backEnd.requests('/fetchAppPromotions')).toHaveLength(0);
});

test('a visitor sees nothing of the member before', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await openHome();
  await screen.findByText('R112.50');
  screen.unmount();
  await Utility.setValue('IsLoggedIn', false);
  await openHome();
  expect(await screen.findByRole('link', { name: 'Sign in' })).toBeOnTheScreen();
  expect(screen.getByText('R0.00')).toBeOnTheScreen();
  expect(await screen.findByRole('link', { name: 'Umoya Gym' })).toBeOnTheScreen();
  expect(screen.queryByText(/Deals waiting/)).toBeNull();
  expect(await backEnd.requests('/fetchAppPromotions')).toHaveLength(1);

  await Utility.setValue('IsQuickAccess', false);
  await userEvent.press(screen.getByRole('button', { name: 'Virtual Perkline' }));
  expect(await screen.findByText('Sign in to go on')).toBeOnTheScreen();
  expect(screen.queryByText('Your Perkline')).toBeNull();
});
