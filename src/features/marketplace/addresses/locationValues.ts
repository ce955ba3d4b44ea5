import type { LocationBody, LocationText, RetailerLocation } from '@/core/api/types/marketplace';

/** The fields of the form in display order, with their placeholders. */
export const LOCATION_FIELDS: [field: LocationText, placeholder: string][] = [
  ['pincode', 'pincode'],
  ['address', 'Address'],
  ['locality', 'Locality'],
  ['flatNumber', 'Flat Number'],
  ['buildingName', 'Building Name'],
  ['streetName', 'Street Name'],
  ['landmark', 'Landmark (optional)'],
  ['city', 'City'],
  ['state', 'State'],
  ['country', 'Country'],
];

/** The form's initial values, from the given location or for a new one. */
export function locationValues(location?: RetailerLocation): LocationBody {
  const texts = Object.fromEntries(LOCATION_FIELDS.map(([field]) => [field, location?.[field] ?? '']));
  return {
    ...(texts as Record<LocationText, string>),
    country: location?.country || 'India',
    latitude: location?.latitude ?? null,
    longitude: location?.longitude ?? null,
    isDefault: location?.isDefault,
  };
}

export const isComplete = (values: LocationBody) =>
  LOCATION_FIELDS.every(([field]) => field === 'landmark' || values[field] !== '');

/** Compares trimmed values, since the server may trim what it stores. */
export const readsAs = (location: RetailerLocation, values: LocationBody) =>
  LOCATION_FIELDS.every(([field]) => (location[field] ?? '').trim() === values[field].trim());
