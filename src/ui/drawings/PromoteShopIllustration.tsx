/*
 * Draws a tilted megaphone over a disc on a 160 grid, later shapes covering earlier ones. Callers
 * can recolour the horn and the disc; the other parts keep their theme colours.
 */
import { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

interface Props extends SvgProps {
  /**
   * Colours only the horn, not the handle, body or rim.
   */
  pathFill?: string;
  /**
   * Colours the disc behind.
   */
  circleFill?: string;
}

/** A megaphone before a disc. */
export function PromoteShopIllustration({
  width = 160,
  height = 160,
  pathFill = COLORS.BLUE,
  circleFill = COLORS.YELLOW,
  ...rest
}: Props) {
  // The group turns 16 degrees anticlockwise about (80, 84), which lifts the horn's mouth. The
  // three sound lines stand outside it, so after a change of angle they must be placed again.
  return (
    <Svg width={width} height={height} viewBox="0 0 160 160" fill="none" {...rest}>
      <Circle cx={76} cy={82} r={58} fill={circleFill} />
      <G transform="rotate(-16 80 84)">
        <Path d="M46 98h20l7 30a7 7 0 0 1-6.8 8.6H60a7 7 0 0 1-6.8-5.3L46 98Z" fill={COLORS.BLUE_LIGHT} />
        <Path d="M60 64h10l40-25c4-2.5 9 .4 9 5v80c0 4.6-5 7.5-9 5L70 104H60V64Z" fill={pathFill} />
        <Path d="M42 62h26v44H42a12 12 0 0 1-12-12V74a12 12 0 0 1 12-12Z" fill={COLORS.PINK} />
        <Rect x={113} y={34} width={13} height={100} rx={6.5} fill={COLORS.BLUE_LIGHT} />
        <Path d="M82 74l18-11" stroke={COLORS.WHITE} strokeWidth={5} strokeLinecap="round" />
      </G>
      <Path
        d="M136 42l9-9M143 62l13-4M143 84l12 3"
        stroke={COLORS.PINK}
        strokeWidth={6}
        strokeLinecap="round"
      />
    </Svg>
  );
}
