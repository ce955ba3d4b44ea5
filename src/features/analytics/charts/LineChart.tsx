import { StyleSheet } from 'react-native';
import { Circle, G, Path } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';
import { ChartFrame } from './ChartFrame';
import { axisTicks, type ChartPoint } from './chartGeometry';
import { useGlide } from './useGlide';

/** Room above and below the plot, so that dots on its edge aren't cut off. */
const BLEED = 6;

export function LineChart({ name, points }: { name: string; points: ChartPoint[] }) {
  const ticks = axisTicks(points.map(({ y }) => y));
  const parts = useGlide(points.map(({ y }) => Math.max(y, 0) / Math.max(...ticks)));

  return (
    <ChartFrame name={name} points={points} ticks={ticks}>
      {({ width, height }) => {
        const dots = parts.map((part, column) => ({
          x: (width * (column + 0.5)) / parts.length,
          y: height * (1 - part),
        }));
        const [first] = dots;
        if (!first) return null;
        const line = `M${dots.map(({ x, y }) => `${x} ${y}`).join('L')}`;
        return (
          <Svg width={width} height={height + 2 * BLEED} style={styles.canvas}>
            <G transform={`translate(0 ${BLEED})`}>
              <Path d={`${line}V${height}H${first.x}Z`} fill={COLORS.BLUE_LIGHT} fillOpacity={0.16} />
              {dots.length === 1 && (
                // A single day gives no line but only a dot, so mark it with a dashed line down to the axis.
                <Path
                  d={`${line}V${height}`}
                  stroke={COLORS.BLUE_LIGHT}
                  strokeWidth={2}
                  strokeDasharray="4 4"
                />
              )}
              <Path d={line} fill="none" stroke={COLORS.BLUE} strokeWidth={2.5} strokeLinejoin="round" />
              {dots.map(({ x, y }) => (
                <Circle
                  key={x}
                  cx={x}
                  cy={y}
                  r={4}
                  fill={COLORS.WHITE}
                  stroke={COLORS.BLUE}
                  strokeWidth={2}
                />
              ))}
            </G>
          </Svg>
        );
      }}
    </ChartFrame>
  );
}

const styles = StyleSheet.create({ canvas: { position: 'absolute', top: -BLEED } });
