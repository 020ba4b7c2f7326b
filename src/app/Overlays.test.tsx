import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { backEndAnswers } from '../../test/backEnd';
import { openRoute, renderPage } from '../../test/renderPage';
import { dBConstants } from '../core/dBConstants';
import { setDefaultsConfig, setRemoteSettings } from '../core/remoteConfig';
import { Utility } from '../core/Utility';
import { getVersion } from '../platform/device';
import { onShake } from '../platform/shake';
import { keepHouse } from './housekeeping';
import { Overlays } from './Overlays';
import { setOverlays } from './overlayState';

jest.mock('../platform/shake', () => ({ onShake: jest.fn(() => () => {}) }));

const update = { name: /^A fresh Halwen is ready/ };
const maintenance = { name: /^We’ll be right back/ };
const cardStrip = { name: /^Show my Perkline/ };
const customerUrl = 'GET /rest/v2/halwen/halwenapp/users/current/new';

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 100)));

/** Opens a page with a header while the service gives these values. `LISTED` stands for a list with our version. */
async function openPage(config: Record<string, string>, answers: Record<string, unknown> = {}) {
  const installed = await getVersion();
  if (config.versionNumber) config.versionNumber = config.versionNumber.replace('LISTED', `0.0.9, ${installed}`);
  const sent = backEndAnswers({ 'GET /outside/config': config, ...answers });
  await setDefaultsConfig();
  await setRemoteSettings();
  await renderPage('MyFavoritesPage', () => (
    <>
      <Overlays />
    </>
  ));
  await act(async () => keepHouse());
  await settle();
  return sent;
}

beforeEach(async () => {
  setOverlays({ forceUpdate: false, softUpdate: false, maintenance: false, card: null });
  await Utility.clearMultipleValues([dBConstants.ShowSoftUpdate, dBConstants.IsLoggedIn, dBConstants.IsQuickAccess]);
});

test.each([
  ['forced update of a listed version', { forceUpdate: 'true', versionNumber: 'LISTED' }, update],
  ['forced update of every version', { forceUpdate: 'true' }, update],
  ['forced update of another version', { forceUpdate: 'true', versionNumber: '0.0.9' }, null],
  ['maintenance, whatever the version', { maintenance: 'true', versionNumber: '0.0.9' }, maintenance],
  ['nothing ordered', {}, null],
])('%s', async (_case, config, sheet) => {
  await openPage(config);
  if (sheet) expect(screen.getByRole('button', sheet)).toBeOnTheScreen();
  else expect(screen.queryByRole('button', cardStrip)).toBeNull();
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});

test('a soft update that was put off stays away for its hours', async () => {
  await openPage({ softUpdate: 'true', softUpdateTime: '2' });
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  await settle();
  expect(screen.queryByRole('button', update)).toBeNull();

  screen.unmount();
  await openPage({ softUpdate: 'true' });
  expect(screen.queryByRole('button', update)).toBeNull();

  const inThreeHours = Date.now() + 3 * 60 * 60 * 1000;
  jest.spyOn(Date, 'now').mockReturnValue(inThreeHours);
  screen.unmount();
  await openPage({ softUpdate: 'true' });
  expect(screen.getByRole('button', update)).toBeOnTheScreen();
  jest.restoreAllMocks();
});

test('the card can be shown from a forced update, which then comes back', async () => {
  await openPage({ forceUpdate: 'true' });
  await userEvent.press(screen.getByRole('button', cardStrip));
  await userEvent.press(await screen.findByRole('button', { name: 'Close' }));
  expect(await screen.findByRole('button', update)).toBeOnTheScreen();
});

test('a forced logout ends the sign-in; a guest stays', async () => {
  await openPage({ forceLogout: 'true' });
  expect(openRoute()?.name).toBe('MyFavoritesPage');

  screen.unmount();
  await Utility.setValue(dBConstants.IsLoggedIn, true);
  await openPage({ forceLogout: 'true' });
  await waitFor(() => expect(openRoute()).toMatchObject({ name: 'LoginPage', params: { frompage: 'profilepage' } }));
});

test('cleared account data is loaded again at once', async () => {
  await Utility.setValue(dBConstants.IsLoggedIn, true);
  await Utility.setSecureValue(dBConstants.CurrentData, 'old@example.com');
  await Utility.setSecureValue(dBConstants.UserEmail, 'old@example.com');
  await openPage(
    { clearAccount: 'true' },
    { [customerUrl]: { result: { code: '0' }, emailAddress: 'new@example.com' } },
  );
  expect(await Utility.getSecureValue(dBConstants.UserEmail)).toBe('new@example.com');
});

describe('a shake', () => {
  beforeEach(() => jest.mocked(onShake).mockClear());

  const shake = async () => {
    const report = jest.mocked(onShake).mock.lastCall?.[0];
    await act(async () => {
      report?.();
      report?.();
    });
    await settle();
  };

  test.each([
    ['switched on', true, false, true],
    ['never switched on', null, false, false],
    ['before any profile was loaded', true, null, false],
  ])('%s', async (_case, isShake, perklineOpen, opens) => {
    await Utility.setValue(dBConstants.IsShake, isShake);
    await Utility.setValue(dBConstants.PerklineOpen, perklineOpen);
    await openPage({});
    await shake();
    expect(!!screen.queryByText('Your Perkline')).toBe(opens);
  });

  test('shows the card of the member who is signed in now', async () => {
    const member = async (name: string, barcode: string) => {
      await Utility.setSecureValue(dBConstants.FirstName, name);
      await Utility.setValue(dBConstants.PerklineImage, barcode);
    };
    await Utility.setValue(dBConstants.IsQuickAccess, true);
    await Utility.setValue(dBConstants.IsShake, true);
    await Utility.setValue(dBConstants.PerklineOpen, false);
    await member('Thandi', 'AAAA');
    await openPage({});
    await shake();
    expect(screen.getByText(/^Thandi/)).toBeOnTheScreen();
    await userEvent.press(screen.getByRole('button', { name: 'Close' }));

    await member('Pieter', '');
    await shake();
    expect(screen.getByText(/^Pieter/)).toBeOnTheScreen();
    expect(screen.queryByLabelText('Barcode of your Perkline')).toBeNull();
  });
});
