/**
 * Calls back when another window of the app stores a value (or null, when it removes one). Returns a function that
 * stops it.
 */
export function onStoredElsewhere(onChange: (key: string, value: string | null) => void): () => void {
  const listen = ({ key, newValue }: StorageEvent) => key !== null && onChange(key, newValue);
  window.addEventListener('storage', listen);
  return () => window.removeEventListener('storage', listen);
}

/** Opens the first page instead of reloading, because the current address may belong to the previous shop. */
export const startAnew = (): void => window.location.replace('/');
