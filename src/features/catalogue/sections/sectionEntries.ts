import type { CategoryId } from '@/core/api/types/catalogue';

export interface Section {
  categoryId: CategoryId;
  displayName: string;
}

/** The position of a section on its page. */
export interface SectionEntry {
  /** The index of the section. */
  key: number;
  label: string;
  /** Measured from the top of the first section. */
  y: number;
  height: number;
  /** True for the section at the top of the visible area. */
  onView: boolean;
  /** The sub-category's id. */
  routeKey: string;
}

/** The entries of all sections with a known height. `heights` has the `routeKey` as its key. */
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

/** The section at the top of the visible area for this scroll position. */
export const sectionAt = (entries: SectionEntry[], offsetY: number) =>
  entries.findLast(({ y }) => y <= Math.max(0, Math.round(offsetY)));
