import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { openRoute, renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { clearLogoutCache } from '../../core/cacheGroups';
import { MyListPage } from './MyListPage';

const lists = [
  { id: 'F', name: 'Favourites', type: 'WISH', products: ['100001', '100003'] },
  { id: 'G', name: 'Gifts', type: 'own', products: [] },
  { id: 'R', name: 'For you', type: 'Recommend', products: ['100002'] },
];

async function open(answer?: object) {
  const { control, customer } = localBackEnd();
  await clearLogoutCache();
  await signIn('pieter');
  await control({ customer: { 'pieter@example.com': { lists } }, ...(answer && { answer }) });
  await renderPage('MyListPage', MyListPage);
  return async () => (await customer('pieter@example.com')).lists.map(({ name }: { name: string }) => name);
}

const press = async (name: string) => userEvent.press(await screen.findByRole('button', { name }));
async function give(name: string, button: string) {
  fireEvent.changeText(await screen.findByLabelText('List name'), name);
  await press(button);
}
const create = async () => {
  await press('Create a new list');
  await give('Braai', 'Create list');
};
const rename = async () => {
  await press('Edit list name, Gifts');
  expect(await screen.findByDisplayValue('Gifts')).toBeOnTheScreen();
  await give('Presents', 'Save');
};
const remove = async () => {
  await press('Delete List, Gifts');
  await press('Delete List');
};
const refused = { path: '/list/*', json: { code: '99' } };
const onlyChanges = (method: string) => ({ ...refused, method });

test.each([
  ['created', create, undefined, 'List successfully created.', ['Favourites', 'Gifts', 'For you', 'Braai']],
  ['renamed', rename, undefined, 'List successfully renamed.', ['Favourites', 'Presents', 'For you']],
  ['deleted', remove, undefined, 'List successfully deleted.', ['Favourites', 'For you']],
  ['not created', create, onlyChanges('POST'), 'List not created.', ['Favourites', 'Gifts', 'For you']],
  ['not renamed', rename, onlyChanges('PUT'), 'List not renamed.', ['Favourites', 'Gifts', 'For you']],
  ['not deleted', remove, onlyChanges('DELETE'), 'List not deleted.', ['Favourites', 'Gifts', 'For you']],
])('a list is %s, and the page shows what there is now', async (_case, change, answer, message, names) => {
  const held = await open(answer);
  await change();
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(await held()).toEqual(names);
  for (const name of names.slice(1)) expect(screen.getByText(name)).toBeOnTheScreen();
  expect(screen.getAllByText(/ items$/)).toHaveLength(names.length);
});

test('favourites and recommended products only open', async () => {
  await open();
  await screen.findByText('Create a new list');
  expect(screen.getAllByRole('button', { name: /^Edit list name|^Delete List/ })).toHaveLength(2); // of the gifts
  await userEvent.press(screen.getByRole('link', { name: /My Favourites/ }));
  expect(openRoute()).toEqual({
    name: 'MyFavoritesPage',
    params: {
      listId: 'F',
      products: ['100001', '100003'],
      productsList: '100001,100003,',
      listName: 'My Favourites',
      listType: 'WISH',
    },
  });
});

test('lists that can’t be had are no missing lists', async () => {
  await open({ path: '/list/load', cut: 'before', delay: 50 });
  await press('Retry');
  expect(await screen.findByText('Gifts')).toBeOnTheScreen();
});
