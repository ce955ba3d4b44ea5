import {
  Align,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  MeasureMode,
  type Node,
  Overflow,
  PositionType,
  Wrap,
  type Yoga,
} from 'yoga-layout/load';
import { breakLines, runsOf } from './letters';
import { type Box, isField, isModal, isText, shownChildren, type ViewNode, WINDOW } from './viewTree';

/** Lays views out as the phone does: with the same engine and the same starting values. */

let yoga: Yoga;
let config: ReturnType<Yoga['Config']['create']>;

/** Comes before everything else here. */
export async function loadLayoutEngine() {
  if (yoga) return;
  yoga = await loadYoga();
  config = yoga.Config.create();
  config.setPointScaleFactor(2);
  config.setUseWebDefaults(false);
}

type Length = number | `${number}%` | 'auto';
type Distance = Exclude<Length, 'auto'>;

const ALIGN: Record<string, Align> = {
  auto: Align.Auto,
  'flex-start': Align.FlexStart,
  center: Align.Center,
  'flex-end': Align.FlexEnd,
  stretch: Align.Stretch,
  baseline: Align.Baseline,
  'space-between': Align.SpaceBetween,
  'space-around': Align.SpaceAround,
  'space-evenly': Align.SpaceEvenly,
};
const JUSTIFY: Record<string, Justify> = {
  'flex-start': Justify.FlexStart,
  center: Justify.Center,
  'flex-end': Justify.FlexEnd,
  'space-between': Justify.SpaceBetween,
  'space-around': Justify.SpaceAround,
  'space-evenly': Justify.SpaceEvenly,
};
const DIRECTION: Record<string, FlexDirection> = {
  row: FlexDirection.Row,
  column: FlexDirection.Column,
  'row-reverse': FlexDirection.RowReverse,
  'column-reverse': FlexDirection.ColumnReverse,
};
const WRAP: Record<string, Wrap> = {
  nowrap: Wrap.NoWrap,
  wrap: Wrap.Wrap,
  'wrap-reverse': Wrap.WrapReverse,
};
const DISPLAY: Record<string, Display> = {
  none: Display.None,
  flex: Display.Flex,
  contents: Display.Contents,
};
const POSITION: Record<string, PositionType> = {
  absolute: PositionType.Absolute,
  relative: PositionType.Relative,
  static: PositionType.Static,
};
const OVERFLOW: Record<string, Overflow> = {
  visible: Overflow.Visible,
  hidden: Overflow.Hidden,
  scroll: Overflow.Scroll,
};
const EDGES = {
  '': Edge.All,
  Left: Edge.Left,
  Top: Edge.Top,
  Right: Edge.Right,
  Bottom: Edge.Bottom,
  Start: Edge.Start,
  End: Edge.End,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
};

function ratioOf(ratio: number | string): number {
  const [width = 0, height = 1] = String(ratio).split('/').map(Number);
  return width / height;
}

/** What each property of a view's style asks of the engine. */
const STYLES: Record<string, (node: Node, value: never) => void> = {
  alignContent: (node, value: string) => node.setAlignContent(ALIGN[value] ?? Align.FlexStart),
  alignItems: (node, value: string) => node.setAlignItems(ALIGN[value] ?? Align.Stretch),
  alignSelf: (node, value: string) => node.setAlignSelf(ALIGN[value] ?? Align.Auto),
  aspectRatio: (node, value: number | string) => node.setAspectRatio(ratioOf(value)),
  columnGap: (node, value: number) => node.setGap(Gutter.Column, value),
  display: (node, value: string) => node.setDisplay(DISPLAY[value] ?? Display.Flex),
  flex: (node, value: number) => node.setFlex(value),
  flexBasis: (node, value: Length) => node.setFlexBasis(value),
  flexDirection: (node, value: string) => node.setFlexDirection(DIRECTION[value] ?? FlexDirection.Column),
  flexGrow: (node, value: number) => node.setFlexGrow(value),
  flexShrink: (node, value: number) => node.setFlexShrink(value),
  flexWrap: (node, value: string) => node.setFlexWrap(WRAP[value] ?? Wrap.NoWrap),
  gap: (node, value: number) => node.setGap(Gutter.All, value),
  height: (node, value: Length) => node.setHeight(value),
  inset: (node, value: number) => node.setPosition(Edge.All, value),
  justifyContent: (node, value: string) => node.setJustifyContent(JUSTIFY[value] ?? Justify.FlexStart),
  maxHeight: (node, value: number) => node.setMaxHeight(value),
  maxWidth: (node, value: number) => node.setMaxWidth(value),
  minHeight: (node, value: number) => node.setMinHeight(value),
  minWidth: (node, value: number) => node.setMinWidth(value),
  overflow: (node, value: string) => node.setOverflow(OVERFLOW[value] ?? Overflow.Visible),
  position: (node, value: string) => node.setPositionType(POSITION[value] ?? PositionType.Relative),
  rowGap: (node, value: number) => node.setGap(Gutter.Row, value),
  width: (node, value: Length) => node.setWidth(value),
};
for (const [name, edge] of Object.entries(EDGES)) {
  STYLES[`margin${name}`] = (node, value: Length) => node.setMargin(edge, value);
  STYLES[`padding${name}`] = (node, value: number) => node.setPadding(edge, value);
  STYLES[`border${name}Width`] = (node, value: number) => node.setBorder(edge, value);
  if (name) STYLES[name.toLowerCase()] = (node, value: Distance) => node.setPosition(edge, value);
}

/** A page fills the stack that holds it, a dialog the window. */
function fill(node: Node, isWindow: boolean) {
  node.setPositionType(PositionType.Absolute);
  node.setPosition(Edge.All, 0);
  if (!isWindow) return;
  node.setWidth(WINDOW.width);
  node.setHeight(WINDOW.height);
}

const halfUp = (size: number) => Math.ceil(size * 2) / 2;

function measureText(view: ViewNode, node: Node) {
  const runs = runsOf(view);
  const most = Number(view.props.numberOfLines) || Infinity;
  node.setMeasureFunc((room, mode) => {
    const all = breakLines(runs, mode === MeasureMode.Undefined ? Infinity : room);
    const lines = all.slice(0, most);
    const widest = halfUp(Math.max(...lines.map(({ width }) => width)));
    const isFull = mode === MeasureMode.Exactly || (mode === MeasureMode.AtMost && all.length > 1);
    return { width: isFull ? room : widest, height: lines.reduce((sum, { height }) => sum + height, 0) };
  });
}

function measureField({ props }: ViewNode, node: Node) {
  const { fontSize, lineHeight, numberOfLines, multiline } = props;
  const line = Number(lineHeight) || (Number(fontSize) || 14) * 1.2;
  const lines = multiline ? Number(numberOfLines) || 1 : 1;
  node.setMeasureFunc((room, mode) => ({
    width: mode === MeasureMode.Undefined ? 100 : room,
    height: line * lines,
  }));
}

interface Laid {
  view: ViewNode;
  node: Node;
  parts: Laid[];
}

function lay(view: ViewNode): Laid {
  const node = yoga.Node.createWithConfig(config);
  for (const name in view.props) {
    const value = view.props[name];
    // Some views have a flag of the same name.
    if (value !== null && value !== undefined && value !== true) STYLES[name]?.(node, value as never);
  }
  if (isModal(view) || view.name === 'RNSScreen') fill(node, isModal(view));
  const laid: Laid = { view, node, parts: [] };
  if (isText(view)) measureText(view, node);
  else if (isField(view)) measureField(view, node);
  else if (!view.name.startsWith('RNSVG')) {
    laid.parts = shownChildren(view).map(lay);
    for (const [index, part] of laid.parts.entries()) node.insertChild(part.node, index);
  }
  return laid;
}

/** Where each view lies that can be seen or scrolled to, by its tag. */
export function boxesOf(roots: ViewNode[], scrolled: Map<number, { x: number; y: number }>) {
  const window = yoga.Node.createWithConfig(config);
  window.setWidth(WINDOW.width);
  window.setHeight(WINDOW.height);
  const laid = roots.map(lay);
  for (const [index, { node }] of laid.entries()) window.insertChild(node, index);
  window.calculateLayout(WINDOW.width, WINDOW.height);

  const boxes = new Map<number, Box>();
  function place({ view, node, parts }: Laid, parentLeft: number, parentTop: number) {
    const { left: x, top: y, width, height } = node.getComputedLayout();
    // A dialog has a window of its own.
    const [left, top] = isModal(view) ? [0, 0] : [parentLeft + x, parentTop + y];
    boxes.set(view.tag, { x, y, width, height, left, top });
    const by = scrolled.get(view.tag) ?? { x: 0, y: 0 };
    for (const part of parts) place(part, left - by.x, top - by.y);
  }
  for (const each of laid) place(each, 0, 0);
  window.freeRecursive();
  return boxes;
}
