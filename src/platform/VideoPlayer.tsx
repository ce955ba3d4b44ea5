import { useVideoPlayer, type VideoPlayerStatus, VideoView } from 'expo-video';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

export interface VideoPlayerProps {
  url: string;
  /** For screen readers. */
  label: string;
  onLoad: () => void;
  onFail: () => void;
}

/** Plays a video file automatically, scaled to fit its container, with the platform's own controls. */
export function VideoPlayer({ url, label, onLoad, onFail }: VideoPlayerProps) {
  const player = useVideoPlayer(url, (fresh) => fresh.play());
  const reportStatus = useEffectEvent((status: VideoPlayerStatus) => {
    if (status === 'readyToPlay') onLoad();
    if (status === 'error') onFail();
  });

  useEffect(() => {
    const listening = player.addListener('statusChange', ({ status }) => reportStatus(status));
    // The player began to load when it was created, so its status may have changed already.
    reportStatus(player.status);
    return () => listening.remove();
  }, [player]);

  return (
    <VideoView
      player={player}
      accessibilityLabel={label}
      contentFit="contain"
      style={StyleSheet.absoluteFill}
    />
  );
}
