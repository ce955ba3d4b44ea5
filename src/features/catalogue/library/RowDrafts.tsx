import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import type { VariantEntry } from './variantEntries';

/** What was ticked and typed for a product, and the product as it was then. */
interface Draft {
  builtFrom: string;
  variants: VariantEntry[];
}

const Drafts = createContext(new Map<number, Draft>());

/** Stands around a list of the library: what is typed in its rows is there again when they were scrolled away. */
export function RowDrafts({ children }: { children: ReactNode }) {
  const [drafts] = useState(() => new Map<number, Draft>());
  return <Drafts value={drafts}>{children}</Drafts>;
}

/** The state of a row, which begins from what the list still holds for it. */
export function useRowDraft(productId: number, begin: () => Draft) {
  const drafts = useContext(Drafts);
  const [draft, setDraft] = useState(() => drafts.get(productId) ?? begin());
  useEffect(() => void drafts.set(productId, draft), [drafts, productId, draft]);
  return [draft, setDraft] as const;
}
