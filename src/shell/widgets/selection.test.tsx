import { ThemeProvider } from '@react-navigation/native';
import { render, screen, userEvent } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { colorThemes } from '../colorThemes';
import { AccountSwitch } from './AccountSwitch';
import { CheckBox } from './CheckBox';
import { DropDownPicker } from './DropDownPicker';
import { InputFieldLabel } from './InputFieldLabel';
import { InputFieldLabelIcon } from './InputFieldLabelIcon';
import { Switch } from './Switch';

const show = (element: ReactElement) =>
  render(element, {
    wrapper: ({ children }) => <ThemeProvider value={colorThemes.lightModeColor}>{children}</ThemeProvider>,
  });

test.each([
  ['checkbox', (on: boolean, fixed: boolean) => <CheckBox aria-label="Deals" checked={on} disabled={fixed} />],
  ['switch', (on: boolean, fixed: boolean) => <Switch aria-label="Deals" check={on} isDisabled={fixed} />],
] as const)('a %s shows a tap at once and follows its parent whenever that changes', async (role, control) => {
  show(control(true, false));
  const shown = () => screen.getByRole(role, { name: 'Deals' });

  await userEvent.press(shown());
  expect(shown()).not.toBeChecked();
  screen.rerender(control(true, false));
  expect(shown()).not.toBeChecked();
  screen.rerender(control(false, false));
  screen.rerender(control(true, true));
  await userEvent.press(shown());
  expect(shown()).toBeChecked();
});

function Changeable({ onReport }: { onReport: (label: string) => void }) {
  const [right, setRight] = useState(true);
  const report = (label: string) => {
    onReport(label);
    setRight(!right);
  };
  return <AccountSwitch leftText="Yes" rightText="No" switchManually={right} emitActiveSwitch={report} />;
}

test('the parent may send a two-sided switch back while it reports a tap', async () => {
  const reported: string[] = [];
  show(<Changeable onReport={(label) => reported.push(label)} />);

  await userEvent.press(screen.getByRole('radio', { name: 'No' }));

  expect(reported).toEqual(['No']);
  expect(screen.getByRole('radio', { name: 'Yes' })).toBeChecked();
});

test('a drop-down shows the choice at once and reports it, the present one too', async () => {
  const setValue = jest.fn();
  show(<DropDownPicker title="Title" value="Mrs" menuData={['Mr', 'Mrs']} setValue={setValue} />);

  await userEvent.press(screen.getByRole('button', { name: 'Title' }));
  await userEvent.press(screen.getByRole('option', { name: 'Mrs' }));
  await userEvent.press(screen.getByRole('button', { name: 'Title' }));
  await userEvent.press(screen.getByRole('option', { name: 'Mr' }));

  expect(setValue.mock.calls).toEqual([['Mrs'], ['Mr']]);
  expect(screen.getByRole('button')).toHaveAccessibilityValue({ text: 'Mr' });
  expect(screen.queryByRole('option')).not.toBeOnTheScreen();
});

test('a province list tells the screen when it opens and when it closes without a choice', async () => {
  const calls: string[] = [];
  show(
    <DropDownPicker
      title="Province"
      type="province"
      value="Limpopo"
      menuData={['Gauteng', 'Limpopo']}
      onPress={() => calls.push('opened')}
      setValue={(value) => calls.push(value)}
    />,
  );

  await userEvent.press(screen.getByRole('button'));
  await userEvent.press(screen.getByRole('button'));

  expect(calls).toEqual(['opened', 'Limpopo']);
});

test('a field with an icon shows only what its screen hands back', async () => {
  const emitText = jest.fn();
  show(<InputFieldLabelIcon label="Password" defaultValue="a" emitText={emitText} />);

  await userEvent.type(screen.getByLabelText('Password'), 'b');

  expect(emitText).toHaveBeenCalledWith('ab');
  expect(screen.getByLabelText('Password')).toHaveDisplayValue('a');
});

test('a date field is a button that opens its picker', async () => {
  const openPicker = jest.fn();
  show(<InputFieldLabel label="Date of Birth" editable={false} onPressIn={openPicker} />);

  await userEvent.press(screen.getByRole('button', { name: 'Date of Birth' }));

  expect(openPicker).toHaveBeenCalledTimes(1);
});
