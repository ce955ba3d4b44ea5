/** The page size of all product lists in the catalogue. */
export const PAGE_SIZE = 20;
