import { G, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../../theme';
import { Svg } from './Svg';

interface TabShape {
  path: string;
  /** A line that the shape partly covers. */
  behind?: string;
  lines?: string;
  /** The white lines on the filled shape: they end before its edge. */
  activeLines?: string;
}

interface Props extends SvgProps {
  shape: TabShape;
  active?: boolean;
}

/** What the drawings of the bottom tabs have in common. The one of the tab in focus is filled and stands lower. */
export function TabIcon({ width = 36, height = 36, shape, active = false, ...rest }: Props) {
  return (
    <Svg width={width} height={height} viewBox="0 0 32 32" fill="none" {...rest}>
      <G
        transform={active ? 'translate(0 4)' : undefined}
        stroke={COLORS.BLUE}
        strokeWidth={1.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        {shape.behind && <Path d={shape.behind} />}
        <Path d={shape.path} fill={active ? COLORS.BLUE : 'white'} />
        {!active && shape.lines && <Path d={shape.lines} />}
        {active && shape.activeLines && <Path d={shape.activeLines} stroke="white" strokeWidth={1.6} />}
      </G>
    </Svg>
  );
}
