import { markAsOwn, mayBeFetched } from './pictureSources';

const READ_WITHIN_MS = 30_000;

async function read(url: string): Promise<Blob | null> {
  const request = new AbortController();
  const limit = setTimeout(() => request.abort(), READ_WITHIN_MS);
  try {
    const response = await fetch(url, { signal: request.signal });
    return response.ok ? await response.blob() : null;
  } catch {
    return null;
  } finally {
    clearTimeout(limit);
  }
}

let fetched: string | null = null;

/** Browsers have no temporary files, so the content is kept under an object URL, which only this page can read. */
export async function download(url: string, _extension: string): Promise<string | null> {
  const content = mayBeFetched(url) ? await read(url) : null;
  if (fetched) URL.revokeObjectURL(fetched);
  fetched = content && markAsOwn(URL.createObjectURL(content));
  return fetched;
}

/** The address of a captured picture contains the picture itself. */
export async function isThere(_uri: string): Promise<boolean> {
  return true;
}

export async function discard(uri: string): Promise<void> {
  URL.revokeObjectURL(uri);
}

export async function discardAll(): Promise<void> {}

/** A browser goes on with the page after a photo was taken. */
export async function unfetchedPhotos(): Promise<string[]> {
  return [];
}

export async function readBase64(uri: string): Promise<string | null> {
  const content = await read(uri);
  if (!content) return null;
  return new Promise((resolve) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '');
    reader.onerror = () => resolve(null);
    reader.readAsDataURL(content);
  });
}

export async function sizeOf(uri: string): Promise<number | null> {
  return (await read(uri))?.size ?? null;
}
