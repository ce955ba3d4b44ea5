/** The texts by key and language. */
export type Strings = Record<string, Partial<Record<string, string>>>;

export interface AppUpdate {
  latestVersion: number | string;
  updateType: string;
}

/** The campaign that brought a retailer, or the news that the retailer has signed up. */
export type UtmLeadBody =
  { utmParametersUri: string; platform: 'B2B_APP' } | { event: 'SIGN_UP'; meta: { id: string | number } };

/** Some servers wrap the id in `data`. */
export interface UtmLead {
  _id?: string;
  data?: { _id?: string } | null;
}
