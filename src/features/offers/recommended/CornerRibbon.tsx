import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Rect, Stop } from '@/platform/svg';
import { AppText } from '@/ui/AppText';
import { Svg } from '@/ui/drawings/parts/Svg';

const HEIGHT = 24;
const LOOKS = {
  green: { from: '#007922', to: '#00B633', ink: 'WHITE' },
  gold: { from: '#FF961C', to: '#F9ED32', ink: 'BLACK' },
} as const;

interface Props {
  label: string;
  look: keyof typeof LOOKS;
  /** The distance of the ribbon's middle from the top and left edges. */
  inset?: number;
}

/** A ribbon across the top left corner of its box, which has to clip its content. */
export function CornerRibbon({ label, look, inset = 24 }: Props) {
  const id = useId();
  const { from, to, ink } = LOOKS[look];
  const width = inset * 3 + 2 * HEIGHT;
  return (
    <View style={[styles.ribbon, { width, left: inset - width / 2, top: inset - HEIGHT / 2 }]}>
      <View style={StyleSheet.absoluteFill}>
        <Svg width={width} height={HEIGHT}>
          <Defs>
            <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0">
              <Stop offset="0" stopColor={from} />
              <Stop offset="1" stopColor={to} />
            </LinearGradient>
          </Defs>
          <Rect width={width} height={HEIGHT} fill={`url(#${id})`} />
        </Svg>
      </View>
      <AppText
        size={label.length > inset / 3.5 ? 'XS' : 'MD'}
        weight="BOLD"
        color={ink}
        align="center"
        numberOfLines={1}
      >
        {label}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  ribbon: {
    position: 'absolute',
    height: HEIGHT,
    justifyContent: 'center',
    transform: [{ rotate: '-45deg' }],
  },
});
