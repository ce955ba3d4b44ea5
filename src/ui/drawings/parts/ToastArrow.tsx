import { Path, type SvgProps } from '@/platform/svg';
import { Svg } from './Svg';

interface Props extends SvgProps {
  side: 'left' | 'right';
  points: 'up' | 'down';
}

const UP =
  'M7.25 5.7a1 1 0 0 1 1.5 0l5 5.9c.55.65.1 1.65-.75 1.65h-2.75V21a1.25 1.25 0 0 1-1.25 1.25H7A1.25 1.25 0 0 1 5.75 21v-7.75H3c-.85 0-1.3-1-.75-1.65l5-5.9Z';

/** One of the two arrows of the coins toast. */
export function ToastArrow({ side, points, ...rest }: Props) {
  return (
    <Svg viewBox="0 0 28 28" {...rest}>
      <Path
        d={UP}
        transform={`translate(${side === 'left' ? 0 : 12} ${points === 'up' ? 0 : 28}) scale(1 ${points === 'up' ? 1 : -1})`}
      />
    </Svg>
  );
}
