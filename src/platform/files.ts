import { markAsOwn, mayBeFetched } from './pictureSources';

/** Temporary files of the app. All functions return null on a failure. */

let count = 0;
let running = 0;

/**
 * Downloads an address to a file and returns the file's address. The app that a file is shared with reads it at an
 * unknown time, so the file is kept until the next download, even across restarts.
 */
export async function download(url: string, extension: string): Promise<string | null> {
  if (!mayBeFetched(url)) return null;
  const isAlone = running === 0;
  running += 1;
  count += 1;
  const name = `${Date.now()}-${count}.${extension}`;
  try {
    const { Directory, File, Paths } = await import('expo-file-system');
    const folder = new Directory(Paths.cache, 'fetched');
    if (isAlone && folder.exists) folder.delete();
    folder.create({ idempotent: true });
    return markAsOwn((await File.downloadFileAsync(url, new File(folder, name))).uri);
  } catch {
    return null;
  } finally {
    running -= 1;
  }
}

/** The content of a file in base64. */
export async function readBase64(uri: string): Promise<string | null> {
  try {
    const { File } = await import('expo-file-system');
    return await new File(uri).base64();
  } catch {
    return null;
  }
}

/** The size of a file in bytes. */
export async function sizeOf(uri: string): Promise<number | null> {
  try {
    const { File } = await import('expo-file-system');
    return new File(uri).size;
  } catch {
    return null;
  }
}
