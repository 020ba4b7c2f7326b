import { act, screen } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { chooseRecipient } from './chooseRecipient';

test('what the pharmacy doesn’t know of a patient is left to be typed', async () => {
  localBackEnd();
  await signIn('thandi');
  await renderPage('BookingTypePage', () => null);
  const patientDetails = { firstName: 'Thandi', lastName: null, contactNumber: null } as object;
  await act(async () => void chooseRecipient({ patient: { patientDetails } }, {}));
  expect(await screen.findByDisplayValue('Thandi')).toBeOnTheScreen();
  expect(screen.queryByDisplayValue(/null/)).toBeNull();
});
