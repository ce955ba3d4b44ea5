export interface PlacePrediction {
  place_id: string;
  /** The place's full address. */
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

/** The best match comes first. An uninhabited place has none. */
export interface GeoAddresses {
  results: { formatted_address?: string | null }[];
}

export interface Serviceability {
  isServiceableByDeliveryPartner?: boolean | null;
}
