import type { Props } from './views';

type Css = Record<string, string | number | undefined>;

/** The phones write a colour as one number: opacity, red, green, blue. */
export function colour(value: unknown) {
  if (typeof value !== 'number') return value as string | undefined;
  const [alpha, ...channels] = [24, 16, 8, 0].map((bits) => (value >>> bits) & 255);
  return `rgb(${channels.join(' ')} / ${alpha / 255})`;
}

const unitless = new Set(['opacity', 'zIndex', 'scale', 'scaleX', 'scaleY']);
const length = (value: unknown, name = '') =>
  typeof value === 'number' && !unitless.has(name) ? `${value}px` : `${value}`;

export const edges = ['Top', 'Right', 'Bottom', 'Left'] as const;
const corners = ['', 'TopLeft', 'TopRight', 'BottomLeft', 'BottomRight'].map((corner) => `border${corner}Radius`);
const kept = ['opacity', 'zIndex', 'textAlign', ...corners];

type Edge = (typeof edges)[number];

export const borderOf = (props: Props, edge: Edge): number => props[`border${edge}Width`] ?? props.borderWidth ?? 0;

export const paddingOf = (props: Props, edge: Edge): number =>
  props[`padding${edge}`] ??
  props[/Top|Bottom/.test(edge) ? 'paddingVertical' : 'paddingHorizontal'] ??
  props.padding ??
  0;

/** How a view looks, whatever its place. */
export function looks(props: Props): Css {
  const css: Css = Object.fromEntries(kept.map((name) => [name, props[name]]));
  css.background = colour(props.backgroundColor);
  if (/hidden|scroll/.test(props.overflow)) css.overflow = 'hidden';
  for (const edge of edges) {
    const width = borderOf(props, edge);
    const line = colour(props[`border${edge}Color`] ?? props.borderColor) ?? 'black';
    if (width) css[`border${edge}`] = `${width}px ${props.borderStyle ?? 'solid'} ${line}`;
  }
  css.boxShadow = props.boxShadow
    ?.map((shadow: Props) => {
      const lengths = [shadow.offsetX, shadow.offsetY, shadow.blurRadius ?? 0, shadow.spreadDistance ?? 0].map(
        (each) => `${each}px`,
      );
      return [shadow.inset && 'inset', ...lengths, colour(shadow.color)].filter(Boolean).join(' ');
    })
    .join();
  css.transform = [props.transform ?? []]
    .flat()
    .flatMap((step: object) => Object.entries(step).map(([name, value]) => `${name}(${length(value, name)})`))
    .join(' ');
  css.transformOrigin = [props.transformOrigin ?? []]
    .flat()
    .map((place) => length(place))
    .join(' ');
  if (props.colors) css.background = `linear-gradient(${direction(props)}, ${props.colors.map(colour).join()})`;
  return css;
}

function direction({ startPoint: [x, y] = [0.5, 0], endPoint: [toX, toY] = [0.5, 1] }: Props) {
  return `${Math.atan2(toX - x, y - toY)}rad`;
}

export const letters = (props: Props): Css => ({
  fontFamily: `'${props.fontFamily ?? 'Roboto'}'`,
  fontSize: props.fontSize ?? 14,
  lineHeight: props.lineHeight ? `${props.lineHeight}px` : 'normal',
  letterSpacing: props.letterSpacing,
  color: colour(props.color) ?? 'black',
  textDecoration: props.textDecorationLine,
});

/** The text of a style attribute. */
export const styleText = (css: Css) =>
  Object.entries(css)
    .filter(([, value]) => value !== undefined && value !== '')
    .map(([name, value]) => `${name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)}:${length(value, name)}`)
    .join(';');
