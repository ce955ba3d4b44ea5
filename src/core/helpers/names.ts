/** The first letters of the first and the last word. Empty for a name that isn't in Latin script. */
export function getInitials(name?: string | null): string {
  const letters = name?.match(/\b\w/g) ?? [];
  const ends = letters.length > 1 ? [letters[0], letters.at(-1)] : letters;
  return ends.join('').toUpperCase();
}

/** A name for use in a link, such as "ganesh-kirana-sons". */
export function getSEOFriendlyURL(name?: string | null): string {
  return (name ?? '')
    .trim()
    .toLowerCase()
    .replace(/[^a-z0-9\s:]/g, ' ')
    .replace(/\s{2,}/g, ' ')
    .replace(/\s/g, '-');
}
