/*
 * Paints a shop front in a box of 206 by 137, from back to front: the body, the awning over its
 * top edge, then the shared letters.
 */
import { G, Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { KIROVO_LETTERS } from './parts/letters';
import { Svg } from './parts/Svg';

interface Props extends SvgProps {
  /**
   * Fills both the body and the awning.
   */
  firstColor?: string;
  /**
   * Outlines the awning and strokes the letters, so it has to differ from firstColor for them to
   * be seen.
   */
  secondColor?: string;
}

/** A shop whose board carries the name: the shop in the first colour, stripes and letters in the second. */
export function KirovoLogo({
  width = 206,
  height = 137,
  firstColor = COLORS.WHITE,
  secondColor = COLORS.BLUE,
  ...rest
}: Props) {
  // The scallops of the awning meet at y 44 and dip to 62, while the body starts at 52. The
  // outline of 6 closes the narrow gaps left between them.
  return (
    <Svg width={width} height={height} viewBox="0 0 206 137" {...rest}>
      <Path d="M14 52h178v67a18 18 0 0 1-18 18H32a18 18 0 0 1-18-18V52Z" fill={firstColor} />
      <Path
        d="M32 0h142a14 14 0 0 1 13.2 9.3L205 40a20.3 18 0 0 1-40.8 4 20.4 18 0 0 1-40.8 0 20.4 18 0 0 1-40.8 0 20.4 18 0 0 1-40.8 0A20.3 18 0 0 1 1 40L18.8 9.3A14 14 0 0 1 32 0Z"
        fill={firstColor}
        stroke={secondColor}
        strokeWidth={6}
        strokeLinejoin="round"
      />
      <G transform="translate(27 78) scale(0.93)">
        <Path
          d={KIROVO_LETTERS}
          fill="none"
          stroke={secondColor}
          strokeWidth={8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </Svg>
  );
}
