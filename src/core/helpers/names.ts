/** The first letters of the first and the last word. Names in other scripts than the Latin have none. */
export function getInitials(name?: string | null): string {
  const letters = name?.match(/\b\w/g) ?? [];
  const ends = letters.length > 1 ? [letters[0], letters.at(-1)] : letters;
  return ends.join('').toUpperCase();
}

/** A name as a part of a link: "ganesh-kirana-sons". */
export function getSEOFriendlyURL(name?: string | null): string {
  return (name ?? '')
    .trim()
    .toLowerCase()
    .replace(/[^a-z0-9\s:]/g, ' ')
    .replace(/\s{2,}/g, ' ')
    .replace(/\s/g, '-');
}
