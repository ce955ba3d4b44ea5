import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { DrawnCard } from '@/core/hooks/useCardCapture';
import { CardContext } from './cardContext';

interface Props {
  /** From `useCardCapture`. */
  card: DrawnCard;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The part of a page that `useCardCapture` captures as a picture. */
export function CapturableCard({ card, style, children }: Props) {
  return (
    <CardContext value={card}>
      <View ref={(view) => card.setView(view)} collapsable={false} style={style}>
        {children}
      </View>
    </CardContext>
  );
}
