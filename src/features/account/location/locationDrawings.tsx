import { Circle, Ellipse, Path, Rect, type SvgProps } from '@/platform/svg';
import { LineIcon } from '@/ui/drawings/parts/LineIcon';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

export function TargetIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Circle cx={12} cy={12} r={7} />
      <Circle cx={12} cy={12} r={2.5} fill={props.color} />
      <Path d="M12 2v3M12 19v3M2 12h3M19 12h3" />
    </LineIcon>
  );
}

/** A map pin with a shop. Its tip is at the middle of the lower edge. */
export function ShopPin(props: SvgProps) {
  return (
    <Svg viewBox="0 0 48 48" {...props}>
      <Ellipse cx={24} cy={46} rx={6} ry={2} fill={COLORS.BLACK} opacity={0.25} />
      <Path
        d="M24 47c10.5-10.5 16-19.5 16-29a16 16 0 1 0-32 0c0 9.5 5.5 18.5 16 29Z"
        fill={COLORS.BLUE}
        stroke={COLORS.WHITE}
        strokeWidth={1.5}
      />
      <Path d="M17 10.5h14l2.5 6.5h-19Z" fill={COLORS.YELLOW} />
      <Path d="M16.5 18.5h15V26h-5v-5h-5v5h-5Z" fill={COLORS.WHITE} />
    </Svg>
  );
}

/** A drawing of streets, for builds without a map service. */
export function StreetsPattern() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 360 360" preserveAspectRatio="xMidYMid slice" fill="none">
      <Rect width={360} height={360} fill={COLORS.BLUE_LIGHTER_1} />
      <Path d="M215 105l95-12 10 75-97 10ZM30 215l85-10 9 80-85 12Z" fill={COLORS.GREEN_LIGHT} />
      <Path
        d="M0 112 360 70M0 312l360-48M100 0l42 360M195 0l40 360M310 0l42 360M5 0l40 360"
        stroke={COLORS.WHITE}
        strokeWidth={10}
      />
      <Path d="M0 206l360-42" stroke={COLORS.BLUE_LIGHT_80} strokeWidth={16} />
    </Svg>
  );
}
