/** A page of a list from the main server, with the total number of rows. */
export interface MonolithPage<T> {
  count: number;
  results: T[];
  next?: string | null;
}

/** A page of a list from the newer services. `next` is the path of the next page, missing on the last one. */
export interface SOAPage<T> {
  data: T[];
  next?: string | null;
}
