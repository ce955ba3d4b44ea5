import type { DiscountJob } from '@/core/api/types/catalogue';
import type { Section } from '../sections/sectionEntries';

const MOST_PERCENT = 50;
const DECIMAL = /^(\d+\.?\d*|\.\d+)$/;

export interface DiscountRow extends Section {
  checked: boolean;
  /** In per cent, as typed or as sent by the server. */
  discountAmount: string | number;
}

/** Whether a percentage field accepts the text: empty, or a number above 0 and up to 50. */
export function isPercentage(text: string): boolean {
  return text === '' || (DECIMAL.test(text.trim()) && Number(text) > 0 && Number(text) <= MOST_PERCENT);
}

export const rowsOf = (subCategories: Section[], existing: DiscountJob['subCategories']) =>
  subCategories.map((subCategory): DiscountRow => {
    const entry = existing?.[subCategory.categoryId];
    return { ...subCategory, checked: !!entry, discountAmount: entry?.discount_amount ?? '' };
  });

/** Typing an amount checks the row, and emptying the field unchecks it. */
export const withAmount = (row: DiscountRow, text: string) => ({
  ...row,
  discountAmount: text,
  checked: text !== '',
});

export const checkAllSelected = (rows: DiscountRow[]) => rows.every(({ checked }) => checked);

export const withAllToggled = (rows: DiscountRow[]) =>
  checkAllSelected(rows)
    ? rows.map((row) => withAmount(row, ''))
    : rows.map((row) => ({ ...row, checked: true }));

/** The entries of the job: all checked rows that have an amount. */
export const entriesOf = (rows: DiscountRow[]) =>
  rows
    .filter(({ checked, discountAmount }) => checked && discountAmount !== '')
    .map(({ categoryId, discountAmount }) => ({ categoryCode: categoryId, discountAmount }));
