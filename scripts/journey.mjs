// npm run journey -- NAME: the browser tests whose file or title holds NAME.
import { installChromium, installPackages, runJourneys } from './setUp.mjs';

await Promise.all([installPackages(), installChromium()]);
const { code } = await runJourneys(process.argv.slice(2), { show: true });
process.exit(code);
