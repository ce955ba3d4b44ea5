/** A shop of the retailer who is signed in. */
export interface Shop {
  code: string | number;
  store_name?: string | null;
  store_type?: number | string | null;
  phone_number?: string | number | null;
  alternatePhoneNumber?: string | null;
  whatsappNumber?: string | null;
  address?: { street_address?: string | null; zip_code?: string | number | null } | null;
}

/** The answer to a correct one-time password. */
export interface SignIn {
  token: string;
  refresh_token: string;
  access_token: string;
  retailer: { id: string | number };
  stores: Shop[];
  /** Whether the sign-in must be cancelled. */
  logout_user?: boolean;
}

export interface RefreshedTokens {
  access_token: string;
  refresh_token: string;
  /** Whether the session must end. */
  logout_user?: boolean;
}
