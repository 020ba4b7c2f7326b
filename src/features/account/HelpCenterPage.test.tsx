/*
 * Presses the row that calls a store and checks which number is dialled. Links and position are
 * mocked, so the number is read from the `tel:` address given to `openLink`, and the phone appears
 * to stand at a fixed place with its location allowed.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { appConstants } from '../../core/appConstants';
import { openLink } from '../../platform/links';
import * as position from '../../platform/position';
import { HelpCenterPage } from './HelpCenterPage';

jest.mock('../../platform/links', () => ({ openLink: jest.fn(async () => {}) }));
jest.mock('../../platform/position', () => ({
  isPositionAllowed: jest.fn(async () => true),
  findPosition: async () => ({ latitude: -33.9806, longitude: 18.4655 }),
  offerExactPositions: async () => {},
}));

/**
 * The constant is written with spaces, which the dialled address must not have.
 */
const callCentre = appConstants.CallCenterContact.replace(/\s/g, '');
const press = () => userEvent.press(screen.getByRole('link', { name: 'Contact your nearest store' }));

// Without an answer of its own, the first row gets the stores of the local back end; the others
// take away the stores, the number or the connection.
test.each([
  ['the nearest store', undefined, '0215550101'],
  ['the call centre when no store is near', { json: { stores: [] } }, callCentre],
  ['the call centre when the store has no number', { json: { stores: [{ phoneNumberLists: [null] }] } }, callCentre],
  ['the call centre without a connection', { cut: 'before' }, callCentre],
])('dials %s', async (_case, answer, number) => {
  const backEnd = localBackEnd();
  await signIn('thandi');
  if (answer) await backEnd.control({ answer: { path: '/stores', ...answer } });
  await renderPage('HelpCenterPage', HelpCenterPage);
  await press();
  await waitFor(() => expect(openLink).toHaveBeenLastCalledWith(`tel:${number}`));
});

test('whoever has not allowed their location is asked first', async () => {
  // Holds for one question; after it the mock allows the location again.
  jest.mocked(position.isPositionAllowed).mockResolvedValueOnce(false);
  const backEnd = localBackEnd();
  await renderPage('HelpCenterPage', HelpCenterPage);
  await press();
  expect(await screen.findByText('Enable Location')).toBeOnTheScreen();
  expect(await backEnd.requests('/stores')).toEqual([]);
});
