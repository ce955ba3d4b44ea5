import { Config } from '@/core/config';

/** Video id for each name. */
const ids = new Map<string, string>(
  Config.HELP_VIDEOS.split(',').map((entry: string) => entry.trim().split(':')),
);

/**
 * The id that the settings give for a help video, or an empty text. The demo marketplace plays a video for
 * any id.
 */
export const helpVideoId = (name: string, demoId = name): string =>
  ids.get(name) ?? (Config.FLAVOR === 'staging' ? demoId : '');
