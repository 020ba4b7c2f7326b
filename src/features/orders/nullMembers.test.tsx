import { standWithNulls } from '../../../test/nullMembers';
import { ordersPages } from './pages';

standWithNulls(ordersPages, { OrderDetailsPage: { orderNumber: 'OH100003' }, MyOrderPage: undefined });
