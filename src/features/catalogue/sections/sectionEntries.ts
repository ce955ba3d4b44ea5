import type { CategoryId } from '@/core/api/types/catalogue';

export interface Section {
  categoryId: CategoryId;
  displayName: string;
}

/** Where a section stands on its page. */
export interface SectionEntry {
  /** Its position among the sections. */
  key: number;
  label: string;
  /** Counted from the first section. */
  y: number;
  height: number;
  /** It is the one at the top of the view. */
  onView: boolean;
  /** The sub-category's id. */
  routeKey: string;
}

/** The entries of the sections that have been laid out; `heights` are by `routeKey`. */
export function sectionEntries(
  sections: Section[],
  heights: Partial<Record<string, number>>,
  keyOnView: number,
): SectionEntry[] {
  const entries: SectionEntry[] = [];
  let y = 0;
  for (const [key, { categoryId, displayName }] of sections.entries()) {
    const routeKey = String(categoryId);
    const laidOut = heights[routeKey];
    if (laidOut === undefined) continue;
    const height = Math.floor(laidOut);
    entries.push({ key, label: displayName, y, height, onView: key === keyOnView, routeKey });
    y += height + 1;
  }
  return entries;
}

/** The section at the top of a view that is scrolled so far. */
export const sectionAt = (entries: SectionEntry[], offsetY: number) =>
  entries.findLast(({ y }) => y <= Math.max(0, Math.round(offsetY)));
