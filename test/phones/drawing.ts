import { readdirSync } from 'node:fs';
import { parse } from 'node:path';
import { chromium, type Route } from '@playwright/test';
import { findChromium } from '../../scripts/setUp.mjs';
import { borderOf, edges, letters, looks, paddingOf, styleText } from './css';
import type { Hardware } from './hardware';
import { isWindow } from './layout';
import { isField, shownIn } from './sight';
import { fontFiles, runsOf } from './text';
import type { Props, View, Views } from './views';

/** Where the drawn page finds the project's own files. */
const files = 'http://phone/';

/** Draws what the phone shows into a PNG file. Each view stands where the phones' layout engine has put it. */
export async function draw(phone: Hardware, file: string) {
  phone.draw();
  const answer = async (route: Route) => {
    const address = route.request().url();
    if (address === files) return route.fulfill({ contentType: 'text/html', body: pageOf(phone) });
    if (address.startsWith(files)) return route.fulfill({ path: address.slice(files.length) });
    const picture = await phone.fetch(address, {});
    const contentType = picture.headers.get('content-type') ?? '';
    return route.fulfill({ contentType, body: Buffer.from(await picture.arrayBuffer()) });
  };
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    const page = await browser.newPage({ viewport: phone.size });
    await page.route('**/*', answer);
    await page.goto(files, { waitUntil: 'networkidle' });
    await page.screenshot({ path: file });
  } finally {
    await browser.close();
  }
}

const fontFaces = Object.entries(fontFiles).map(
  ([name, file]) => `@font-face { font-family: '${name}'; src: url('${files}${file}'); }`,
);

const pageOf = ({ views: { roots, scrolled }, keyboard }: Hardware) => `<!doctype html>
<meta charset="utf-8">
<style>
${fontFaces.join('\n')}
body { margin: 0; overflow: hidden; }
div, img { position: absolute; box-sizing: border-box; }
#keyboard { top: ${keyboard.top}px; width: 100%; height: 100%; z-index: 9999; background: #d0d3da; }
</style>
${roots.map((root) => drawn(root, scrolled)).join('')}
<div id="keyboard"></div>`;

const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/"/g, '&quot;');

function drawn(view: View, scrolled: Views['scrolled'], distance = { x: 0, y: 0 }): string {
  const { name, props, place } = view;
  if (!place || props.display === 'none') return '';
  const css = {
    ...looks(props),
    ...place,
    left: place.left - distance.x,
    top: place.top - distance.y,
    ...(isWindow(view) && { position: 'fixed', left: 0, top: 0, zIndex: 9999 }),
  };
  const box = (more: object, content: string) =>
    `<div style="${escaped(styleText({ ...css, ...more }))}">${content}</div>`;
  const picture = (source: string, objectFit = props.contentFit) =>
    `<img src="${escaped(source)}" style="${escaped(styleText({ ...css, objectFit }))}">`;

  if (name === 'RCTText') return box(paragraph(view), runsOf(view).map(span).join(''));
  if (isField(view)) {
    const text = String(props.text ?? props.defaultValue ?? '');
    return box(
      { ...letters(props), lineHeight: `${place.height}px`, paddingLeft: paddingOf(props, 'Left') },
      escaped(props.secureTextEntry ? '•'.repeat(text.length) : text),
    );
  }
  if (/ExpoImage$/.test(name)) return props.source?.[0] ? picture(pictureFile(props.source[0].uri)) : '';
  if (name.startsWith('RNSVGSvgView')) return picture(sourceOf(view), props.meetOrSlice === 1 ? 'cover' : undefined);
  const { x, y } = scrolled.get(view.tag) ?? { x: 0, y: 0 };
  // A browser counts from the inner side of the border.
  const inside = { x: x + borderOf(props, 'Left'), y: y + borderOf(props, 'Top') };
  const inner = shownIn(view).map((child) => drawn(child, scrolled, inside));
  return box({}, inner.join(''));
}

const paragraph = (view: View) => ({
  ...letters(runsOf(view)[0]?.style ?? {}),
  padding: edges.map((edge) => `${paddingOf(view.props, edge)}px`).join(' '),
  whiteSpace: view.props.numberOfLines === 1 ? 'pre' : 'pre-wrap',
  overflow: 'visible',
});

const span = ({ text, style }: { text: string; style: Props }) =>
  `<span style="${escaped(styleText(letters(style)))}">${escaped(text)}</span>`;

const pictures = 'src/assets/images';

/** A picture of the app's own lies beside it on an iPhone; Android knows it by folder and name, in small letters. */
function pictureFile(source: string) {
  if (source.startsWith('file://assets/')) return source.replace('file://assets/', files);
  const named = ({ name }: { name: string }) =>
    `${pictures}/${name}`
      .toLowerCase()
      .replaceAll('/', '_')
      .replace(/[^a-z0-9_]/g, '');
  const file = readdirSync(pictures).find((each) => named(parse(each)) === source);
  return file ? `${files}${pictures}/${file}` : source;
}

/** The app draws a picture of lines by itself; what draws it knows the picture's address. */
function sourceOf({ handle }: View): string {
  type Drawer = { memoizedProps?: { uri?: string }; return?: Drawer };
  let drawer: Drawer | undefined = handle;
  while (drawer && !drawer.memoizedProps?.uri) drawer = drawer.return;
  return drawer?.memoizedProps?.uri ?? '';
}
