import type { DeliveryAddress } from '@/core/api/types/orders';

type CustomerAddress = Omit<DeliveryAddress, 'location'>;

/** A customer's address in one line. */
export function getAddressString(address?: CustomerAddress | null): string {
  const { flatNumber, buildingName, streetName, localityName, landmark, googleAddress } = address ?? {};
  return [flatNumber, buildingName, streetName, localityName, landmark, googleAddress]
    .map((part) => part?.trim())
    .filter(Boolean)
    .join(', ');
}

export interface RetailerAddress extends CustomerAddress {
  locality?: string | null;
  address?: string | null;
}

/** A retailer's delivery address in one line. The servers have two names for two of its fields. */
export const getRetailerAddressString = (location?: RetailerAddress | null): string =>
  getAddressString({
    ...location,
    localityName: location?.localityName || location?.locality,
    googleAddress: location?.address || location?.googleAddress,
  });
