import { backEndAnswers, localBackEnd } from '../../../test/backEnd';
import { signIn } from '../../../test/signIn';
import { drawContentBlocks } from '../../app/contentBlocks';
import { apiConstants } from '../../core/apiConstants';
import { Utility } from '../../core/Utility';
import { getCmsComponents } from './contentPage';

drawContentBlocks();

const path = apiConstants.ShopLandingUrl;
const landing = {
  code: 'shop/landing',
  components: [null, { code: 'shoplanding-promos', visible: true, title: 2027 }, 'x'],
};

test.each([
  ['a copy that is no JSON', '{'],
  ['a copy without a list of blocks', '{"components":{}}'],
])('%s is asked for anew; a damaged block doesn’t cost the page the others', async (_case, copy) => {
  await Utility.setValue('ShopLandingUrl', copy);
  const sent = backEndAnswers({ [`GET ${path}`]: landing });
  for (const _visit of ['first', 'second']) {
    const { components } = await getCmsComponents(path, 'ShopLandingUrl');
    expect(components).toMatchObject([{ code: 'shoplanding-promos', title: '2027', component: expect.anything() }]);
  }
  expect(sent).toHaveLength(1);
});

test('a page whose blocks are no list is not kept', async () => {
  await Utility.clearSingleValue('ShopLandingUrl');
  const sent = backEndAnswers({ [`GET ${path}`]: { ...landing, components: {} } });
  expect(await getCmsComponents(path, 'ShopLandingUrl')).toMatchObject({ components: [] });
  await getCmsComponents(path, 'ShopLandingUrl');
  expect(sent).toHaveLength(2);
});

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
