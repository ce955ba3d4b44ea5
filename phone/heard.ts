import { isField, isText, shownChildren, textOf, type ViewNode } from './views';

/** Finds what Android's screen reader never says on a page: texts that a name replaces, and names of filled fields. */
export function findUnheard(page: ViewNode[]): string[] {
  const found: string[] = [];
  const fields: ViewNode[] = [];
  const labels = new Set<unknown>();

  /** In a list, the name of a card or row is said in place of its texts. */
  function listen(view: ViewNode, rowName: string) {
    const { accessible, accessibilityLabel, importantForAccessibility, nativeID } = view.props;
    if (importantForAccessibility === 'no-hide-descendants') return;
    if (isField(view)) fields.push(view);
    if (isText(view)) {
      if (nativeID) labels.add(nativeID);
      const text = textOf(view);
      if (rowName && !rowName.includes(text)) found.push(`“${text}” is replaced by the name “${rowName}”`);
      return;
    }
    let name = rowName;
    // A control is read apart from its row. Its own name may well leave out a text.
    if (accessible) name = '';
    else if (accessibilityLabel && importantForAccessibility !== 'no') name = accessibilityLabel;
    for (const child of shownChildren(view)) listen(child, name);
  }
  for (const view of page) listen(view, '');

  for (const { props } of fields) {
    // The content of a field is said in place of its name, but together with its label and its placeholder.
    if (props.text && !props.placeholder && !labels.has(props.accessibilityLabelledBy))
      found.push(`the field with “${props.text}” has no label`);
  }
  return found;
}
