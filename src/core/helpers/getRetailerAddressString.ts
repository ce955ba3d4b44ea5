export interface RetailerAddress {
  flatNumber?: string;
  buildingName?: string;
  streetName?: string;
  localityName?: string;
  locality?: string;
  landmark?: string;
  address?: string;
  googleAddress?: string;
}

/** The delivery address of a retailer in one line. The servers name two of its parts in two ways. */
export function getRetailerAddressString(location?: RetailerAddress | null): string {
  const { flatNumber, buildingName, streetName, localityName, landmark, address } = location ?? {};
  const locality = localityName || location?.locality;
  const place = address || location?.googleAddress;
  return [flatNumber, buildingName, streetName, locality, landmark, place]
    .map((part) => part?.trim())
    .filter(Boolean)
    .join(', ');
}
