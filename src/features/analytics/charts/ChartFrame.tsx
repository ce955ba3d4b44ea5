import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatMetric } from '@/core/helpers/numbers';
import { AppText } from '@/ui/AppText';
import { COLORS, SPACERS } from '@/ui/theme';
import type { ChartPoint } from './chartGeometry';

const AXIS_WIDTH = 48;
const LABEL_HEIGHT = 16;

interface Props {
  /** The chart's name for screen readers, which also get its values. */
  name: string;
  points: ChartPoint[];
  ticks: number[];
  /** Draws the chart between the axes, where each point has a column of the same width. */
  children: (room: { width: number; height: number }) => ReactNode;
}

/** The axes of a chart in rupees. It fills its parent. */
export function ChartFrame({ name, points, ticks, children }: Props) {
  const [room, setRoom] = useState<{ width: number; height: number } | null>(null);
  const values = points.map(({ x, y }) => `${x} ₹${formatMetric(y)}`).join(', ');

  return (
    <View accessible role="img" aria-label={`${name}: ${values}`} style={styles.chart}>
      <View style={styles.plot} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}>
        {ticks.map((tick, index) => (
          <View key={tick} style={[styles.tick, { bottom: `${(100 * index) / (ticks.length - 1)}%` }]}>
            <AppText size="XS" color="BLACK_LIGHTER" align="right" numberOfLines={1} style={styles.value}>
              {`₹${formatMetric(tick).replace('.00', '')}`}
            </AppText>
            <View style={[styles.rule, index === 0 && styles.ground]} />
          </View>
        ))}
        {room && <View style={StyleSheet.absoluteFill}>{children(room)}</View>}
      </View>
      <View style={styles.columns}>
        {points.map(({ x }, column) => (
          <AppText
            // biome-ignore lint/suspicious/noArrayIndexKey: columns never move, and two may have the same label
            key={column}
            size="XS"
            weight="BOLD"
            color="BLACK_LIGHT"
            align="center"
            style={styles.label}
          >
            {x}
          </AppText>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { flex: 1, paddingTop: SPACERS[5], paddingLeft: AXIS_WIDTH },
  plot: { flex: 1 },
  tick: {
    position: 'absolute',
    left: -AXIS_WIDTH,
    right: 0,
    height: LABEL_HEIGHT,
    marginBottom: -LABEL_HEIGHT / 2,
    flexDirection: 'row',
    alignItems: 'center',
  },
  value: { width: AXIS_WIDTH, paddingRight: SPACERS[2] },
  rule: { flex: 1, height: 1, backgroundColor: COLORS.GREY_LIGHTER },
  ground: { backgroundColor: COLORS.GREY },
  columns: { flexDirection: 'row', paddingTop: SPACERS[2] },
  label: { flex: 1 },
});
