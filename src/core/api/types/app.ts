/** Text key to the text of each language. */
export type Strings = Record<string, Partial<Record<string, string>>>;

export interface AppUpdate {
  latestVersion: number | string;
  updateType: string;
}

/** The campaign that brought a retailer here, or the news that they have signed up. */
export type UtmLeadBody =
  { utmParametersUri: string; platform: 'B2B_APP' } | { event: 'SIGN_UP'; meta: { id: string | number } };

/** Its id comes bare or wrapped. */
export interface UtmLead {
  _id?: string;
  data?: { _id?: string } | null;
}
