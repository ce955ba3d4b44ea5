import { isOwn } from './pictureSources';

const SHARED_FOR_MS = 3_600_000;

/**
 * The folder for pictures that other apps get. They read a picture at an unknown time, so those of an earlier start of
 * the app are kept for an hour. Those of this start stay, since a page or an open sheet may offer them again.
 */
export async function sharedFolder() {
  const { Directory, File, Paths } = await import('expo-file-system');
  const folder = new Directory(Paths.cache, 'shared');
  folder.create({ idempotent: true });
  for (const file of folder.list()) {
    if (!(file instanceof File) || isOwn(file.uri)) continue;
    if (Date.now() - (file.modificationTime ?? 0) > SHARED_FOR_MS) file.delete();
  }
  return folder;
}
