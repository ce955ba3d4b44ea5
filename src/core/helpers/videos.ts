import { Config } from '@/core/config';

/** The video id in the link of an online video, or null. */
export function extractVideoId(link?: string | null): string | null {
  return /v=([\w-]*)/.exec(link ?? '')?.[1] || null;
}

export const youtube = {
  /** The address of a video's preview picture. */
  videoThumbnail: (videoId: string) =>
    `${Config.VIDEO_PICTURES_URL}/vi/${encodeURIComponent(videoId)}/hqdefault.jpg`,
};
