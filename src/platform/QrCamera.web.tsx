import { useEffect, useEffectEvent, useRef } from 'react';
import type { QrCameraProps } from './QrCamera';

const LOOK_EVERY_MS = 200;
const FILLING = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'cover',
} as const;

/** Doesn't use expo-camera, which in a browser downloads its decoder from the internet. */
export function QrCamera({ onRead, onUnavailable }: QrCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const read = useEffectEvent(onRead);
  const giveUp = useEffectEvent(onUnavailable);

  useEffect(() => {
    if (!video.current) return;
    const shown = new AbortController();
    watch(video.current, shown.signal, (data) => read({ data })).catch((error: Error) => {
      if (!shown.signal.aborted) giveUp(error.name === 'NotAllowedError' ? 'no permission' : 'failed');
    });
    return () => shown.abort();
  }, []);

  return <video ref={video} muted playsInline style={FILLING} />;
}

/** Shows the camera in the video element and calls `onCode` for each code in view, until the signal aborts. */
async function watch(video: HTMLVideoElement, signal: AbortSignal, onCode: (text: string) => void) {
  const { default: decode } = await import('jsqr');
  const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
  const release = () => {
    for (const track of stream.getTracks()) track.stop();
  };
  if (signal.aborted) return release();

  const canvas = document.createElement('canvas');
  const context = canvas.getContext('2d', { willReadFrequently: true });
  const looking = setInterval(() => {
    const { videoWidth: width, videoHeight: height } = video;
    if (!context || width === 0) return;
    Object.assign(canvas, { width, height });
    context.drawImage(video, 0, 0);
    const code = decode(context.getImageData(0, 0, width, height).data, width, height);
    if (code?.data) onCode(code.data);
  }, LOOK_EVERY_MS);
  signal.addEventListener('abort', () => {
    clearInterval(looking);
    release();
  });
  video.srcObject = stream;
  await video.play();
}
