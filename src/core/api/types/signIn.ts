/** One of the shops of the signed-in retailer, from the sign-in answer. */
export interface Shop {
  code: string | number;
  store_name?: string | null;
  store_type?: number | string | null;
  phone_number?: string | number | null;
  alternatePhoneNumber?: string | null;
  whatsappNumber?: string | null;
  address?: { street_address?: string | null; zip_code?: string | number | null } | null;
}

/** What a correct one-time password opens. */
export interface SignIn {
  token: string;
  refresh_token: string;
  access_token: string;
  retailer: { id: string | number };
  stores: Shop[];
  /** True when the sign-in must be abandoned. */
  logout_user?: boolean;
}

export interface RefreshedTokens {
  access_token: string;
  refresh_token: string;
  /** True when the session must end. */
  logout_user?: boolean;
}
