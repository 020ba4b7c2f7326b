import { standWithNulls } from '../../../test/nullMembers';
import { locationPages } from './pages';

jest.mock('../../platform/position', () => ({
  isPositionAllowed: async () => true,
  findPosition: async () => ({ latitude: -33.9806, longitude: 18.4655 }),
  offerExactPositions: async () => {},
}));

standWithNulls(locationPages, { SavedAddressPage: undefined, StoreLocatorPage: undefined });
