import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import type { VariantEntry } from './variantEntries';

/** The selection and the prices typed for a product, and the product that they are based on. */
interface Draft {
  builtFrom: string;
  variants: VariantEntry[];
}

const Drafts = createContext(new Map<number, Draft>());

/**
 * Put a library list inside this component to keep what was typed in its rows while they are scrolled out of view.
 */
export function RowDrafts({ children }: { children: ReactNode }) {
  const [drafts] = useState(() => new Map<number, Draft>());
  return <Drafts value={drafts}>{children}</Drafts>;
}

/** The state of a row. If the row was shown before, it continues with the earlier state. */
export function useRowDraft(productId: number, begin: () => Draft) {
  const drafts = useContext(Drafts);
  const [draft, setDraft] = useState(() => drafts.get(productId) ?? begin());
  useEffect(() => void drafts.set(productId, draft), [drafts, productId, draft]);
  return [draft, setDraft] as const;
}
