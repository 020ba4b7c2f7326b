import {
  Align,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';
import type { Props } from './views';

/** Styles that are one of several words, with the engine's own names for them. */
const words = {
  AlignContent: Align,
  AlignItems: Align,
  AlignSelf: Align,
  Display,
  FlexDirection,
  FlexWrap: Wrap,
  JustifyContent: Justify,
  Overflow,
} as const;

/** Styles that are a length, a share or a number. */
const amounts = [
  'Flex',
  'FlexGrow',
  'FlexShrink',
  'FlexBasis',
  'Width',
  'Height',
  'MinWidth',
  'MinHeight',
  'MaxWidth',
  'MaxHeight',
  'AspectRatio',
] as const;

const edges = ['Left', 'Top', 'Right', 'Bottom', 'Start', 'End'] as const;

/** "flex-start" is `FlexStart` there. */
const constant = (word: unknown) => String(word).replace(/(?:^|-)(\w)/g, (_part, letter) => letter.toUpperCase());
const property = (name: string) => name.charAt(0).toLowerCase() + name.slice(1);

/** Hands a view's styles to the layout engine. */
export function setStyles(node: Node, props: Props) {
  for (const [name, values] of Object.entries(words)) {
    const value = (values as unknown as Record<string, number>)[constant(props[property(name)])];
    if (value !== undefined) node[`set${name as keyof typeof words}`](value as never);
  }
  if (props.position)
    node.setPositionType(props.position === 'absolute' ? PositionType.Absolute : PositionType.Relative);
  for (const name of amounts) if (props[property(name)] != null) node[`set${name}`](props[property(name)]);

  for (const name of ['', ...edges, 'Horizontal', 'Vertical'] as const) {
    const edge = Edge[name || 'All'];
    const [margin, padding, border] = [props[`margin${name}`], props[`padding${name}`], props[`border${name}Width`]];
    if (margin != null) node.setMargin(edge, margin);
    if (padding != null) node.setPadding(edge, padding);
    if (border != null) node.setBorder(edge, border);
  }
  if (props.inset != null) node.setPosition(Edge.All, props.inset);
  for (const name of edges) if (props[property(name)] != null) node.setPosition(Edge[name], props[property(name)]);

  if (props.gap != null) node.setGap(Gutter.All, props.gap);
  if (props.columnGap != null) node.setGap(Gutter.Column, props.columnGap);
  if (props.rowGap != null) node.setGap(Gutter.Row, props.rowGap);
}
