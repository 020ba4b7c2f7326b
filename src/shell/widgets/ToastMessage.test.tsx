import { ThemeProvider } from '@react-navigation/native';
import { act, render, screen, userEvent, within } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { colorThemes } from '../colorThemes';
import { OverlaySheet } from './OverlaySheet';
import { ToastMessage, type ToastMessageProps } from './ToastMessage';
import { showToast, ToastHost, toastConfig } from './toast';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const user = () => userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const show = (element: ReactElement) =>
  render(element, {
    wrapper: ({ children }) => <ThemeProvider value={colorThemes.lightModeColor}>{children}</ThemeProvider>,
  });

const toast = (props: Partial<ToastMessageProps>) => (
  <ToastMessage visible message="Meter renamed." onDismiss={jest.fn()} {...props} />
);

test.each([
  ['by itself', undefined, 10000],
  ['with a time of 0', 0, 10000],
  ['with a time of its own', 3000, 3000],
])('asks to be hidden once its time is over: %s', (_case, hideTime, expected) => {
  const onDismiss = jest.fn();
  show(toast({ hideTime, onDismiss }));
  pass(expected - 1);
  expect(onDismiss).not.toHaveBeenCalled();
  // The screen draws for other reasons meanwhile; the time goes on.
  screen.rerender(toast({ hideTime, onDismiss }));
  pass(1);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test.each([{ useModalToast: false }, { useModalToast: true }])('its actions report apart: %j', async (form) => {
  const onDismiss = jest.fn();
  const onExtraFunction = jest.fn();
  show(toast({ ...form, actionText: ' ', extraFunction: 'Retry', onDismiss, onExtraFunction }));

  await user().press(screen.getByRole('button', { name: 'Retry' }));
  expect(onExtraFunction).toHaveBeenCalledTimes(1);
  expect(onDismiss).not.toHaveBeenCalled();
  await user().press(screen.getByRole('button', { name: 'Close' }));
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test("a screen's toast shows above its open sheet and stays when that closes, but not when the next one opens", () => {
  const onDismiss = jest.fn();
  const page = (isOpen: boolean, visible: boolean) => (
    <>
      {toast({ visible, onDismiss })}
      <OverlaySheet modalVisible={isOpen} heading="Saved addresses" />
    </>
  );
  show(page(true, false));
  screen.rerender(page(true, true));
  expect(within(screen.getByLabelText('Saved addresses')).getByText('Meter renamed.')).toBeOnTheScreen();
  screen.rerender(page(false, true));
  pass(4000);
  expect(screen.getAllByText('Meter renamed.')).toHaveLength(1);
  expect(onDismiss).not.toHaveBeenCalled();
  screen.rerender(page(true, true));
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('the global toast runs its action and hides; the next one has its whole time', async () => {
  const onPress = jest.fn();
  show(<ToastHost config={toastConfig} />);
  act(() => showToast({ message: 'Saved', actionText: 'Undo', onPress }));
  await user().press(screen.getByRole('button', { name: 'Undo' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Saved')).toBeNull();

  act(() => showToast({ message: 'First' }));
  pass(4000);
  act(() => showToast({ message: 'Second' }));
  pass(4000);
  expect(screen.getByText('Second')).toBeOnTheScreen();
  pass(1000);
  expect(screen.queryByText('Second')).toBeNull();
});
