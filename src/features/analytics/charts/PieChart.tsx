import { StyleSheet, View } from 'react-native';
import { formatMetric } from '@/core/helpers/numbers';
import { Path } from '@/platform/svg';
import { AppText } from '@/ui/AppText';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS, type ColorName, SPACERS } from '@/ui/theme';
import { type ChartPoint, pieSlices } from './chartGeometry';
import { useGlide } from './useGlide';

const RADIUS = 80;

export function PieChart({ name, slices }: { name: string; slices: (ChartPoint & { color: ColorName })[] }) {
  const [turns, ...values] = useGlide([1, ...slices.map(({ y }) => y)]);
  const outlines = pieSlices(values, RADIUS, turns);
  const labels = slices.map(({ x, y }) => `${x} ${formatMetric(y)}`);

  return (
    <View accessible role="img" aria-label={`${name}: ${labels.join(', ')}`} style={styles.chart}>
      <Svg width="100%" height={2 * RADIUS} viewBox={`${-RADIUS} ${-RADIUS} ${2 * RADIUS} ${2 * RADIUS}`}>
        {slices.map(({ x, color }, index) =>
          outlines[index] ? <Path key={x} d={outlines[index]} fill={COLORS[color]} /> : null,
        )}
      </Svg>
      <View style={styles.legend}>
        {slices.map(({ x, color }, index) => (
          <View key={x} style={styles.entry}>
            <View style={[styles.swatch, { backgroundColor: COLORS[color] }]} />
            <AppText size="SM" weight="BOLD">
              {labels[index]}
            </AppText>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: {
    width: 200,
    maxWidth: '100%',
    height: 250,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACERS[4],
    paddingHorizontal: SPACERS[2],
  },
  legend: { gap: SPACERS[1] },
  entry: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2] },
  swatch: { width: 12, height: 12, borderRadius: 3 },
});
