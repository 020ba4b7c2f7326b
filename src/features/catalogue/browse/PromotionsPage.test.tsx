import { screen, userEvent } from '@testing-library/react-native';
import { localBackEnd } from '../../../../test/backEnd';
import { openRoute, renderPage } from '../../../../test/renderPage';
import { signIn } from '../../../../test/signIn';
import { BASE_URL } from '../../../core/apiConstants';
import { PromotionsPage } from './PromotionsPage';

const winter = '/rest/v2/halwen/promotions/page/winter';

async function open(promoNavigationUrl?: string) {
  const backEnd = localBackEnd();
  await signIn('thandi');
  await renderPage('PromotionLandingPage', PromotionsPage, { promoNavigationUrl });
  return backEnd;
}

test.each([
  ['Category', 'Toiletries', 'OH10010?q=%3Arelevance%3ApromoStickerplp%3A6&text=&count=12&source=halwenApp'],
  ['Category', 'Home', 'OH10006?q=&count=12&source=halwenApp'], // it has a code in place of a link
  ['Promotion type', 'Discount offers', 'OH1?q=%3Arelevance%3ApromoStickerplp%3A1&text=&count=12&source=halwenApp'],
])('promotions are chosen by %s: %s', async (chip, option, linkURL) => {
  await open();
  await userEvent.press(await screen.findByRole('button', { name: chip }));
  await userEvent.press(await screen.findByRole('radio', { name: option }));
  expect(openRoute()).toEqual({ name: 'CategoryListingPage', params: { title: 'Promotion', linkURL } });
});

test.each([winter, BASE_URL + winter])('%s is a page of a promotion of its own', async (link) => {
  await open(link);
  expect(await screen.findByRole('link', { name: 'Immunity' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Category' })).toBeNull();
});

test.each(['@evil.example/rest/', 'https://evil.example/rest/', '/x/../rest/v2'])(
  'the customer’s token never goes to %s',
  async (link) => {
    const { requests } = await open(link);
    expect(await screen.findByRole('button', { name: 'Retry' })).toBeOnTheScreen();
    expect(
      (await requests()).filter(({ path }: { path: string }) => path.includes('/rest/v2/halwen/promotions')),
    ).toEqual([]);
  },
);
