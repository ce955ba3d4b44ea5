/** One of the shops of the signed-in retailer, from the sign-in answer. */
export interface Shop {
  code: string | number;
  store_name?: string;
  store_type?: number | string;
  phone_number?: string | number;
  alternatePhoneNumber?: string;
  whatsappNumber?: string;
  address?: { street_address?: string; zip_code?: string | number };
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
