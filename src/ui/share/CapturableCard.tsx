import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { DrawnCard } from '@/core/hooks/useCardCapture';
import { AppImage } from '../AppImage';
import { CardContext } from './cardContext';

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

/** A picture that fills its parent on a card. */
export function CardImage(props: { source: string; contentFit?: 'cover' | 'contain' }) {
  return <AppImage {...props} label="" style={StyleSheet.absoluteFill} />;
}
