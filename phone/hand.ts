import type { Clock } from './clock';
import type { ViewManager } from './viewManager';
import {
  type Box,
  isField,
  isInvisible,
  isModal,
  isScrolled,
  STATUS_BAR,
  shownChildren,
  textOf,
  type ViewNode,
  WINDOW,
} from './viewTree';

type Words = string | RegExp;

/** A view that can be seen, and those around it, the innermost first. */
interface Seen {
  node: ViewNode;
  around: ViewNode[];
}

/** A screen comes within this time, or not at all. */
const PATIENCE_MS = 10_000;
const PRESS_MS = 70;
/** A press has done its work when the screen that it opens has slid in. */
const AFTER_PRESS_MS = 500;

const holds = (text: unknown, words: Words) =>
  typeof text === 'string' &&
  (typeof words === 'string' ? text.toLowerCase().includes(words.toLowerCase()) : words.test(text));
const is = (name: string, words: Words) => (typeof words === 'string' ? name === words : words.test(name));

const CONTROLS = ['button', 'tab', 'switch', 'checkbox', 'radio', 'link', 'menuitem'];
const roleOf = ({ props }: ViewNode) => props.role ?? props.accessibilityRole ?? '';
const isOff = ({ props }: ViewNode) => props.accessibilityState?.disabled === true;
const isControl = (node: ViewNode) => node.props.accessible === true && CONTROLS.includes(roleOf(node));

/** What a screen reader says: the view's label, or all the words in it. */
export function nameOf(node: ViewNode): string {
  const words = (each: ViewNode): string[] => {
    const label = each.props.accessibilityLabel;
    if (label) return [label];
    if (each.name === 'RCTText') return [textOf(each)];
    return shownChildren(each).flatMap(words);
  };
  return words(node).join(' ').replace(/\s+/g, ' ').trim();
}

/** Uses the app as its retailer does, by what can be seen and touched. */
export class Hand {
  constructor(
    private readonly clock: Clock,
    readonly views: ViewManager,
    private readonly emit: (event: string) => void,
  ) {}

  /** What the finger and the eye meet: the page, or the dialog that lies over it. */
  #inFront(): ViewNode[] {
    const dialogs = [...everyShown(this.views.roots)].filter(isModal);
    return dialogs.length > 0 ? dialogs.slice(-1) : this.views.roots;
  }

  /** Everything in front, also what has to be scrolled to. */
  #seen(): Seen[] {
    const seen: Seen[] = [];
    const look = (node: ViewNode, around: ViewNode[]) => {
      if (isInvisible(node)) return;
      seen.push({ node, around });
      for (const child of shownChildren(node)) look(child, [node, ...around]);
    };
    for (const node of this.#inFront()) look(node, []);
    return seen;
  }

  /** All texts on the page. */
  texts(): string[] {
    return this.#seen().flatMap(({ node }) => (node.name === 'RCTText' ? [textOf(node)] : []));
  }

  /** Lets some time pass. */
  wait(ms: number) {
    return this.clock.pass(ms);
  }

  /** Waits for something on the page with these words. */
  async see(words: Words) {
    await this.#find(`see ${words}`, ({ node }) =>
      node.name === 'RCTText'
        ? holds(textOf(node), words)
        : holds(node.props.accessibilityLabel, words) || holds(node.props.placeholder, words),
    );
  }

  /** Presses a control by its whole name, or by a pattern. */
  async tap(name: Words) {
    const found = await this.#find(
      `tap ${name}`,
      ({ node }) => isControl(node) && !isOff(node) && is(nameOf(node), name),
    );
    await this.press(found.node);
  }

  /** The controls on the page that can be pressed. */
  controls(): ViewNode[] {
    return this.#seen().flatMap(({ node }) => (isControl(node) && !isOff(node) ? [node] : []));
  }

  /** Scrolls to a view and presses it. */
  async press(node: ViewNode) {
    await this.tapAt(...(await this.reach(node)));
  }

  /** Touches a point of the window, and whatever lies uppermost there. */
  async tapAt(x: number, y: number) {
    this.touch(x, y);
    await this.clock.pass(AFTER_PRESS_MS);
  }

  async touch(x: number, y: number) {
    let target: ViewNode | null = null;
    for (const node of this.#inFront()) target = this.#under(node, x, y) ?? target;
    if (!target) return;
    const { tag } = target;
    const { left, top } = this.views.boxOf(target);
    const touch = (isDown: boolean) => {
      const one = {
        identifier: 0,
        target: tag,
        pageX: x,
        pageY: y,
        locationX: x - left,
        locationY: y - top,
        timestamp: this.clock.now,
        force: 1,
      };
      return {
        ...one,
        touches: isDown ? [one] : [],
        changedTouches: [one],
        targetTouches: isDown ? [one] : [],
      };
    };
    this.views.tell(target, 'topTouchStart', touch(true), true);
    await this.clock.pass(PRESS_MS);
    this.views.tell(target, 'topTouchEnd', touch(false), true);
  }

  /** Types into a field, found by its label or placeholder, in place of what it holds. */
  async type(name: Words, text: string) {
    const { node } = await this.#find(
      `type into ${name}`,
      ({ node }) =>
        isField(node) && (holds(node.props.accessibilityLabel, name) || holds(node.props.placeholder, name)),
    );
    this.views.tell(node, 'topFocus', {}, true);
    this.views.tell(node, 'topChange', { text, eventCount: this.clock.now }, true);
    this.views.tell(node, 'topEndEditing', { text }, true);
    await this.clock.pass(AFTER_PRESS_MS);
  }

  /** The phone's back button. */
  async back() {
    const [front] = this.#inFront();
    // An open dialog gets it alone.
    if (front && isModal(front)) this.views.tell(front, 'topRequestClose', {}, true);
    else this.emit('hardwareBackPress');
    await this.clock.pass(AFTER_PRESS_MS);
  }

  /** Scrolls until the middle of a view can be touched, and gives that point. */
  async reach(node: ViewNode): Promise<[number, number]> {
    const around = this.#seen().find((seen) => seen.node.tag === node.tag)?.around ?? [];
    for (const frame of around.filter(isScrolled)) {
      const [x, y] = middleOf(this.views.boxOf(node));
      const box = this.views.boxOf(frame);
      if (isIn(box, x, y) && isIn(PAGE, x, y)) continue;
      const [middleX, middleY] = middleOf(box);
      const by = this.views.scrolled.get(frame.tag) ?? { x: 0, y: 0 };
      this.views.scrollTo(frame, by.x + x - middleX, by.y + y - middleY);
      await this.clock.pass(100);
    }
    return middleOf(this.views.boxOf(node));
  }

  /** What a finger meets first: the uppermost view there, or a part of it. */
  #under(node: ViewNode, x: number, y: number): ViewNode | null {
    const { pointerEvents, hitSlop, overflow } = node.props;
    if (pointerEvents === 'none') return null;
    const box = this.views.boxOf(node);
    const isClipped = overflow === 'hidden' || isScrolled(node);
    if (pointerEvents !== 'box-only' && (!isClipped || isIn(box, x, y))) {
      const parts = shownChildren(node).toSorted((a, b) => (a.props.zIndex ?? 0) - (b.props.zIndex ?? 0));
      for (const part of parts.reverse()) {
        const hit = this.#under(part, x, y);
        if (hit) return hit;
      }
    }
    if (pointerEvents === 'box-none') return null;
    const { left = 0, top = 0, right = 0, bottom = 0 } = hitSlop ?? {};
    const reach = {
      left: box.left - left,
      top: box.top - top,
      width: box.width + left + right,
      height: box.height + top + bottom,
    };
    return isIn(reach, x, y) ? node : null;
  }

  async #find(what: string, isWanted: (seen: Seen) => boolean): Promise<Seen> {
    let looked = -1;
    let found: Seen | undefined;
    await this.clock.pass(PATIENCE_MS, () => {
      if (looked === this.views.changes) return false;
      looked = this.views.changes;
      found = this.#seen().find(isWanted);
      return found !== undefined;
    });
    if (found) return found;
    const shown = this.texts().join(' | ').slice(0, 1500);
    throw new Error(`There is nothing to ${what}. The page shows: ${shown}`);
  }
}

function* everyShown(nodes: ViewNode[]): Generator<ViewNode> {
  for (const node of nodes) {
    yield node;
    yield* everyShown(shownChildren(node));
  }
}

type Area = Pick<Box, 'left' | 'top' | 'width' | 'height'>;

const PAGE: Area = { left: 0, top: STATUS_BAR, width: WINDOW.width, height: WINDOW.height - STATUS_BAR };
const middleOf = ({ left, top, width, height }: Area): [number, number] => [
  left + width / 2,
  top + height / 2,
];
const isIn = ({ left, top, width, height }: Area, x: number, y: number) =>
  x >= left && x < left + width && y >= top && y < top + height;
