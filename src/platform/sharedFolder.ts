const SHARED_FOR_MS = 3_600_000;

/** The addresses of pictures that pages offer to share again and again. They are kept while the app runs. */
export const offeredPictures = new Set<string>();

/**
 * The folder for pictures that other apps get. They read a picture at an unknown time, so it is kept for an hour, even
 * across restarts.
 */
export async function sharedFolder() {
  const { Directory, File, Paths } = await import('expo-file-system');
  const folder = new Directory(Paths.cache, 'shared');
  folder.create({ idempotent: true });
  for (const file of folder.list()) {
    if (!(file instanceof File) || offeredPictures.has(file.uri)) continue;
    if (Date.now() - (file.modificationTime ?? 0) > SHARED_FOR_MS) file.delete();
  }
  return folder;
}
