import type { Download, StorageAnswer } from './downloads';
import { download } from './files';

/** A browser asks nobody. */
export async function askForStorage(_reason: { title: string; message: string }): Promise<StorageAnswer> {
  return 'granted';
}

/** Fetched first: a link to another site would open the file, and never tell that it is missing. */
export async function saveToDownloads(url: string, { name }: Download): Promise<boolean> {
  const content = await download(url, '');
  if (!content) return false;
  const link = document.createElement('a');
  link.href = content;
  link.download = name;
  link.click();
  return true;
}
