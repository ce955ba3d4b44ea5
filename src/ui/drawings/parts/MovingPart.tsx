import { StyleSheet } from 'react-native';
import { LoopingView, type LoopingViewProps } from '@/platform/LoopingView';
import { useIsInFront } from '../../useIsInFront';

/** The inputs that all moving pictures share. */
export interface MovingPictureProps {
  width?: number;
  height?: number;
  /** While false the picture stands still. */
  playing?: boolean;
}

type Props = Omit<LoopingViewProps, 'playing' | 'restAt'> & Partial<LoopingViewProps>;

/**
 * Whatever moves without end: one layer of a picture, which fills the picture's box unless it has a style. It
 * rests out of sight, and while its screen is covered.
 */
export function MovingPart({ playing = true, restAt = 0, style = StyleSheet.absoluteFill, ...part }: Props) {
  const isInFront = useIsInFront();
  return <LoopingView {...part} playing={playing && isInFront} restAt={restAt} style={style} />;
}
