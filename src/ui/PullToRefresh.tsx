import { PullControl, type PullControlProps } from '@/platform/PullControl';
import { COLORS, type ColorName } from './theme';

type Props = Omit<PullControlProps, 'color'> & { color?: ColorName };

/** The `refreshControl` of every scroll view and list that can be pulled down, on the phone and in a browser. */
export function PullToRefresh({ color = 'BLUE_DARK', ...control }: Props) {
  return <PullControl {...control} color={COLORS[color]} />;
}
