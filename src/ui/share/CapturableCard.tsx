import { Image, type ImageContentFit } from 'expo-image';
import { createContext, type ReactNode, useContext, useEffect, useId, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { DrawnCard } from '@/core/hooks/useCardCapture';

const CardContext = createContext<DrawnCard | null>(null);

interface Props {
  /** From `useCardCapture`. */
  card: DrawnCard;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The part of a page that is made into a picture. */
export function CapturableCard({ card, style, children }: Props) {
  return (
    <CardContext value={card}>
      <View ref={(view) => card.setView(view)} collapsable={false} style={style}>
        {children}
      </View>
    </CardContext>
  );
}

/** A remote picture on a card, which fills its parent. A capture of the card waits for it. */
export function CardImage({
  source,
  contentFit = 'cover',
}: {
  source: string;
  contentFit?: ImageContentFit;
}) {
  const card = useContext(CardContext);
  const id = useId() + source;
  const [attempt, setAttempt] = useState(0);

  useEffect(() => card?.awaitPicture(id, () => setAttempt((count) => count + 1)), [card, id]);

  return (
    <Image
      key={attempt}
      source={source}
      contentFit={contentFit}
      // A browser would wait until the card comes into sight, which a hidden one never does.
      loading="eager"
      style={StyleSheet.absoluteFill}
      onLoad={() => card?.hear(id, 'ready')}
      onError={() => card?.hear(id, 'failed')}
    />
  );
}
