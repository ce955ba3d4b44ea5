/** A view as the app has last described it. A change makes a new record; a view keeps its tag. */
export interface ViewNode {
  tag: number;
  name: string;
  props: ViewProps;
  /** What the app's own code knows the view by. */
  handle: unknown;
  children: ViewNode[];
}

/** Those that the phone itself looks at, as far as it does. Null takes a property back. */
export interface ViewProps {
  [name: string]: unknown;
  accessible?: boolean | null;
  accessibilityLabel?: string | null;
  accessibilityRole?: string | null;
  accessibilityState?: { disabled?: boolean; selected?: boolean; checked?: boolean | 'mixed' } | null;
  display?: string | null;
  focusable?: boolean | null;
  hitSlop?: { left?: number; top?: number; right?: number; bottom?: number } | null;
  overflow?: string | null;
  placeholder?: string | null;
  pointerEvents?: 'auto' | 'none' | 'box-none' | 'box-only' | null;
  role?: string | null;
  /** Of a piece of text, and of a field that the app fills itself. */
  text?: string | null;
  zIndex?: number | null;
}

/** Where a view lies: in its parent, and in the window. */
export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
  left: number;
  top: number;
}

export const WINDOW = { width: 360, height: 740 };
export const STATUS_BAR = 24;

export const isModal = ({ name }: ViewNode) => name === 'RCTModalHostView';
export const isText = ({ name }: ViewNode) => name === 'RCTText' || name === 'RCTSelectableText';
export const isField = ({ name }: ViewNode) => name === 'AndroidTextInput';
export const isPicture = ({ name }: ViewNode) =>
  name === 'RCTImageView' || name === 'ViewManagerAdapter_ExpoImage';
export const isScrolled = ({ name }: ViewNode) =>
  name === 'RCTScrollView' || name === 'AndroidHorizontalScrollView';

/** Of several tabs only one is active. */
const isHidden = ({ props }: ViewNode) => props.display === 'none' || props.activityState === 0;

/** Takes its room, but can't be seen. Opacity alone says nothing: an animation may have changed it since. */
export const isInvisible = ({ props }: ViewNode) => props.opacity === 0 && props.pointerEvents === 'none';

/** A view's parts as far as they can be seen: a page covers the ones below it in its stack. */
export function shownChildren({ name, children }: ViewNode): ViewNode[] {
  if (name !== 'RNSScreenStack') return children.filter((child) => !isHidden(child));
  const lowest = children.findLastIndex(({ props }) => props.stackPresentation !== 'transparentModal');
  return children.slice(Math.max(0, lowest));
}

export function textOf(node: ViewNode): string {
  return node.name === 'RCTRawText' ? (node.props.text ?? '') : node.children.map(textOf).join('');
}
