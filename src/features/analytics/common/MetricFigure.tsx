import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatMetric } from '@/core/helpers/numbers';
import { AppText } from '@/ui/AppText';
import { type ColorName, FONTSIZE, type FontSizeName } from '@/ui/theme';
import { NO_FIGURE } from './figures';

/** Character widths in the heaviest weight, as fractions of the font size. */
const DIGIT_WIDTH = 0.6;
const MARK_WIDTH = 0.3;
const RUPEE_WIDTH = 0.7 * FONTSIZE.MD;

interface Props {
  value: number | null | undefined;
  type?: 'CURRENCY';
  size: FontSizeName;
  color: ColorName;
  align?: 'center';
}

/** A large figure on one line. Its font shrinks to fit, since a cut-off figure would be wrong. */
export function MetricFigure({ value, type, size, color, align }: Props) {
  const [room, setRoom] = useState(0);
  const figure = value ? formatMetric(value) : NO_FIGURE;
  const hasRupee = Boolean(value) && type === 'CURRENCY';
  const width = [...figure].reduce((sum, sign) => sum + (/[.,]/.test(sign) ? MARK_WIDTH : DIGIT_WIDTH), 0);
  const fitting = Math.floor((room - (hasRupee ? RUPEE_WIDTH : 0)) / width);
  const fontSize = room > 0 ? Math.min(FONTSIZE[size], fitting) : FONTSIZE[size];

  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      <AppText
        size={size}
        weight="BLACK"
        color={color}
        align={align}
        numberOfLines={1}
        style={[styles.line, { fontSize }]}
      >
        {hasRupee && (
          <AppText size="MD" weight="BLACK" color={color} style={styles.line}>
            ₹
          </AppText>
        )}
        {figure}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({ line: { lineHeight: 32, height: 32 } });
