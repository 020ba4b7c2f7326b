import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { renderPage } from '../../../../test/renderPage';
import { OverTheCounterMedication } from './OverTheCounterMedication';

const seek = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Search a product...'), text);

test('a search that fails says so; "Retry" and the next letter find products', async () => {
  const backEnd = localBackEnd();
  const failing = { answer: { path: '/1/indexes/*/queries', cut: 'before', times: 0 } };
  await backEnd.control(failing);
  await renderPage('OverTheCounterMedication', OverTheCounterMedication);
  expect(await screen.findByText('Something went wrong!')).toBeOnTheScreen();

  await backEnd.control({ reset: true });
  await userEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(await screen.findAllByRole('button', { name: /^Add to order/ })).not.toHaveLength(0);

  await backEnd.control(failing);
  seek('velve');
  expect(await screen.findByText('Something went wrong!')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /^Add to order/ })).toBeNull(); // they would be another word's

  await backEnd.control({ reset: true });
  seek('velvet');
  expect(await screen.findByRole('button', { name: /Velvet Eau de Parfum 50ml/ })).toBeOnTheScreen();
});
