import type { ImageContentFit } from 'expo-image';
import { Image, type ImageStyle, type StyleProp } from 'react-native';

export interface CapturablePictureProps {
  /** An address, or a picture that comes with the app. */
  source: string | number;
  contentFit: ImageContentFit;
  accessible: boolean;
  accessibilityLabel: string;
  /** A browser would wait until the card comes into sight, which a hidden one never does. */
  loading: 'eager';
  style?: StyleProp<ImageStyle>;
  onLoad: () => void;
  onError: () => void;
}

/**
 * A picture on a card that is captured. From Android 9 on, expo-image keeps its pictures in the graphics chip's
 * memory, and a capture that meets one of them fails.
 */
export function CapturablePicture({
  source,
  contentFit,
  loading: _,
  style,
  ...rest
}: CapturablePictureProps) {
  const uri = typeof source === 'number' ? Image.resolveAssetSource(source).uri : source;
  return (
    <Image
      {...rest}
      source={{ uri }}
      // Or the capture would take it half faded in.
      fadeDuration={0}
      style={[style, { objectFit: contentFit }]}
    />
  );
}
