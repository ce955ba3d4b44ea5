/** The first letters of the first and the last word. Names in other scripts than the Latin have none. */
export function getInitials(name = ''): string {
  const letters = name.match(/\b\w/g) ?? [];
  const ends = letters.length > 1 ? [letters[0], letters.at(-1)] : letters;
  return ends.join('').toUpperCase();
}

/** A name as a part of a link: "ganesh-kirana-sons". */
export function getSEOFriendlyURL(name = ''): string {
  return name
    .trim()
    .toLowerCase()
    .replace(/[^a-z0-9\s:]/g, ' ')
    .replace(/\s{2,}/g, ' ')
    .replace(/\s/g, '-');
}

interface CustomerAddress {
  flatNumber?: string | null;
  buildingName?: string | null;
  streetName?: string | null;
  localityName?: string | null;
  landmark?: string | null;
  googleAddress?: string | null;
}

/** A customer's address in one line. */
export function getAddressString(address?: CustomerAddress | null): string {
  const { flatNumber, buildingName, streetName, localityName, landmark, googleAddress } = address ?? {};
  return [flatNumber, buildingName, streetName, localityName, landmark, googleAddress]
    .map((part) => part?.trim())
    .filter(Boolean)
    .join(', ');
}

/** An id for what exists only on this phone. */
export const genUid = () => `${Date.now()}.${Math.random()}`;
