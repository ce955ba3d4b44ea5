import { Image, type ImageContentFit, type ImageLoadEventData } from 'expo-image';
import { type ReactElement, useContext, useEffect, useId, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { CapturablePicture } from '@/platform/CapturablePicture';
import { PictureIcon } from './drawings/PictureIcon';
import { CardContext } from './share/cardContext';

/** An address, or a picture from the app's assets. */
type Source = string | number;

interface Props {
  source: Source | null | undefined;
  /** The name for screen readers. Empty for decoration, and if a text or control next to the picture names it. */
  label: string;
  /** Shown for a missing or broken picture: another address, a drawing, or null for an empty space. */
  placeholder?: string | ReactElement | null;
  contentFit?: ImageContentFit;
  style?: StyleProp<ImageStyle>;
  /** Called with the picture's own size, except on a `CapturableCard`. */
  onLoad?: (size?: { width: number; height: number }) => void;
  onError?: () => void;
}

/**
 * Every picture of the app. A capture of a `CapturableCard` waits for its pictures, and fails if one is broken that
 * has no placeholder.
 */
export function AppImage({
  source,
  label,
  placeholder,
  contentFit = 'cover',
  style,
  onLoad,
  onError,
}: Props) {
  const card = useContext(CardContext);
  const [attempt, setAttempt] = useState(0);
  const [broken, setBroken] = useState({ source, addresses: [] as Source[] });
  // Lists reuse their rows for other records, so forget the broken addresses when the source changes.
  if (broken.source !== source) setBroken({ source, addresses: [] });

  const choices = [source, typeof placeholder === 'string' ? placeholder : null];
  const [shown, next] = choices.filter((choice) => choice && !broken.addresses.includes(choice));
  const id = useId() + shown;
  /** The last attempt on a card that has failed. The next capture makes another one. */
  const [lostAttempt, setLostAttempt] = useState('');
  const isLost = lostAttempt === id + attempt;

  useEffect(() => {
    if (shown) return card?.awaitPicture(id, () => setAttempt((count) => count + 1));
  }, [card, id, shown]);

  if (!shown || isLost) {
    const name = label ? ({ accessible: true, role: 'img', 'aria-label': label } as const) : null;
    const hasDrawing = typeof placeholder === 'object';
    return (
      <View aria-hidden={!label} {...name} style={[styles.placeholder, style]}>
        {hasDrawing ? placeholder : <PictureIcon width="50%" height="50%" />}
      </View>
    );
  }

  const picture = {
    source: shown,
    contentFit,
    accessible: label !== '',
    accessibilityLabel: label,
    style,
    onLoad(event?: ImageLoadEventData) {
      card?.onPictureStatus(id, 'ready');
      if (shown === source) onLoad?.(event?.source);
    },
    onError() {
      // Customers keep what is captured, so a picture gets a second chance before its placeholder takes its place.
      if (card && next && attempt === 0) setAttempt(1);
      else if (card && !next) {
        card.onPictureStatus(id, 'failed');
        setLostAttempt(id + attempt);
      } else setBroken({ source, addresses: [...broken.addresses, shown] });
      if (shown === source) onError?.();
    },
  };
  if (card) return <CapturablePicture key={attempt} {...picture} loading="eager" />;
  return <Image {...picture} recyclingKey={String(shown)} loading="lazy" />;
}

const styles = StyleSheet.create({
  placeholder: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
