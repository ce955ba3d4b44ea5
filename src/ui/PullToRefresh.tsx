import { PullControl, type PullControlProps } from '@/platform/PullControl';
import { COLORS, type ColorName } from './theme';

type Props = Omit<PullControlProps, 'color'> & { color?: ColorName };

/** The `refreshControl` for scroll views and lists. Also works in browsers. */
export function PullToRefresh({ color = 'BLUE_DARK', ...control }: Props) {
  return <PullControl {...control} color={COLORS[color]} />;
}
