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
import { breakLines } from './letters';
import { type Box, isField, isModal, isText, shownChildren, type ViewNode, WINDOW } from './views';

/** Lays views out with Yoga, the layout engine of React Native itself. */

let yoga: Yoga;
let config: ReturnType<Yoga['Config']['create']>;

/** Has to be awaited before the first layout. */
export async function loadLayoutEngine() {
  if (yoga) return;
  yoga = await loadYoga();
  config = yoga.Config.create();
  config.setPointScaleFactor(2);
  config.setUseWebDefaults(false);
}

/** The styles whose value is a word, with the engine's numbers for the words. */
const WORDS: Record<string, object> = {
  alignContent: Align,
  alignItems: Align,
  alignSelf: Align,
  display: Display,
  flexDirection: FlexDirection,
  flexWrap: Wrap,
  justifyContent: Justify,
  overflow: Overflow,
  position: PositionType,
};
const NUMBERS = /^(aspectRatio|flex|flexBasis|flexGrow|flexShrink|((min|max)(Width|Height))|width|height)$/;
const SIDES = /^(margin|padding|border)(Left|Top|Right|Bottom|Start|End|Horizontal|Vertical|)(Width)?$/;
const GAPS: Record<string, Gutter> = { gap: Gutter.All, rowGap: Gutter.Row, columnGap: Gutter.Column };
const PLACES: Record<string, Edge> = {
  inset: Edge.All,
  left: Edge.Left,
  top: Edge.Top,
  right: Edge.Right,
  bottom: Edge.Bottom,
  start: Edge.Start,
  end: Edge.End,
};

/** "flexStart" and "flex-start" become "FlexStart", as the engine writes its names. */
const engineName = (name: string) =>
  name.replace(/(?:^|-)(\w)/g, (_, letter: string) => letter.toUpperCase());

function setStyle(node: Node, name: string, value: unknown) {
  const set = (method: string, ...given: unknown[]) =>
    (node as unknown as Record<string, (...given: unknown[]) => void>)[`set${method}`]?.(...given);
  const [, kind, side] = SIDES.exec(name) ?? [];
  if (kind) set(engineName(kind), Edge[(side || 'All') as keyof typeof Edge], value);
  else if (name in PLACES) set('Position', PLACES[name], value);
  else if (name in GAPS) set('Gap', GAPS[name], value);
  else if (NUMBERS.test(name)) set(engineName(name), value);
  else if (name in WORDS) {
    const number = (WORDS[name] as Record<string, number>)[engineName(String(value))];
    if (number !== undefined) set(name === 'position' ? 'PositionType' : engineName(name), number);
  }
}

function measureText(view: ViewNode, node: Node) {
  const mostLines = Number(view.props.numberOfLines) || Infinity;
  node.setMeasureFunc((room, mode) => {
    const all = breakLines(view, mode === MeasureMode.Undefined ? Infinity : room);
    const lines = all.slice(0, mostLines);
    const isFull = mode === MeasureMode.Exactly || (mode === MeasureMode.AtMost && all.length > 1);
    return {
      // Rounded up to whole pixels, or the text would need a second line.
      width: isFull ? room : Math.ceil(Math.max(...lines.map(({ width }) => width)) * 2) / 2,
      height: lines.reduce((sum, { height }) => sum + height, 0),
    };
  });
}

function measureField({ props }: ViewNode, node: Node) {
  const lineHeight = Number(props.lineHeight) || (Number(props.fontSize) || 14) * 1.2;
  const lines = props.multiline ? Number(props.numberOfLines) || 1 : 1;
  node.setMeasureFunc((room, mode) => ({
    width: mode === MeasureMode.Undefined ? 100 : room,
    height: lineHeight * lines,
  }));
}

interface Laid {
  view: ViewNode;
  node: Node;
  children: Laid[];
}

function toNode(view: ViewNode): Laid {
  const node = yoga.Node.createWithConfig(config);
  // Some views have a flag with the name of a style.
  for (const [name, value] of Object.entries(view.props))
    if (value !== null && value !== undefined && value !== true) setStyle(node, name, value);
  // A page fills its stack, a dialog the window.
  if (isModal(view) || view.name === 'RNSScreen') {
    node.setPositionType(PositionType.Absolute);
    node.setPosition(Edge.All, 0);
  }
  if (isModal(view)) {
    node.setWidth(WINDOW.width);
    node.setHeight(WINDOW.height);
  }

  const isDrawing = view.name.startsWith('RNSVG');
  const children = isText(view) || isField(view) || isDrawing ? [] : shownChildren(view).map(toNode);
  for (const [index, child] of children.entries()) node.insertChild(child.node, index);
  if (isText(view)) measureText(view, node);
  if (isField(view)) measureField(view, node);
  return { view, node, children };
}

/** The position of every shown view, by its tag. */
export function layOut(roots: ViewNode[], scrolled: Map<number, { x: number; y: number }>) {
  const window = yoga.Node.createWithConfig(config);
  const laid = roots.map(toNode);
  for (const [index, { node }] of laid.entries()) window.insertChild(node, index);
  window.calculateLayout(WINDOW.width, WINDOW.height);

  const boxes = new Map<number, Box>();
  function place({ view, node, children }: Laid, parentLeft: number, parentTop: number) {
    const { left: x, top: y, width, height } = node.getComputedLayout();
    // A dialog has a window of its own.
    const [left, top] = isModal(view) ? [0, 0] : [parentLeft + x, parentTop + y];
    boxes.set(view.tag, { x, y, width, height, left, top });
    const by = scrolled.get(view.tag) ?? { x: 0, y: 0 };
    for (const child of children) place(child, left - by.x, top - by.y);
  }
  for (const root of laid) place(root, 0, 0);
  window.freeRecursive();
  return boxes;
}
