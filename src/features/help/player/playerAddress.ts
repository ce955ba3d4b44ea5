import { path } from '@/core/api/http';
import { Config } from '@/core/config';

/** The player's address with autoplay. Null without a valid id: an id of dots would change the path of the address. */
export function playerAddress(videoId?: string | null): string | null {
  if (!videoId || /^\.+$/.test(videoId)) return null;
  return `${Config.VIDEO_PLAYER_URL}${path`/${videoId}`}?autoplay=1&playsinline=1`;
}
