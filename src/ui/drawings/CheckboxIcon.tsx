/*
 * Draws a checkbox purely from the caller's checked value, with no state or press handling of its
 * own.
 */
import { Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';
import { Tick } from './parts/Tick';

interface Props extends SvgProps {
  checked: boolean;
  color?: string;
  /**
   * Colours the outline of the empty box and has no effect while checked is true.
   */
  ringColor?: string;
}

export function CheckboxIcon({
  width = 24,
  height = 24,
  checked,
  color = COLORS.BLUE,
  ringColor = COLORS.GREY,
  ...rest
}: Props) {
  // Half of the 1.5 stroke falls outside the empty box, so its edge lies at 2.75 - 0.75 = 2, the
  // same as the filled box, and toggling does not change the size.
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" {...rest}>
      {checked ? (
        <>
          <Rect x={2} y={2} width={20} height={20} rx={5} fill={color} />
          <Tick />
        </>
      ) : (
        <Rect
          x={2.75}
          y={2.75}
          width={18.5}
          height={18.5}
          rx={4.25}
          fill={COLORS.WHITE}
          stroke={ringColor}
          strokeWidth={1.5}
        />
      )}
    </Svg>
  );
}
