import { ThemeProvider } from '@react-navigation/native';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { localBackEnd } from '../../../test/backEnd';
import { colorThemes } from '../colorThemes';
import { ScannerModal } from './ScannerModal';

const mockCamera = ({ onCodeRead }: { onCodeRead: (code: string) => void }) => (
  <Pressable role="button" aria-label="Hold a card there" onPress={() => onCodeRead('6001234567899')} />
);
jest.mock('../../platform/barcodeCamera', () => ({ BarcodeCamera: mockCamera }));

test('hands on every read, also when the screen fails on one, and stays open until the screen closes it', async () => {
  const backEnd = localBackEnd();
  const closeDisplay = jest.fn();
  const setbarcodeInput = jest.fn().mockImplementationOnce(() => {
    throw new Error('no field');
  });
  const scanner = (canShow: boolean) => (
    <ThemeProvider value={colorThemes.lightModeColor}>
      <ScannerModal
        canShow={canShow}
        title="Scan Perkline"
        closeDisplay={closeDisplay}
        setbarcodeInput={setbarcodeInput}
      />
    </ThemeProvider>
  );
  render(scanner(true));

  const card = await screen.findByRole('button', { name: 'Hold a card there' });
  await userEvent.press(card);
  await userEvent.press(card);
  expect(setbarcodeInput.mock.calls).toEqual([['6001234567899'], ['6001234567899']]);
  await waitFor(async () => expect(await backEnd.events('crash')).toHaveLength(1));

  await userEvent.press(screen.getByRole('switch', { name: 'Torch' }));
  await userEvent.press(screen.getByRole('button', { name: 'Enter Manually' }));
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(closeDisplay).toHaveBeenCalledTimes(2);

  screen.rerender(scanner(false));
  expect(screen.queryByText('Scan Perkline')).toBeNull();
  screen.rerender(scanner(true));
  expect(await screen.findByRole('switch', { name: 'Torch' })).not.toBeChecked();
});
