import { StyleSheet, View } from 'react-native';
import { formatMetric } from '@/core/helpers/numbers';
import { AppText } from '@/ui/AppText';
import { COLORS } from '@/ui/theme';
import { ChartFrame } from './ChartFrame';
import { axisTicks, type ChartPoint } from './chartGeometry';
import { useGlide } from './useGlide';

/** Keeps the bar of a small amount visible beside a large one. */
const LEAST_BAR_HEIGHT = 2;

export function BarChart({ name, points }: { name: string; points: ChartPoint[] }) {
  const ticks = axisTicks(points.map(({ y }) => y));
  const parts = useGlide(points.map(({ y }) => Math.max(y, 0) / Math.max(...ticks)));

  return (
    <ChartFrame name={name} points={points} ticks={ticks}>
      {({ height }) => (
        <View style={styles.columns}>
          {points.map(({ x, y }, column) => {
            const barHeight = y > 0 ? Math.max(LEAST_BAR_HEIGHT, height * (parts[column] ?? 0)) : 0;
            return (
              <View key={x} style={styles.column}>
                <View style={[styles.bar, { height: barHeight }]} />
                <AppText
                  size="SM"
                  weight="BOLD"
                  color="BLUE"
                  style={[styles.value, { bottom: barHeight + 2 }]}
                >
                  {`₹${formatMetric(y)}`}
                </AppText>
              </View>
            );
          })}
        </View>
      )}
    </ChartFrame>
  );
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  bar: { width: 44, borderTopLeftRadius: 6, borderTopRightRadius: 6, backgroundColor: COLORS.BLUE },
  value: { position: 'absolute', backgroundColor: COLORS.WHITE },
});
