// npm start: the app as people will see it, with the local back end behind it. "gallery" shows every widget instead.
import { buildPage, installPackages, pages, serve } from './setUp.mjs';

await installPackages();
const page = pages[process.argv[2] ?? 'app'];
const address = await serve(await buildPage(page));
console.log(`\nHalwen runs at ${address}`);
if (page === pages.app) console.log('Sign in as thandi@example.com with the password Rooibos&1=+a');
