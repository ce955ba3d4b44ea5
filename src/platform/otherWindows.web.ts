/** Hears what another window of the app has stored; null is a value that it has removed. Returns the way to stop. */
export function onStoredElsewhere(hear: (key: string, value: string | null) => void): () => void {
  const listen = ({ key, newValue }: StorageEvent) => key !== null && hear(key, newValue);
  window.addEventListener('storage', listen);
  return () => window.removeEventListener('storage', listen);
}

/** From the first page: the address of this one may name something that only the last shop has. */
export const startAnew = (): void => window.location.replace('/');
