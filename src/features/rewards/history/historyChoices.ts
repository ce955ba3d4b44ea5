const FIRST_YEAR = 2023;
const MONTHS = ['JAN', 'FEB', 'MAR', 'APR', 'MAY', 'JUN', 'JUL', 'AUG', 'SEP', 'OCT', 'NOV', 'DEC'];

export const monthData = MONTHS.map((displayName, index) => ({ id: index + 1, displayName }));

/** The years since the marketplace introduced coins, the oldest first. */
export const yearsUntil = (lastYear: number) =>
  Array.from({ length: lastYear - FIRST_YEAR + 1 }, (_, index) => ({
    id: FIRST_YEAR + index,
    displayName: String(FIRST_YEAR + index),
  }));
