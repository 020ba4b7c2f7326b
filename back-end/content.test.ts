/*
 * Asks the running back end for each content page, as the app would, and looks through all texts
 * of the answer. Member names decide the check: `url` must be a picture that can be drawn,
 * `linkUrl` must lead to a page or fit a known target, and a number list must name products.
 * Faults are gathered first and compared once at the end, so one run shows them all.
 */
import { contentPages } from './content';
import { mediaPicture } from './medias/medias';
import { productOf } from './seeds/products';
import { startBackEnd } from './testClient';

const app = '/rest/v2/halwen/halwenapp';

/** Every text of a page with the names that lead to it, as in "components.0.media.url". */
function textsOf(value: unknown, name = ''): [name: string, text: string][] {
  if (typeof value === 'string') return [[name, value]];
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([key, entry]) => textsOf(entry, name ? `${name}.${key}` : key));
}

/** Where the app can go from a page. */
const targets = [
  /^(\/[a-z0-9-]+)+\/c\/(OH\d+|[0-9A-Z]{8})(\?(clppage=sc|q=[\w%:+-]+(&text=)?))?$/,
  /^\/all-brands$/,
  /^\/clubs\/(baby|seniors)-club$/,
  /^http:\/\/[^/]+\/pages\/(help|terms)$/,
];

test('every picture of every page can be drawn, every link leads somewhere, every product exists', async () => {
  const { send, deviceToken } = startBackEnd();
  const token = await deviceToken();
  const ask = async (path: string) => (await send('GET', path, undefined, { token })).body;
  const faults: string[] = [];

  const leadsSomewhere = async (link: string) => {
    if (link.startsWith('/cms/')) return !!(await ask(app + link)).components;
    if (link.startsWith('/rest/')) return !!(await ask(link)).components;
    return targets.some((target) => target.test(link));
  };

  for (const path of [...contentPages.keys()].map((code) => `${app}/cms/page/${code}`)) {
    for (const [name, text] of textsOf(await ask(path))) {
      // A description is taken as products only when it is nothing but numbers and commas:
      // "100001,100002" is looked up, ordinary prose is not.
      const isProducts = name.endsWith('.description') && /^\d+(,\d+)*$/.test(text);
      const isRight =
        (!name.endsWith('.url') || mediaPicture(text)) &&
        (!name.endsWith('.linkUrl') || (await leadsSomewhere(text))) &&
        (!isProducts || text.split(',').every(productOf));
      if (!isRight) faults.push(`${path} ${name} ${text}`);
    }
  }
  expect(faults).toEqual([]);
});
