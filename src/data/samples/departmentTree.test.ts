import { type NavLink, type NavNode, navigation } from './departmentTree';

const below = (node: NavNode): NavNode[] => node.children ?? [];
const departments = below(navigation);
const groups = departments.flatMap(below);
const leaves = groups.flatMap(below);
const linksOf = (nodes: NavNode[]): NavLink[] => nodes.flatMap(({ links = [] }) => links);
const links = linksOf([...departments, ...groups, ...leaves]);

const withAddress = (pattern: RegExp) => links.filter(({ linkURL }) => linkURL && pattern.test(linkURL)).length;

test('the menu has its nodes, and its links their forms', () => {
  expect([departments, groups, leaves].map((nodes) => nodes.length)).toEqual([9, 60, 47]);
  expect([departments, groups, leaves].map((nodes) => linksOf(nodes).length)).toEqual([32, 254, 321]);
  expect(departments.map((node) => linksOf([node, ...below(node), ...below(node).flatMap(below)]).length)).toEqual([
    9, 247, 27, 17, 110, 45, 57, 94, 1,
  ]);
  const counts = {
    category: withAddress(/\/c\/OH(?!1\?)/),
    catalogue: withAddress(/\/products\/c\/OH1\?q=/),
    maker: withAddress(/\/brands\/[\w-]+$/),
    makersProducts: withAddress(/^\/[\w-]+\/c\/0/),
    allMakers: withAddress(/^\/all-brands/),
    landing: withAddress(/^\/(?!all-brands)[\w-]+$/),
    none: links.filter(({ linkURL }) => !linkURL).length,
    whole: withAddress(/^\{origin\}\//),
    plain: withAddress(/^[^?]+$/),
    landingPage: withAddress(/\?clppage=sc$/),
    twelve: withAddress(/q=.*&text=&count=12$/),
    twenty: withAddress(/q=.*&text=&count=20$/),
    paged: withAddress(/q=.*&page=0&count=12$/),
    bare: withAddress(/\?q=[^&]+$/),
  };
  expect(counts).toEqual({
    ...{ category: 353, catalogue: 157, maker: 82, makersProducts: 8, allMakers: 2, landing: 3, none: 2, whole: 16 },
    ...{ plain: 345, landingPage: 13, twelve: 236, twenty: 2, paged: 3, bare: 5 },
  });
});

test.each([
  [
    'Bronzer',
    '/beauty/c/OH10001?q=%3Arelevance%3Acategory%3AOH200001%3Acategory%3AOH300005%3Acategory%3AOH400025&text=&count=12',
  ],
  [
    'Cruelty Free',
    '/products/c/OH1?q=%3Arelevance%3Acategory%3AOH10001%3Acategory%3AOH200003%3AKEY+FEATURES%3Acruelty%2Bfree&text=&count=12',
  ],
  ['Citrus & Florals', '/products/c/OH1?q=%3Arelevance%3AFRAGRANCE+FAMILY%3Acitrus%2B%2526%2Bflorals&text=&count=12'],
  ['All Toothpaste', '/toiletries/oral-care/toothpaste/c/OH300280'],
  ['Heel Balm', '/toiletries/foot-care/heel-balm/c/OH300278'],
  ['All Purpose Cleaners', '/home/cleaning-and-washing-up/cleaning-products/all-purpose-cleaners/c/OH400396'],
  ['Bedding', '/products/c/OH1?q=%3Aprice-asc%3Acollections%3ABedding'],
])('%s', (name, address) => {
  expect(links.filter(({ linkName }) => linkName === name).map(({ linkURL }) => linkURL)).toContain(address);
});
