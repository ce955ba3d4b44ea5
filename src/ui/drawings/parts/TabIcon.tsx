import { G, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../../theme';
import { Svg } from './Svg';

interface TabShape {
  path: string;
  /** A line that is partly covered by the shape. */
  behind?: string;
  lines?: string;
  /** White lines on the filled shape, which end before its edge. */
  activeLines?: string;
}

interface Props extends SvgProps {
  shape: TabShape;
  active?: boolean;
}

/** The base of the tab icons. The selected tab's icon is filled and slightly lower. */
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
