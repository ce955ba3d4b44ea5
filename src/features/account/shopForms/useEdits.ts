import { useState } from 'react';

/**
 * A form over a record that may change beneath it: a field that the retailer has edited keeps the edit, every
 * other one follows the record.
 */
export function useEdits<Fields extends object>(loaded: Fields) {
  const [edits, setEdits] = useState<Partial<Fields>>({});

  const edit = (changes: Partial<Fields>) => setEdits((held) => ({ ...held, ...changes }));

  /** These values are the record's own now. What was typed while they travelled is still an edit. */
  function markSaved(saved: Partial<Fields>) {
    setEdits((held) => {
      const unsaved = Object.entries(held).filter(([field, value]) => saved[field as keyof Fields] !== value);
      return Object.fromEntries(unsaved) as Partial<Fields>;
    });
  }

  return { values: { ...loaded, ...edits } as Fields, edit, markSaved };
}
