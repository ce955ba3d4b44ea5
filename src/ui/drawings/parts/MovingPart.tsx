import { StyleSheet } from 'react-native';
import { LoopingView, type LoopingViewProps } from '@/platform/LoopingView';
import { useIsInFront } from '../../useIsInFront';

/** Props of all animated pictures. */
export interface MovingPictureProps {
  width?: number;
  height?: number;
  /** Pauses the animation when false. */
  playing?: boolean;
}

type Props = Omit<LoopingViewProps, 'playing' | 'restAt'> & Partial<LoopingViewProps>;

/**
 * A layer of a picture with an endless animation. Fills the picture unless it has a `style`. Pauses while it is out
 * of sight or its screen is covered.
 */
export function MovingPart({ playing = true, restAt = 0, style = StyleSheet.absoluteFill, ...part }: Props) {
  const isInFront = useIsInFront();
  return <LoopingView {...part} playing={playing && isInFront} restAt={restAt} style={style} />;
}
