import { standWithNulls } from '../../../test/nullMembers';
import { homePages } from './pages';

standWithNulls(homePages, { MyHalwen: undefined });
