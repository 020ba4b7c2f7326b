import { ThemeProvider } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { colorThemes } from '../../../shell/colorThemes';
import { widthPx } from '../../../shell/sizing';
import { PinField } from './PinField';

const changes: string[] = [];

function Form() {
  const [pin, setPin] = useState('');
  const take = (text: string) => {
    changes.push(text);
    setPin(text);
  };
  return <PinField label="Enter your OTP" value={pin} onChange={take} />;
}

const change = (text: string) => fireEvent.changeText(screen.getByLabelText('Enter your OTP'), text);

beforeEach(() => {
  changes.length = 0;
  render(
    <ThemeProvider value={colorThemes.lightModeColor}>
      <Form />
    </ThemeProvider>,
  );
});

test.each([
  ['typed', ['1', '12', '123'], ['1', '12', '123']],
  ['filled in by the phone, which tells twice', ['123456', '123456'], ['123456']],
  ['pasted with the text around it', ['Your PIN: 123 456.'], ['123456']],
  ['pasted behind digits already typed', ['98', '98123456'], ['98', '123456']],
  ['taken back', ['12', '1', ''], ['12', '1', '']],
  ['a seventh digit', ['123456', '1234567'], ['123456']],
  ['letters', ['12', '12x'], ['12']],
])('%s', (_case, texts, expected) => {
  for (const text of texts) change(text);
  expect(changes).toEqual(expected);
});

test('a tap on a cell takes the typing back to it', () => {
  change('12345');
  fireEvent(screen.getByLabelText('Enter your OTP'), 'pressIn', { nativeEvent: { locationX: widthPx(140) } });
  expect(changes.at(-1)).toBe('12');
});
