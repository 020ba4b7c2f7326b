/** A record without the members that are undefined, as an answer has them. */
export const withoutGaps = <T extends object>(record: T): T => JSON.parse(JSON.stringify(record));

/** A price as the back end writes it, with a blank that never breaks. */
export const price = (value: number) => ({
  currencyIso: 'ZAR',
  formattedValue: `R\u00a0${value.toFixed(2)}`,
  value,
});

/** Where the site shows a product or one of its variants. */
export const pagePath = ({ brand, name, code }: { brand: string; name: string; code: string }) =>
  `/${[brand, name].map((words) => words.toLowerCase().trim().split(/\s+/).join('-')).join('_')}/p/${code}`;

/** Eight figures that differ from text to text. */
function figures(text: string, seed: number) {
  let hash = seed;
  for (const letter of text) hash = Math.imul(hash ^ letter.charCodeAt(0), 16777619) >>> 0;
  return hash.toString(16).padStart(8, '0');
}

/** The address of a picture. What follows "context" names it to the media store alone. */
export function media(name: string, file = '', end = '') {
  const digest = Array.from({ length: 8 }, (_, seed) => figures(name, seed + 2166136261)).join('');
  const size = 10_000 + (Number.parseInt(digest.slice(0, 4), 16) % 90_000);
  const fields = [
    'master',
    'images',
    size,
    'image/png',
    `images/${digest.slice(0, 3)}/${digest.slice(3, 16)}.png`,
    digest,
  ];
  return `/medias/${file}?context=${btoa(fields.join('|')).replace(/=+$/, '')}${end}`;
}
