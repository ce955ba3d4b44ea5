import type { ReactNode } from 'react';
import { RefreshControl, type StyleProp, type ViewStyle } from 'react-native';

export interface PullControlProps {
  refreshing: boolean;
  onRefresh: () => void;
  color: string;
  /** A scroll view renders itself as a child of its refresh control, and passes its style on. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Lets the retailer refresh a scroll view by pulling it down. */
export function PullControl({ color, ...control }: PullControlProps) {
  return <RefreshControl {...control} colors={[color]} />;
}
