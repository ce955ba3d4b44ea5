import type { UploadFile } from '@/core/api/uploadApi';
import { errorToast } from '@/core/helpers/errorToast';
import { discard, readBase64 } from '@/platform/files';
import type { PictureSource } from '@/platform/pictures';
import { askForVideoAccess, takeVideo, type Video } from '@/platform/videos';

const SHORTEST_SECONDS = 15;
const LONGEST_SECONDS = 60;
const MOST_BYTES = 10 * 1024 * 1024;

export type ShowDialog = (title: string, message: string) => void;

function howToAllow(source: PictureSource): string {
  const [permission, entry] = source === 'camera' ? ['camera', 'Camera'] : ['storage', 'Storage'];
  return [
    `You have denied ${permission} permission to the app! To manually allow the ${permission} permissions, please follow these steps:`,
    '',
    '1. Open the Settings app.',
    '2. Tap Apps.',
    `3. Tap the app that you want to grant ${permission} permission to. If you can't find it, tap See all apps.`,
    '4. Tap Permissions.',
    `5. Tap ${entry}.`,
    '6. Tap Allow.',
  ].join('\n');
}

/** Durations are rounded, since a recording that the camera stops after 60 seconds is a few frames longer. */
function faultOf({ seconds, bytes }: Video): string | null {
  if (seconds > 0 && Math.round(seconds) < SHORTEST_SECONDS)
    return 'Your video is too short. Make sure the video is at least 15 seconds long.';
  if (Math.round(seconds) > LONGEST_SECONDS)
    return 'Your video is too long. Make sure the video is no longer than 1 minute';
  return bytes > MOST_BYTES ? 'Your video size exceeds the limit of 10 MB.' : null;
}

/** Asks for permission to use the camera or library. If it is refused, a dialog or toast says so. */
export async function mayPickVideo(source: PictureSource, showDialog: ShowDialog): Promise<boolean> {
  const access = await askForVideoAccess(source);
  if (access.kind === 'refused') showDialog('Allow Permissions Manually', howToAllow(source));
  if (access.kind === 'failed') errorToast(access.message);
  return access.kind === 'granted';
}

/** Lets the retailer pick a video and checks it. Returns null if there is none, after telling what was wrong. */
export async function pickVideo(source: PictureSource, showDialog: ShowDialog): Promise<UploadFile | null> {
  const outcome = await takeVideo(source, LONGEST_SECONDS);
  if (outcome.kind === 'failed') errorToast(outcome.message);
  if (outcome.kind !== 'taken') return null;

  const { uri, fileName, type } = outcome.video;
  const fault = faultOf(outcome.video);
  const data = fault ? null : await readBase64(uri);
  void discard(uri);
  if (fault) showDialog('Video Not Uploaded', fault);
  else if (!data) errorToast();
  return data ? { data, fileName, type } : null;
}
