import { Image, type ImageContentFit, type ImageLoadEventData } from 'expo-image';
import { type ReactElement, useContext, useEffect, useId, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { CapturablePicture } from '@/platform/CapturablePicture';
import { PictureIcon } from './drawings/PictureIcon';
import { CardContext } from './share/cardContext';

/** An address, or a picture that comes with the app. */
type Source = string | number;

interface Props {
  source: Source | null | undefined;
  /** What a screen reader says. Empty for decoration, and where the words or the control around it say it. */
  label: string;
  /** Stands for a missing or broken picture: another one's address, a drawing, or null to leave the room empty. */
  placeholder?: string | ReactElement | null;
  contentFit?: ImageContentFit;
  style?: StyleProp<ImageStyle>;
  /** Hears how large the picture itself is, but not on a card. */
  onLoad?: (size?: { width: number; height: number }) => void;
  onError?: () => void;
}

/**
 * Every picture of the app. On a `CapturableCard` the capture waits for it, and fails when it is broken: no
 * customer gets a placeholder for a picture that exists.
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
  // A list uses its rows again for other records.
  if (broken.source !== source) setBroken({ source, addresses: [] });

  const choices = [source, typeof placeholder === 'string' ? placeholder : null];
  const shown = choices.find((choice) => choice && !broken.addresses.includes(choice));
  const id = useId() + shown;

  useEffect(() => {
    if (shown) return card?.awaitPicture(id, () => setAttempt((count) => count + 1));
  }, [card, id, shown]);

  if (!shown) {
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
      card?.hear(id, 'ready');
      if (shown === source) onLoad?.(event?.source);
    },
    onError() {
      if (card) card.hear(id, 'failed');
      else setBroken({ source, addresses: [...broken.addresses, shown] });
      if (shown === source) onError?.();
    },
  };
  if (card) return <CapturablePicture key={attempt} {...picture} loading="eager" />;
  return <Image {...picture} recyclingKey={String(shown)} loading="lazy" />;
}

const styles = StyleSheet.create({
  placeholder: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
