import { useRef, useState } from 'react';

/**
 * The values of a form whose record may be reloaded while it is open. Fields that the retailer has edited keep the
 * edit, all others show the record's new value.
 */
export function useEdits<Fields extends object>(loaded: Fields) {
  const [edits, setEdits] = useState<Partial<Fields>>({});
  // A ref, since a save that finishes must see the edits made after it began.
  const latest = useRef(edits);

  function hold(changed: Partial<Fields>) {
    latest.current = changed;
    setEdits(changed);
  }

  const edit = (changes: Partial<Fields>) => hold({ ...latest.current, ...changes });

  /** Removes the edits that were saved. A field that was edited again during the save stays an edit. */
  function markSaved(saved: Partial<Fields>) {
    const unsaved = Object.entries(latest.current).filter(
      ([field, value]) => saved[field as keyof Fields] !== value,
    );
    hold(Object.fromEntries(unsaved) as Partial<Fields>);
  }

  /** Whether there are unsaved edits, so that the form has to stay open after a save. */
  const hasEdits = () => Object.keys(latest.current).length > 0;

  return { values: { ...loaded, ...edits } as Fields, edits, edit, markSaved, hasEdits };
}
