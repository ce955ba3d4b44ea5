import type { VideoPlayerProps } from './VideoPlayer';

export function VideoPlayer({ url, label, onLoad, onFail }: VideoPlayerProps) {
  return (
    // biome-ignore lint/a11y/useMediaCaption: a retailer's own recording has none
    <video
      src={url}
      aria-label={label}
      autoPlay
      controls
      playsInline
      style={{ position: 'absolute', width: '100%', height: '100%' }}
      onLoadedData={onLoad}
      onError={onFail}
    />
  );
}
