import { standWithNulls } from '../../../test/nullMembers';
import { listsPages } from './pages';

standWithNulls(listsPages, { MyListPage: undefined, MyFavoritesPage: { listName: 'Gifts', products: ['100001'] } });
