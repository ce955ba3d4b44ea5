import { Image } from 'expo-image';
import type { CapturablePictureProps } from './CapturablePicture';

/** In a browser every picture can be captured. */
export function CapturablePicture(picture: CapturablePictureProps) {
  return <Image {...picture} />;
}
