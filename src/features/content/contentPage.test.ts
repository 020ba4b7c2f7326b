import { localBackEnd } from '../../../test/backEnd';
import { signIn } from '../../../test/signIn';
import { apiConstants } from '../../core/apiConstants';
import { getCmsComponents } from './contentPage';
import '../home/homeRenderers';
import '../home/storiesRenderer';

test('the home tab’s page is asked for once and gives its stories and its blocks', async () => {
  const backEnd = localBackEnd();
  await signIn('thandi');

  const pages = await Promise.all([
    getCmsComponents(apiConstants.MyHalwenLandingUrl, 'StoriesUrl'),
    getCmsComponents(apiConstants.MyHalwenLandingUrl, 'MyHalwenLandingUrl'),
  ]);

  const [stories, blocks] = pages.map(({ components = [] }) =>
    components.filter(({ component }) => component).map(({ code }) => code),
  );
  expect(stories).toEqual(['myhalwenlanding-brands']);
  expect(blocks).toContain('myhalwenlanding-wishlist');
  expect(blocks).not.toContain('myhalwenlanding-brands');
  expect(await backEnd.requests('/myhalwen/landing')).toHaveLength(1);
});
