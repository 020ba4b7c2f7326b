// Walks a road, or opens a page by its route, on a phone without a screen:
//   node --import tsx test/phones/run.ts SYSTEM NAME CODE [--picture FILE] [--size 360x560] [--scroll 600] …
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { Script } from 'node:vm';
import { draw } from './drawing';
import type { System } from './hardware';
import { openPage } from './openPage';
import { Phone } from './phone';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    picture: { type: 'string' },
    size: { type: 'string', default: '375x812' },
    who: { type: 'string', default: 'thandi' },
    params: { type: 'string' },
    scroll: { type: 'string', default: '0' },
  },
});
const [system, name, code] = positionals;
const [width, height] = values.size.split('x').map(Number);

async function walk(phone: Phone) {
  if (!existsSync(join(__dirname, 'roads', `${name}.ts`))) {
    return openPage(phone, name, { who: values.who, params: values.params && JSON.parse(values.params) });
  }
  const { default: road } = await import(`./roads/${name}`);
  return road(phone);
}

async function main() {
  const bundle = new Script(readFileSync(code, 'utf8'), { filename: 'app.js' });
  const phone = await Phone.start({ system: system as System, bundle, size: { width, height } });
  try {
    await walk(phone);
    if (values.scroll !== '0') await phone.scroll(Number(values.scroll));
  } catch (error) {
    // The app deals with most failures by itself, so what it reported tells more than what it shows.
    console.error('Reported:', await phone.ask('/control/events?service=crash'));
    throw error;
  } finally {
    if (values.picture) await draw(phone.hardware, values.picture);
  }
}

main().then(
  () => process.exit(),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);
