/** How many products a page of any list of the catalogue holds. */
export const PAGE_SIZE = 20;
