import { useRef, useState } from 'react';

/**
 * A form over a record that may change beneath it: a field that the retailer has edited keeps the edit, every
 * other one follows the record.
 */
export function useEdits<Fields extends object>(loaded: Fields) {
  const [edits, setEdits] = useState<Partial<Fields>>({});
  // A save that ends has to know what was edited after it began.
  const latest = useRef(edits);

  function hold(changed: Partial<Fields>) {
    latest.current = changed;
    setEdits(changed);
  }

  const edit = (changes: Partial<Fields>) => hold({ ...latest.current, ...changes });

  /** These values are the record's own now. What was typed while they travelled is still an edit. */
  function markSaved(saved: Partial<Fields>) {
    const unsaved = Object.entries(latest.current).filter(
      ([field, value]) => saved[field as keyof Fields] !== value,
    );
    hold(Object.fromEntries(unsaved) as Partial<Fields>);
  }

  /** A form that has unsaved edits stays open after a save. */
  const hasEdits = () => Object.keys(latest.current).length > 0;

  return { values: { ...loaded, ...edits } as Fields, edit, markSaved, hasEdits };
}
