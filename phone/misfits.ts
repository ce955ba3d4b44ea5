import { breakLines, letterWidth, longestWord } from './letters';
import type { ViewManager } from './viewManager';
import { type Box, isField, isScrolled, isText, shownChildren, textOf, type ViewNode } from './views';

/** Finds what has no room on a page: texts, fields and buttons. */

/** A field has to show at least a price. */
const LEAST_TYPED = '000';
/** A line that may end in dots has to show at least this much. */
const LEAST_SHOWN = 'Abc';
/** Letters are a little narrower or wider on each phone. */
const SLACK = 1;

type Area = Pick<Box, 'left' | 'top' | 'width' | 'height'>;

const isInside = ({ left, top, width, height }: Area, outer: Area) =>
  left >= outer.left - SLACK &&
  top >= outer.top - SLACK &&
  left + width <= outer.left + outer.width + SLACK &&
  top + height <= outer.top + outer.height + SLACK;

const isPressed = ({ props }: ViewNode) =>
  props.accessible === true && props.onStartShouldSetResponder === true;
const isTurned = ({ props }: ViewNode) => /"rotate":"-?[1-9]/.test(JSON.stringify(props.transform ?? ''));

const FAR = 1_000_000;
/** What can be scrolled into sight in one direction still has to fit in the other. */
const scrolledArea = ({ name }: ViewNode, box: Box): Area =>
  name === 'AndroidHorizontalScrollView'
    ? { ...box, left: -FAR, width: 2 * FAR }
    : { ...box, top: -FAR, height: 2 * FAR };

function neededWidth(view: ViewNode): number {
  if (isField(view)) return letterWidth(LEAST_TYPED, view);
  const word = longestWord(view);
  return view.props.numberOfLines === 1 ? Math.min(word, letterWidth(LEAST_SHOWN, view)) : word;
}

function neededHeight(view: ViewNode, room: number): number {
  const lines = breakLines(view, room).slice(0, Number(view.props.numberOfLines) || Infinity);
  return lines.reduce((sum, { height }) => sum + height, 0);
}

/** Says what doesn't fit into these views: the page, or the dialog above it. */
export function findMisfits(views: ViewManager, front: ViewNode[]): string[] {
  const found: string[] = [];

  /** The view has to stay inside the areas: the window or a list, and the coloured boxes around the view. */
  function look(view: ViewNode, areas: Area[]) {
    const box = views.boxOf(view);
    const tell = (what: string) =>
      found.push(`“${view.props.accessibilityLabel || view.props.placeholder || textOf(view)}” ${what}`);

    if (isText(view) || isField(view)) {
      const width = neededWidth(view);
      if (width > box.room + SLACK) tell(`is ${box.room} wide and needs ${Math.ceil(width)}`);
    }
    if (isText(view)) {
      const height = neededHeight(view, box.room + SLACK);
      if (height > box.height + SLACK) tell(`is ${box.height} high and needs ${height}`);
    }
    if ((isText(view) || isField(view) || isPressed(view)) && !areas.every((area) => isInside(box, area)))
      tell('is partly outside of the window, or of the box around it');

    // The box of a turned view isn't where the view is drawn.
    if (isTurned(view)) return;
    let inner = areas;
    if (isScrolled(view)) inner = [scrolledArea(view, box)];
    else if (view.props.backgroundColor) inner = [...areas, box];
    // A badge may stick out of its box.
    for (const child of shownChildren(view))
      look(child, child.props.position === 'absolute' ? inner.slice(0, 1) : inner);
  }
  for (const view of front) look(view, [{ left: 0, top: 0, ...views.window }]);
  return found;
}
