// Fixed tables of Unicode Emoji 11.0: what `\p{Emoji}` stands for grows with every phone, and not every engine has it.

/** Code points that are drawn as emoji, and people who can have a skin tone. */
const pictures =
  '231a-231b 23e9-23ec 23f0 23f3 25fd-25fe 2614-2615 261d 2648-2653 267f 2693 26a1 26aa-26ab 26bd-26be 26c4-26c5 ' +
  '26ce 26d4 26ea 26f2-26f3 26f5 26f9-26fa 26fd 2705 270a-270d 2728 274c 274e 2753-2755 2757 2795-2797 27b0 27bf ' +
  '2b1b-2b1c 2b50 2b55 1f004 1f0cf 1f18e 1f191-1f19a 1f1e6-1f1ff 1f201 1f21a 1f22f 1f232-1f236 1f238-1f23a ' +
  '1f250-1f251 1f300-1f320 1f32d-1f335 1f337-1f37c 1f37e-1f393 1f3a0-1f3cc 1f3cf-1f3d3 1f3e0-1f3f0 1f3f4 ' +
  '1f3f8-1f43e 1f440 1f442-1f4fc 1f4ff-1f53d 1f54b-1f54e 1f550-1f567 1f574-1f575 1f57a 1f590 1f595-1f596 1f5a4 ' +
  '1f5fb-1f64f 1f680-1f6c5 1f6cc 1f6d0-1f6d2 1f6eb-1f6ec 1f6f4-1f6f9 1f910-1f93a 1f93c-1f93e 1f940-1f945 ' +
  '1f947-1f970 1f973-1f976 1f97a 1f97c-1f9a2 1f9b0-1f9b9 1f9c0-1f9c2 1f9d0-1f9ff';

/** Signs that are emoji only with the selector behind them. */
const signs =
  '23 2a 30-39 a9 ae 203c 2049 2122 2139 2194-2199 21a9-21aa 2328 23cf 23ed-23ef 23f1-23f2 23f8-23fa 24c2 25aa-25ab ' +
  '25b6 25c0 25fb-25fc 2600-2604 260e 2611 2618 2620 2622-2623 2626 262a 262e-262f 2638-263a 2640 2642 265f-2660 ' +
  '2663 2665-2666 2668 267b 267e 2692 2694-2697 2699 269b-269c 26a0 26b0-26b1 26c8 26cf 26d1 26d3 26e9 26f0-26f1 ' +
  '26f4 26f7-26f8 2702 2708-2709 270f 2712 2714 2716 271d 2721 2733-2734 2744 2747 2763-2764 27a1 2934-2935 ' +
  '2b05-2b07 3030 303d 3297 3299 1f170-1f171 1f17e-1f17f 1f202 1f237 1f321 1f324-1f32c 1f336 1f37d 1f396-1f397 ' +
  '1f399-1f39b 1f39e-1f39f 1f3cd-1f3ce 1f3d4-1f3df 1f3f3 1f3f5 1f3f7 1f43f 1f441 1f4fd 1f549-1f54a 1f56f-1f570 ' +
  '1f573 1f576-1f579 1f587 1f58a-1f58d 1f5a5 1f5a8 1f5b1-1f5b2 1f5bc 1f5c2-1f5c4 1f5d1-1f5d3 1f5dc-1f5de 1f5e1 ' +
  '1f5e3 1f5e8 1f5ef 1f5f3 1f5fa 1f6cb 1f6cd-1f6cf 1f6e0-1f6e5 1f6e9 1f6f0 1f6f3';

/** People who do something as a woman or a man: those with a skin tone, then those who need one or the selector. */
const doers =
  '1f3c3-1f3c4 1f3ca 1f46e 1f471 1f473 1f477 1f481-1f482 1f486-1f487 1f645-1f647 1f64b 1f64d-1f64e 1f6a3 1f6b4-1f6b6 ' +
  '1f926 1f937-1f939 1f93d-1f93e 1f9b8-1f9b9 1f9d6-1f9dd';
const signDoers = '26f9 1f3cb-1f3cc 1f575';
const toneless = '1f46f 1f93c 1f9de-1f9df';

/** Code points as a pattern. */
const one = (code: string) => code.replace(/[\da-f]+/g, '\\u{$&}').replaceAll(' ', '');
const any = (ranges: string) => `[${one(ranges)}]`;

const [joiner, selector, man, woman, girl, boy] = ['200d', 'fe0f', '1f468', '1f469', '1f467', '1f466'].map(one);
const tone = any('1f3fb-1f3ff');
const tool = `(?:${any('2695-2696 2708')}${selector}|${any(
  '1f33e 1f373 1f393 1f3a4 1f3a8 1f3eb 1f3ed 1f4bb-1f4bc 1f527 1f52c 1f680 1f692 1f9b0-1f9b3',
)})`;
const heart = `${joiner}${one('2764')}${selector}${joiner}(?:${one('1f48b')}${joiner})?`;
const doer = `(?:${any(doers)}${tone}?|${any(signDoers)}(?:${selector}|${tone})|${any(toneless)})`;

/** The longer ones come first, so that a family goes as a whole with all that joins it. */
const emojis = new RegExp(
  [
    `(?:${woman}${heart}[${man}${woman}]|${man}${heart}${man})`,
    `(?:${man}(?:${joiner}[${man}${woman}])?|${woman}(?:${joiner}${woman})?)${joiner}` +
      `(?:${girl}${joiner}[${girl}${boy}]|${boy}${joiner}${boy}|[${girl}${boy}])`,
    `[${man}${woman}]${tone}?${joiner}${tool}`,
    `${doer}${joiner}${any('2640 2642')}${selector}`,
    one('1f3f4 200d 2620 fe0f'),
    one('1f3f3 fe0f 200d 1f308'),
    one('1f441 fe0f 200d 1f5e8 fe0f'),
    // The flags of England, Scotland and Wales spell their names.
    `${one('1f3f4 e0067 e0062')}(?:${one('e0065 e006e e0067')}|${one('e0073 e0063 e0074')}|${one('e0077 e006c e0073')})${one('e007f')}`,
    `${any('23 2a 30-39')}${one('fe0f 20e3')}`,
    `${any(`${signs} ${pictures}`)}${selector}`,
    any(pictures),
  ].join('|'),
  'gu',
);

/** The text without emoji. Letters, figures and plain signs stay. */
export const removeEmojis = (text: string) => text.replace(emojis, '');
