import type { Download, StorageAnswer } from './downloads';
import { download } from './files';

/** Browsers need no permission to download. */
export async function askForStorage(_reason: { title: string; message: string }): Promise<StorageAnswer> {
  return 'granted';
}

/** Downloads the content first: a link to another site would open the file, and a missing file would go unnoticed. */
export async function saveToDownloads(url: string, { name }: Download): Promise<boolean> {
  const content = await download(url, '');
  if (!content) return false;
  const link = document.createElement('a');
  link.href = content;
  link.download = name;
  link.click();
  return true;
}
