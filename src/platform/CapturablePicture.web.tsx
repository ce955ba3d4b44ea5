import { Image } from 'expo-image';
import type { CapturablePictureProps } from './CapturablePicture';

/** A browser captures every picture. */
export function CapturablePicture(picture: CapturablePictureProps) {
  return <Image {...picture} />;
}
