// npm run journey -- NAME: the browser tests whose file or title holds NAME, on the pages as they stand now.
import { buildPage, findChromium, installChromium, installPackages, pages, run } from './setUp.mjs';

await Promise.all([installPackages(), installChromium()]);
await Promise.all(Object.values(pages).map(buildPage));
const { code } = await run(['playwright', 'test', ...process.argv.slice(2)], { show: true, env: { CHROMIUM: findChromium() } });
process.exit(code);
