import { ThemeProvider } from '@react-navigation/native';
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { focusedFields } from '../../../test/focusedFields';
import { colorThemes } from '../colorThemes';
import { CustomButton } from '../widgets/CustomButton';
import { DropDownPicker } from '../widgets/DropDownPicker';
import { InputFieldLabel } from '../widgets/InputFieldLabel';
import { InputFieldLabelIcon } from '../widgets/InputFieldLabelIcon';
import { Text } from '../widgets/Text';
import { PersonFields } from '../widgets/PersonFields';
import { personRules } from './personRules';
import { useForm } from './useForm';

const submitted = jest.fn();

function PetForm() {
  const form = useForm(
    { name: '', kind: '', chip: '', again: '' },
    {
      name: (name) => name !== '',
      kind: (kind) => kind !== '' || 'Please choose a kind',
      again: (again, { chip }) => again === chip || 'The numbers differ',
    },
  );
  return (
    <>
      <InputFieldLabel {...form.field('name', 'Name')} />
      <DropDownPicker
        title="Kind"
        menuData={['Cat', 'Dog']}
        value={form.values.kind}
        setValue={(kind) => form.change({ kind })}
        {...form.mark('kind', 'Kind')}
      />
      <InputFieldLabelIcon {...form.iconField('chip', 'Chip')} />
      <InputFieldLabel {...form.field('again', 'Chip again')} />
      <CustomButton onPress={() => form.validate() && submitted(form.values)}>Send</CustomButton>
    </>
  );
}

const Theme = ({ children }: { children: ReactNode }) => (
  <ThemeProvider value={colorThemes.lightModeColor}>{children}</ThemeProvider>
);

beforeEach(() => jest.clearAllMocks());

test('each wrong field says why until it is corrected, and the first gets the cursor', async () => {
  render(<PetForm />, { wrapper: Theme });
  fireEvent.changeText(screen.getByLabelText('Chip'), '77');

  await userEvent.press(screen.getByText('Send'));
  expect(focusedFields()).toEqual(['Name']);
  for (const message of ['Please provide a valid Name', 'Please choose a kind', 'The numbers differ'])
    expect(screen.getByText(message)).toBeOnTheScreen();

  fireEvent.changeText(screen.getByLabelText('Name'), 'Rex');
  fireEvent.changeText(screen.getByLabelText('Chip'), ''); // now the other number agrees
  expect(screen.queryByText('Please provide a valid Name')).toBeNull();
  expect(screen.queryByText('The numbers differ')).toBeNull();
  fireEvent.changeText(screen.getByLabelText('Name'), '');
  expect(screen.queryByText('Please provide a valid Name')).toBeNull(); // nobody has asked again

  await userEvent.press(screen.getByText('Send'));
  expect(screen.getByText('Please provide a valid Name')).toBeOnTheScreen();
  expect(submitted).not.toHaveBeenCalled();
});

test('the return key leads on, and a right form goes out with what it holds', async () => {
  render(<PetForm />, { wrapper: Theme });
  const fill = (label: string, text: string) => {
    fireEvent.changeText(screen.getByLabelText(label), text);
    fireEvent(screen.getByLabelText(label), 'submitEditing');
  };

  fill('Name', 'Rex');
  expect(focusedFields()).toEqual(['Kind']);
  fireEvent.press(screen.getByLabelText('Kind'));
  fireEvent.press(screen.getByText('Dog'));
  fill('Chip', '77');
  expect(focusedFields()).toEqual(['Kind', 'Chip again']);
  fill('Chip again', '77');
  await userEvent.press(screen.getByText('Send'));

  expect(submitted).toHaveBeenCalledWith({ name: 'Rex', kind: 'Dog', chip: '77', again: '77' });
});

/** The record of a customer comes while they type. */
function NameForm() {
  const form = useForm({ firstName: 'Siobhan', lastName: '' }, personRules());
  return (
    <>
      <PersonFields form={form} />
      <CustomButton onPress={() => form.fill({ firstName: 'Zoë', lastName: "O'Brien" })}>Read</CustomButton>
      <CustomButton onPress={() => form.reset()}>Undo</CustomButton>
      <CustomButton onPress={() => form.validate() && submitted(form.values)}>Send</CustomButton>
      {form.isChanged && <Text>Unsaved</Text>}
    </>
  );
}

test('what is known fills the fields that nobody has touched, and is right as it is', async () => {
  render(<NameForm />, { wrapper: Theme });
  const press = (text: string) => userEvent.press(screen.getByText(text));
  fireEvent.changeText(screen.getByLabelText('First name'), 'Shiv4');
  await press('Read');
  await press('Send');
  expect(submitted).not.toHaveBeenCalled();
  expect(screen.getByLabelText('First name')).toHaveDisplayValue('Shiv4');
  expect(screen.getByText('Please provide a valid First name')).toBeOnTheScreen();
  expect(screen.queryByText('Please provide a valid Surname')).toBeNull();
  expect(screen.getByText('Unsaved')).toBeOnTheScreen();

  await press('Undo');
  expect(screen.queryByText('Unsaved')).toBeNull();
  await press('Send');
  expect(submitted).toHaveBeenCalledWith({ firstName: 'Zoë', lastName: "O'Brien" });
});
