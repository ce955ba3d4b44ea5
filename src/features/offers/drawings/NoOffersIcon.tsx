import { Circle, Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from '@/ui/drawings/parts/LineIcon';
import { COLORS } from '@/ui/theme';

/** A pale price tag, for a list without offers. */
export function NoOffersIcon(props: SvgProps) {
  return (
    <LineIcon width={120} height={120} color={COLORS.GREY_LIGHT} strokeWidth={1} {...props}>
      <Path d="M3 5a2 2 0 0 1 2-2h6.5a2 2 0 0 1 1.4.6l8 8a2 2 0 0 1 0 2.8l-6.5 6.5a2 2 0 0 1-2.8 0l-8-8A2 2 0 0 1 3 11.5V5ZM12.5 8.750v7.5" />
      <Circle cx={6.75} cy={6.75} r={1} />
      <Circle cx={9.5} cy={12.5} r={1.25} />
      <Circle cx={15.5} cy={12.5} r={1.25} />
    </LineIcon>
  );
}
