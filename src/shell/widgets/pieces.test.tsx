import { ThemeProvider } from '@react-navigation/native';
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { colorThemes } from '../colorThemes';
import { ConfirmCard } from './ConfirmCard';
import { GreyRow } from './GreyRow';
import { HalfSwitch } from './HalfSwitch';
import { readableOn } from './readable';
import { Thumbnails } from './Thumbnails';

const show = (element: ReactElement) =>
  render(element, {
    wrapper: ({ children }) => <ThemeProvider value={colorThemes.lightModeColor}>{children}</ThemeProvider>,
  });

test('a grey row offers to add what is missing, and to edit what is there', async () => {
  const onPress = jest.fn();
  const row = { heading: 'Special instructions', add: 'Add special instructions', onPress };
  show(<GreyRow {...row} lines={['']} />);
  expect(screen.getByRole('button', { name: 'Add special instructions' })).toBeOnTheScreen();
  expect(screen.queryByText('Special instructions')).toBeNull();

  screen.rerender(<GreyRow {...row} lines={['Ring twice']} />);
  await userEvent.press(screen.getByRole('button', { name: 'Ring twice' }));
  expect(screen.queryByText('Add special instructions')).toBeNull();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  [4, null],
  [5, '+ 1'],
  [7, '+ 3'],
])('%i products, four of them drawn: the last box says %s', async (count, others) => {
  show(<Thumbnails most={4} pictures={Array(count).fill('https://shop.example/p.png')} />);
  expect(screen.queryByText(/^\+/)?.props.children.join('') ?? null).toBe(others);
});

function Page({ onSwitch }: { onSwitch: (isRight: boolean) => void }) {
  const [isRight, setIsRight] = useState(false);
  const change = (next: boolean) => {
    onSwitch(next);
    setIsRight(next);
  };
  return <HalfSwitch aria-label="Way" leftText="Delivery" rightText="Pick up" isRight={isRight} onSwitch={change} />;
}

test('a switch of a page reports only a change', async () => {
  const onSwitch = jest.fn();
  show(<Page onSwitch={onSwitch} />);
  for (const name of ['Delivery', 'Pick up', 'Pick up', 'Delivery']) {
    await userEvent.press(screen.getByRole('radio', { name }));
  }
  expect(onSwitch.mock.calls).toEqual([[true], [false]]);
});

test('a confirmation under way can be neither answered again nor closed', () => {
  const onClose = jest.fn();
  const card = { title: 'Remove this meter?', yes: 'Yes', no: 'No', onYes: jest.fn(), onClose };
  show(<ConfirmCard {...card} busy="Removing" />);
  expect(screen.getByRole('progressbar', { name: 'Removing' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /Yes|No/ })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(onClose).not.toHaveBeenCalled();

  screen.rerender(<ConfirmCard {...card} />);
  fireEvent.press(screen.getByRole('button', { name: 'No' }));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test.each([
  ['#005BAA', 'white'],
  ['#6699CC', 'white'],
  ['#DD0000', 'white'],
  ['#00AEEF', 'dark'],
  ['#84BF41', 'dark'],
  ['#F2F6FB', 'dark'],
])('text on %s is %s', (ground, text) => {
  const palette = colorThemes.lightModeColor.colors;
  expect(readableOn(ground, palette)).toBe(text === 'white' ? '#FFFFFF' : palette.PrimaryDarkColor);
});
