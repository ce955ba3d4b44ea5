import { Config } from '@/core/config';

/** The id in the link of an online video, free of whatever else the link holds. Null when it has none. */
export function extractVideoId(link?: string | null): string | null {
  return /v=([\w-]*)/.exec(link ?? '')?.[1] || null;
}

export const youtube = {
  /** The address of a video's still picture. */
  videoThumbnail: (videoId: string) =>
    `${Config.VIDEO_PICTURES_URL}/vi/${encodeURIComponent(videoId)}/hqdefault.jpg`,
};
