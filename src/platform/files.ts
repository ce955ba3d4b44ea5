/** Temporary files of the app. Where something fails there is no file, and the answer is null. */

let count = 0;

/** Fetches an address into a file and gives the file's address. */
export async function download(url: string, extension: string): Promise<string | null> {
  count += 1;
  try {
    const { File, Paths } = await import('expo-file-system');
    const destination = new File(Paths.cache, `${Date.now()}-${count}.${extension}`);
    return (await File.downloadFileAsync(url, destination)).uri;
  } catch {
    return null;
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

export async function remove(uri: string): Promise<void> {
  try {
    const { File } = await import('expo-file-system');
    new File(uri).delete();
  } catch {
    // The phone empties the cache when it needs the room.
  }
}
