import { StyleSheet, View } from 'react-native';
import { Line } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

/** A dotted line that fills the gap in a row. It is an SVG, since Android can't draw a dotted border on one side. */
export function DottedRule() {
  return (
    <View style={styles.gap}>
      <Svg width="100%" height={2} style={StyleSheet.absoluteFill}>
        <Line x1={0} y1={1} x2="100%" y2={1} stroke={COLORS.GREY_LIGHT_3} strokeDasharray="2 3" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ gap: { flex: 1, height: 2 } });
