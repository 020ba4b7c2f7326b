import { screen, userEvent } from '@testing-library/react-native';
import { backEndAnswers } from '../../../test/backEnd';
import { renderPage } from '../../../test/renderPage';
import { apiConstants } from '../../core/apiConstants';
import { Utility } from '../../core/Utility';
import { DeliveryCard, type DeliveryCardProps } from './DeliveryCard';

const options = {
  components: [
    { title: 'To your door', visible: true },
    { title: 'Parcel locker', visible: false },
  ],
};
const show = (props: DeliveryCardProps) =>
  renderPage('ProductDetailsPage', () => <DeliveryCard eTAText="In 2 days" {...props} />, { productCode: '1' });

beforeEach(() => Utility.clearSingleValue('PdpDeliveryTypeUrl'));

const times = 'In 2 days, View delivery times';
const notify = 'Notify me when it’s available';

test.each<[string | undefined, string, string]>([
  ['inStock', 'In stock', times],
  ['lowStock', 'Low stock', times],
  ['OutOfStock', 'Out of stock', notify],
  [undefined, 'Out of stock', times],
])('a product with the stock level %s reads "%s" and offers "%s"', async (stockLevelStatus, heading, button) => {
  backEndAnswers({ [`GET ${apiConstants.PdpDeliveryTypeUrl}`]: options });
  const handleNotifyMe = jest.fn();
  await show({ stockLevelStatus, handleNotifyMe });

  expect(screen.getByRole('heading', { name: heading })).toBeOnTheScreen();
  expect(await screen.findByText('To your door')).toBeOnTheScreen();
  expect(screen.queryByText('Parcel locker')).toBeNull();

  await userEvent.press(screen.getByRole('button', { name: button }));
  expect(handleNotifyMe).toHaveBeenCalledTimes(button === notify ? 1 : 0);
  expect(screen.queryAllByText('Delivery Times')).toHaveLength(button === notify ? 0 : 1);
});

test.each([
  ['inStock', ['In stock']],
  ['outOfStock', []],
])('medicine that is %s can only be collected', async (stockLevelStatus, headings) => {
  backEndAnswers({}); // it asks for no delivery options
  await show({ otcFlag: true, stockLevelStatus });

  expect(screen.queryAllByRole('heading').map((heading) => heading.props.children)).toEqual(headings);
  expect(screen.getByText('Pharmacy collection')).toBeOnTheScreen();
  expect(screen.getByText('Dispensed by a pharmacist')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

test('the table of delivery times begins with its header, wherever the page holds it', async () => {
  backEndAnswers({ [`GET ${apiConstants.PdpDeliveryTypeUrl}`]: {} });
  const subComponents = ['Cape Town', 'Elsewhere', 'DESTINATION'].map((title) => ({ title, description: '-' }));
  const deliveryTimesData = { name: 'When?', components: [{ approved: true as const, subComponents }] };
  await show({ deliveryTimesData });
  await userEvent.press(screen.getByRole('button', { name: times }));

  expect(screen.getByRole('heading', { name: 'When?' })).toBeOnTheScreen();
  const rows = screen.getAllByText(/Cape Town|Elsewhere|DESTINATION/).map((row) => row.props.children);
  expect(rows).toEqual(['DESTINATION', 'Cape Town', 'Elsewhere']);
});
