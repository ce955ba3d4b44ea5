import { path } from '@/core/api/http';
import { Config } from '@/core/config';

/** The page that plays the video at once. Null without an id; one of dots alone would climb to another page. */
export function playerAddress(videoId?: string | null): string | null {
  if (!videoId || /^\.+$/.test(videoId)) return null;
  return `${Config.VIDEO_PLAYER_URL}${path`/${videoId}`}?autoplay=1&playsinline=1`;
}
