import { removeEmojis } from './removeEmojis';

test.each([
  ['a smile at the end', 'Penicillin 😀', 'Penicillin '],
  ['accents, figures and plain signs', 'Crème 5% #1 * © ™ ♥ ☺', 'Crème 5% #1 * © ™ ♥ ☺'],
  ['a sign that is made an emoji', 'a♥️b☺️c©️', 'abc'],
  ['a keycap', '1️⃣ 2', ' 2'],
  ['a family, a couple and a kiss', '👨‍👩‍👧‍👦👩‍❤️‍👨👩‍❤️‍💋‍👩', ''],
  ['people at work, with and without a skin tone', '👩🏽‍⚕️👨‍🌾👩🏿‍🦰🏃🏽‍♀️🏋️‍♂️🕵🏻‍♀️🧟‍♂️', ''],
  ['flags', '🇿🇦🏴󠁧󠁢󠁥󠁮󠁧󠁿🏴‍☠️🏳️‍🌈👁️‍🗨️', ''],
  ['what came after Emoji 11.0', '🥱🪐', '🥱🪐'],
  ['what joins no listed emoji', '👩‍👦‍👧 x', '\u200d x'],
])('%s', (_case, text, rest) => {
  expect(removeEmojis(text)).toBe(rest);
});
