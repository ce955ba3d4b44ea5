/** A page of a list of the main service: all there are, and the rows of this page. */
export interface MonolithPage<T> {
  count: number;
  results: T[];
  next?: string | null;
}

/** A page of a list of the newer services; `next` is the path of the next one, absent on the last. */
export interface SOAPage<T> {
  data: T[];
  next?: string | null;
}
