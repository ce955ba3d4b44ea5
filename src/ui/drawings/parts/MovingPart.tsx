import type { ReactNode } from 'react';
import { Animated, StyleSheet, type ViewStyle } from 'react-native';

/** The inputs that all moving pictures share. */
export interface MovingPictureProps {
  width?: number;
  height?: number;
  /** While false the picture stands still. */
  playing?: boolean;
}

interface Props {
  style: Animated.WithAnimatedObject<Pick<ViewStyle, 'opacity' | 'transform'>>;
  children: ReactNode;
}

/** One layer of a moving picture. It fills the picture's box. */
export function MovingPart({ style, children }: Props) {
  return <Animated.View style={[StyleSheet.absoluteFill, style]}>{children}</Animated.View>;
}
