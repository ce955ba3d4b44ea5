import { Config } from '@/core/config';

/** Name to id. */
const ids = new Map<string, string>(
  Config.HELP_VIDEOS.split(',').map((entry: string) => entry.trim().split(':')),
);

/** The video that the settings name, or none. The demo marketplace plays one for every id. */
export const helpVideoId = (name: string, demoId = name): string =>
  ids.get(name) ?? (Config.FLAVOR === 'staging' ? demoId : '');
