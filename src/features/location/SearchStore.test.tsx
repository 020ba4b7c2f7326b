import { act, fireEvent, screen } from '@testing-library/react-native';
import { backEndAnswers } from '../../../test/backEnd';
import { renderPage } from '../../../test/renderPage';
import { AddressForm } from './AddressForm';
import { SearchStore } from './SearchStore';
import { useAddressForm } from './useAddressForm';

const places = 'GET /maps/api/place/autocomplete/json';
const details = 'GET /maps/api/place/details/json';
const suggesting = (...descriptions: string[]) => ({
  predictions: descriptions.map((description) => ({ description, place_id: description })),
});

test('only what was typed last brings suggestions, and none comes after a choice', async () => {
  const answers: ((answer: object) => void)[] = [];
  backEndAnswers({ [places]: () => new Promise((resolve) => answers.push(resolve)) });
  const handleSelect = jest.fn();
  await renderPage('MyListPage', () => <SearchStore handleSelect={handleSelect} />);
  const type = async (text: string) => {
    await act(async () => fireEvent.changeText(screen.getByLabelText('Search by address or store'), text));
  };
  const answer = (index: number, place: string) => act(async () => answers[index](suggesting(place)));

  await type('Kloof');
  await type('Long');
  await answer(1, 'Long Street');
  await answer(0, 'Kloof Street');
  expect(screen.queryByLabelText('Kloof Street')).toBeNull();

  await type('Long S');
  fireEvent.press(screen.getByLabelText('Long Street'));
  await answer(2, 'Long Street');
  expect(handleSelect.mock.calls).toEqual([['Long Street']]);
  expect(screen.queryByLabelText('Long Street')).toBeNull();
  expect(screen.getByLabelText('Search by address or store')).toHaveDisplayValue('Long Street');
});

function Form() {
  const form = useAddressForm({ line2: 'Flat 3' });
  return <AddressForm form={form} onPlace={form.fill} />;
}

test('a suggested street fills the form; one that cannot be looked up leaves it alone', async () => {
  const parts = [
    { long_name: '5', types: ['street_number'] },
    { long_name: 'Long Street', types: ['route'] },
    { long_name: '8001', types: ['postal_code'] },
  ];
  const found = [{ status: 'NOT_FOUND' }, { result: { address_components: parts } }];
  backEndAnswers({ [places]: suggesting('5 Long Street, Cape Town'), [details]: () => found.shift() });
  await renderPage('MyListPage', Form);
  const choose = async () => {
    await act(async () => fireEvent.changeText(screen.getByLabelText('Street address'), '5 Long'));
    await act(async () => fireEvent.press(await screen.findByText('5 Long Street')));
  };
  const shown = () =>
    ['Street address', 'Building (optional)', 'Postal code'].map((label) => screen.getByLabelText(label).props.value);

  await choose();
  expect(shown()).toEqual(['5 Long', 'Flat 3', '']);
  await choose();
  expect(shown()).toEqual(['5 Long Street', '', '8001']);
});
