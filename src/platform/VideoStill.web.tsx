import type { ReactElement } from 'react';
import type { VideoStillProps } from './VideoStill';

/** A paused video shows the frame given by the time in its address. */
export function VideoStill({ url, atSeconds }: VideoStillProps): ReactElement | null {
  return (
    <video
      src={`${url}#t=${atSeconds}`}
      aria-hidden
      tabIndex={-1}
      muted
      preload="metadata"
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        objectFit: 'cover',
        pointerEvents: 'none',
      }}
    />
  );
}
