import { fontPx } from './sizing';

const face = (fontFamily: string, size: number, line: number) => ({
  fontFamily,
  fontSize: fontPx(size),
  lineHeight: fontPx(line),
});

/** Amounts stand below one another: their figures have equal widths. */
const amount = (fontFamily: string, size: number, line: number) => ({
  ...face(fontFamily, size, line),
  fontVariant: ['tabular-nums' as const],
});

/** The text sizes of the app, to be spread into a style. The colour is the style's own. */
export const typeScale = {
  title: face('ITCAvantGardeStd-Demi', 26, 32),
  name: face('ITCAvantGardeStd-Demi', 22, 28),
  heading: face('ITCAvantGardeStd-Demi', 18, 24),
  lead: face('Roboto-Regular', 16, 22),
  body: face('Roboto-Regular', 14, 20),
  small: face('Roboto-Regular', 12, 16),
  button: face('Roboto-Medium', 16, 20),
  smallButton: face('Roboto-Medium', 14, 18),
  link: face('Roboto-Medium', 14, 20),
  pill: face('Roboto-Medium', 12, 16),
  answer: face('Roboto-Medium', 18, 24),
  figure: amount('ITCAvantGardeStd-Demi', 40, 48),
  total: amount('ITCAvantGardeStd-Demi', 22, 28),
  price: amount('ITCAvantGardeStd-Demi', 18, 24),
  amount: amount('Roboto-Regular', 14, 20),
  markedAmount: amount('Roboto-Medium', 14, 20),
};
