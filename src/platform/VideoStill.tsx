import { Image } from 'expo-image';
import { createVideoPlayer, type VideoThumbnail } from 'expo-video';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

const LONGEST_SIDE = 400;

export interface VideoStillProps {
  url: string;
  atSeconds: number;
}

async function frameOf(url: string, atSeconds: number): Promise<VideoThumbnail | null> {
  const player = createVideoPlayer(url);
  try {
    const limits = { maxWidth: LONGEST_SIDE, maxHeight: LONGEST_SIDE };
    return (await player.generateThumbnailsAsync([atSeconds], limits))[0] ?? null;
  } catch {
    // The video may play even if its frame can't be read.
    return null;
  } finally {
    // Otherwise the player would continue to download the video.
    player.release();
  }
}

/** A frame of a video that fills its container. Empty if the frame can't be read. */
export function VideoStill({ url, atSeconds }: VideoStillProps) {
  const [still, setStill] = useState<{ url: string; frame: VideoThumbnail | null }>();

  useEffect(() => {
    let isShown = true;
    void frameOf(url, atSeconds).then((frame) => isShown && setStill({ url, frame }));
    return () => {
      isShown = false;
    };
  }, [url, atSeconds]);

  if (still?.url !== url || !still.frame) return null;
  return <Image testID="still" source={still.frame} contentFit="cover" style={StyleSheet.absoluteFill} />;
}
