import { type Config, Edge, Errata, loadYoga, MeasureMode, type Node, PositionType, type Yoga } from 'yoga-layout/load';
import { setStyles } from './styles';
import { measureText } from './text';
import type { Frame, View, Views } from './views';

export type Size = { width: number; height: number };
export type Edges = { top: number; right: number; bottom: number; left: number };

/** A window of its own above the app, as large as the screen. */
export const isWindow = ({ name }: View) => name === 'RCTModalHostView' || name === 'RNSFullWindowOverlay';

const isText = ({ name }: View) => name === 'RCTText';
const isField = ({ name }: View) => /TextInput/.test(name);
const isSpinner = ({ name }: View) => /ProgressBar|ActivityIndicator/.test(name);

/** Lays the app's views out with the phones' own engine, and says where in the window each one stands. */
export class Layout {
  private readonly config: Config;

  private constructor(
    private readonly yoga: Yoga,
    private readonly screen: Size,
    private readonly edges: Edges,
  ) {
    this.config = yoga.Config.create();
    this.config.setErrata(Errata.All); // as React Native does
  }

  static create = async (screen: Size, edges: Edges) => new Layout(await loadYoga(), screen, edges);

  run({ roots, scrolled }: Views) {
    for (const root of roots) {
      const nodes = new Map<View, Node>();
      const top = this.nodeOf(root, this.edges, nodes);
      top.setWidth(this.screen.width);
      top.setHeight(this.screen.height);
      top.calculateLayout(this.screen.width, this.screen.height);
      place(root, { left: 0, top: 0 }, nodes, scrolled);
      top.freeRecursive();
    }
  }

  /** What of the screen's edges lies within a frame: a provider of safe areas tells it to the views below. */
  edgesWithin({ left, top, width, height }: Frame): Edges {
    const { screen, edges } = this;
    return {
      left: Math.max(0, edges.left - left),
      top: Math.max(0, edges.top - top),
      right: Math.max(0, edges.right - (screen.width - left - width)),
      bottom: Math.max(0, edges.bottom - (screen.height - top - height)),
    };
  }

  private nodeOf(view: View, edges: Edges, nodes: Map<View, Node>): Node {
    const node = this.yoga.Node.create(this.config);
    nodes.set(view, node);
    if (isSpinner(view)) {
      node.setWidth(36);
      node.setHeight(36);
    }
    setStyles(node, view.props);
    if (view.name === 'RNCSafeAreaView') keepClear(node, view, edges);
    if (isWindow(view)) {
      node.setPositionType(PositionType.Absolute);
      node.setWidth(this.screen.width);
      node.setHeight(this.screen.height);
    }
    if (isText(view)) {
      node.setMeasureFunc((width, mode) => measureText(view, mode === MeasureMode.Undefined ? Infinity : width));
    } else if (isField(view)) {
      const height = (view.props.fontSize ?? 14) * 1.2;
      node.setMeasureFunc((width, mode) => ({ width: mode === MeasureMode.Undefined ? 100 : width, height }));
    } else if (!view.name.startsWith('RNSVG')) {
      const inner = view.name === 'RNCSafeAreaProvider' && view.frame ? this.edgesWithin(view.frame) : edges;
      for (const [index, child] of view.children.entries()) node.insertChild(this.nodeOf(child, inner, nodes), index);
    }
    return node;
  }
}

/** A view that keeps clear of the screen's edges has its padding from the phone. */
function keepClear(node: Node, { props }: View, edges: Edges) {
  const own = { top: props.paddingTop ?? props.paddingVertical, bottom: props.paddingBottom ?? props.paddingVertical };
  const isKept = (edge: keyof Edges) => !props.edges || (props.edges[edge] ?? 'off') !== 'off';
  if (isKept('top')) node.setPadding(Edge.Top, (own.top ?? props.padding ?? 0) + edges.top);
  if (isKept('bottom')) node.setPadding(Edge.Bottom, (own.bottom ?? props.padding ?? 0) + edges.bottom);
}

function place(
  view: View,
  origin: { left: number; top: number },
  nodes: Map<View, Node>,
  scrolled: Views['scrolled'],
): void {
  const node = nodes.get(view);
  if (!node) return;
  const { left, top, width, height } = node.getComputedLayout();
  view.place = { left, top, width, height };
  view.frame = isWindow(view)
    ? { left: 0, top: 0, width, height }
    : { left: origin.left + left + moved(view, 'X'), top: origin.top + top + moved(view, 'Y'), width, height };
  const { x, y } = scrolled.get(view.tag) ?? { x: 0, y: 0 };
  const inner = { left: view.frame.left - x, top: view.frame.top - y };
  for (const child of view.children) place(child, inner, nodes, scrolled);
}

/** How far a view was moved from its place, as a page that slides. */
const moved = ({ props }: View, axis: 'X' | 'Y') =>
  [props.transform ?? []]
    .flat()
    .map((step: object) => Number(Object.entries(step).find(([name]) => name === `translate${axis}`)?.[1] ?? 0))
    .reduce((sum: number, distance: number) => sum + distance, 0);
