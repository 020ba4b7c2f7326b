import { localBackEnd } from '../../../test/backEnd';
import { signIn } from '../../../test/signIn';
import { drawContentBlocks } from '../../app/contentBlocks';
import { getCmsComponents } from '../content/contentPage';
import { departmentPage } from './departmentPage';

drawContentBlocks();

test.each([
  ['OH10001?clppage=sc?q=&count=12&source=halwenApp', '/beautycatlan/OH10001', 'ShopBeautyUrl'],
  ['OH10005', '/healthcategoryland/OH10005', 'ShopHealthCategoryUrl'],
  ['brands/luxurybeauty?q=&count=12&source=halwenApp', '/luxurybeautycatlan/OH10012', 'ShopLuxuryBeautyUrl'],
  ['OH10012', '/luxurybeautycatlan/OH10012', 'ShopLuxuryBeautyUrl'],
  ['professional-hair?q=&count=12', '/professionalhaircatlan', 'ShopProfessionalHairUrl'],
  ['pages/healthcategoryotclan/OH20223?q=', '/healthcategoryotclan/OH20223', 'ShopOrderOTCMedicationUrl'],
])('%s is a department', (link, path, pageKey) => {
  expect(departmentPage(link)).toEqual({ path: expect.stringMatching(`/cms/page/shop${path}$`), pageKey });
});

test.each(['OH300278', 'sale', '', '?q='])('"%s" is no department', (link) => {
  expect(departmentPage(link)).toBeUndefined();
});

test.each([
  ...['OH10001', 'OH10002', 'OH10005', 'OH10006', 'OH10008', 'OH10010', 'OH10012', 'professional-hair'],
  ...['OH200001', 'OH200002', 'OH200003', 'OH200009', 'OH200012', 'OH200014', 'OH200015', 'OH20223'],
])('the department %s draws its six kinds of block', async (link) => {
  localBackEnd();
  await signIn('thandi');
  const department = departmentPage(link);
  const page = department && (await getCmsComponents(department.path, department.pageKey));
  expect(page?.components?.filter(({ component }) => component)).toHaveLength(6);
});
