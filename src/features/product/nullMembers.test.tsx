import { standWithNulls } from '../../../test/nullMembers';
import { productPages } from './pages';

standWithNulls(productPages, { ProductDetailsPage: { productCode: '100001' }, ReviewPage: { sku: '100001' } });
