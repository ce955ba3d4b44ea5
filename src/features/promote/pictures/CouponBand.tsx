import { StyleSheet, View } from 'react-native';
import { Path } from '@/platform/svg';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

/** How far the band moves to the right for each pixel down. */
const LEAN = Math.tan((8 * Math.PI) / 180);
/** Where the band's edges meet the top of the card, as fractions of the window's width. */
const LEFT = 0.05;
const RIGHT = 0.806;

interface Props {
  window: number;
  /** The yellow stripe across the band. `top` is measured from the top of the card. */
  stripe: { top: number; height: number };
}

/** The dark, slanted band over a coupon's picture, on which its texts can be read. */
export function CouponBand({ window, stripe }: Props) {
  const between = (top: number, bottom: number) => {
    const [left, right] = [LEFT * window, RIGHT * window];
    return `M${left + LEAN * top} ${top}H${right + LEAN * top}L${right + LEAN * bottom} ${bottom}H${left + LEAN * bottom}Z`;
  };
  return (
    <View style={StyleSheet.absoluteFill}>
      <Svg width={window} height={window}>
        <Path d={between(0, window)} fill={COLORS.BLACK_80} />
        <Path d={between(stripe.top, stripe.top + stripe.height)} fill={COLORS.YELLOW} />
      </Svg>
    </View>
  );
}
