import { readFileSync } from 'node:fs';
import { type Font, parse } from 'opentype.js';
import config from '../../app.config';
import type { Props, View } from './views';

type FontPlugin = { android: { fonts: { fontFamily: string; fontDefinitions: { path: string }[] }[] } };
const [, fontPlugin] = (config.plugins as [string, FontPlugin][]).find((plugin) => plugin[0] === 'expo-font') ?? [];

/** The faces that the app's builds carry, by the names that the screens use. */
export const fontFiles = Object.fromEntries(
  (fontPlugin?.android.fonts ?? []).map(({ fontFamily, fontDefinitions: [{ path }] }) => [fontFamily, path]),
);

type Face = { font: Font; widths: Map<string, number> };
const faces = new Map<string, Face>();

function faceOf(family = 'Roboto') {
  const file = fontFiles[family] ?? fontFiles.Roboto;
  const known = faces.get(file);
  if (known) return known;
  const face = { font: parse(new Uint8Array(readFileSync(file)).buffer), widths: new Map<string, number>() };
  faces.set(file, face);
  return face;
}

function widthOf(text: string, { fontFamily, fontSize = 14, letterSpacing = 0 }: Props) {
  const { font, widths } = faceOf(fontFamily);
  let width = widths.get(text);
  if (width === undefined) {
    width = font.getAdvanceWidth(text, 1);
    widths.set(text, width);
  }
  return width * fontSize + letterSpacing * text.length;
}

function lineHeightOf({ fontFamily, fontSize = 14, lineHeight }: Props): number {
  const { font } = faceOf(fontFamily);
  return lineHeight ?? (fontSize * (font.ascender - font.descender)) / font.unitsPerEm;
}

export type Run = { text: string; style: Props };
const inherited = [
  'fontFamily',
  'fontSize',
  'lineHeight',
  'letterSpacing',
  'color',
  'textDecorationLine',
  'textTransform',
];

/** The pieces of a text, each in its own style. */
export function runsOf(view: View, outer: Props = {}): Run[] {
  if (view.name === 'RCTRawText') {
    const text = String(view.props.text ?? '');
    return [{ text: outer.textTransform === 'uppercase' ? text.toUpperCase() : text, style: outer }];
  }
  const own = inherited.filter((name) => view.props[name] != null).map((name) => [name, view.props[name]]);
  const style = { ...outer, ...Object.fromEntries(own) };
  return view.children.flatMap((child) => runsOf(child, style));
}

/** The room that a text takes when its lines may be as long as `limit`. */
export function measureText(view: View, limit: number) {
  let [lines, line, widest, lineHeight] = [1, 0, 0, 0];
  for (const { text, style } of runsOf(view)) {
    lineHeight = Math.max(lineHeight, lineHeightOf(style));
    for (const part of text.split(/(\n|[^\S\n\u00A0]+|(?<=-))/)) {
      const width = part === '\n' ? 0 : widthOf(part, style);
      const isTooLong = line > 0 && part.trim() !== '' && line + width > limit + 0.5;
      if (part === '\n' || isTooLong) {
        lines++;
        line = 0;
      }
      line += width;
      if (part.trim()) widest = Math.max(widest, line);
    }
  }
  const shown = Math.min(lines, view.props.numberOfLines || lines);
  return { width: Math.min(Math.ceil(widest), limit), height: Math.ceil(lineHeight * shown) };
}
