import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '@/ui/AppText';
import { COLORS, type ColorName, SPACERS } from '@/ui/theme';
import { MetricFigure } from './MetricFigure';
import { useAnalyticsStyles } from './useAnalyticsStyles';

export interface MetricTile {
  key: string;
  label: string;
  value: number | null | undefined;
  type?: 'CURRENCY';
}

interface Props {
  data: MetricTile[];
  textColor?: ColorName;
  borderColor?: ColorName;
  customStyles?: { containerStyles?: StyleProp<ViewStyle>; metricStyles?: StyleProp<ViewStyle> };
}

/** The main figures of a card, side by side. */
export function MetricTiles({ data, textColor = 'BLACK', borderColor = 'GREY_LIGHT', customStyles }: Props) {
  const { dottedBox } = useAnalyticsStyles();
  return (
    <View style={[styles.row, customStyles?.containerStyles]}>
      {data.map(({ key, label, value, type }) => (
        <View
          key={key}
          accessible
          role="group"
          style={[dottedBox, styles.tile, { borderColor: COLORS[borderColor] }, customStyles?.metricStyles]}
        >
          <MetricFigure value={value} type={type} size="XXL" color={textColor} align="center" />
          <AppText size="SM" color={textColor} align="center">
            {label}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: SPACERS[2] },
  tile: { flex: 1, paddingVertical: SPACERS[2], paddingHorizontal: 2 },
});
