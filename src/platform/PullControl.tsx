import type { ReactNode } from 'react';
import { RefreshControl, type StyleProp, type ViewStyle } from 'react-native';

export interface PullControlProps {
  refreshing: boolean;
  onRefresh: () => void;
  color: string;
  /** A scroll view puts itself inside its refresh control, and hands it its style. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Hears a scroll view being pulled down from its top. */
export function PullControl({ color, ...control }: PullControlProps) {
  return <RefreshControl {...control} colors={[color]} />;
}
