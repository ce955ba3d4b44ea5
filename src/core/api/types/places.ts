export interface PlacePrediction {
  place_id: string;
  /** The place with its whole address. */
  description?: string | null;
  structured_formatting?: { main_text?: string | null } | null;
}

export interface PlacePredictions {
  predictions: PlacePrediction[];
}

export interface PlaceDetails {
  result: {
    formatted_address?: string | null;
    geometry?: { location?: { lat?: number | null; lng?: number | null } | null } | null;
  };
}

/** The best one comes first. Where nobody lives there is none. */
export interface GeoAddresses {
  results: { formatted_address?: string | null }[];
}

export interface Serviceability {
  isServiceableByDeliveryPartner?: boolean | null;
}
