import {
  Align,
  Display,
  Edge,
  Errata,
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
import { type Box, isField, isModal, isText, type Size, shownChildren, type ViewNode } from './views';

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
  // React Native keeps the engine's old faults, on which apps may rely.
  config.setErrata(Errata.All);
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

/** Tells the engine how much room a text needs, or a field, which is only as wide as its text. */
function measureText(view: ViewNode, node: Node) {
  const mostLines = Number(view.props.numberOfLines) || Infinity;
  const isBroken = !isField(view) || view.props.multiline === true;
  node.setMeasureFunc((room, mode, highest, heightMode) => {
    const all = breakLines(view, isBroken && mode !== MeasureMode.Undefined ? room : Infinity);
    const lines = all.slice(0, mostLines);
    // Rounded up to whole pixels, or the text would need a second line.
    const width = Math.ceil(Math.max(...lines.map((line) => line.width)) * 2) / 2;
    const isFull =
      mode === MeasureMode.Exactly || (mode === MeasureMode.AtMost && (all.length > 1 || width > room));
    const height = lines.reduce((sum, line) => sum + line.height, 0);
    return {
      width: isFull ? room : width,
      height: heightMode === MeasureMode.Undefined ? height : Math.min(height, highest),
    };
  });
}

interface Laid {
  view: ViewNode;
  node: Node;
  children: Laid[];
}

function toNode(view: ViewNode, size: Size): Laid {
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
    node.setWidth(size.width);
    node.setHeight(size.height);
  }

  const isDrawing = view.name.startsWith('RNSVG');
  const children =
    isText(view) || isField(view) || isDrawing ? [] : shownChildren(view).map((child) => toNode(child, size));
  for (const [index, child] of children.entries()) node.insertChild(child.node, index);
  if (isText(view) || isField(view)) measureText(view, node);
  return { view, node, children };
}

const WINDOW_CORNER = { left: 0, top: 0, scrolled: { x: 0, y: 0 } };

/** The position of every shown view, by its tag. `offsets` says how far each list is scrolled. */
export function layOut(roots: ViewNode[], size: Size, offsets: Map<number, { x: number; y: number }>) {
  const window = yoga.Node.createWithConfig(config);
  const laid = roots.map((root) => toNode(root, size));
  for (const [index, { node }] of laid.entries()) window.insertChild(node, index);
  window.calculateLayout(size.width, size.height);

  const boxes = new Map<number, Box>();
  function place({ view, node, children }: Laid, outer: Pick<Box, 'left' | 'top' | 'scrolled'>) {
    const { left: x, top: y, width, height } = node.getComputedLayout();
    // A dialog has a window of its own.
    const { left, top, scrolled } = isModal(view)
      ? WINDOW_CORNER
      : { left: outer.left + x, top: outer.top + y, scrolled: outer.scrolled };
    const room = [Edge.Left, Edge.Right].reduce(
      (rest, side) => rest - node.getComputedPadding(side) - node.getComputedBorder(side),
      width,
    );
    boxes.set(view.tag, { x, y, width, height, left, top, scrolled, room });
    const by = offsets.get(view.tag) ?? { x: 0, y: 0 };
    const inner = {
      left: left - by.x,
      top: top - by.y,
      scrolled: { x: scrolled.x + by.x, y: scrolled.y + by.y },
    };
    for (const child of children) place(child, inner);
  }
  for (const root of laid) place(root, WINDOW_CORNER);
  window.freeRecursive();
  return boxes;
}
