/*
 * Draws a parcel above an open hand in one colour, on a 28 by 30 grid shown at half size by
 * default.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/**
 * `color` becomes the fill of the Svg; neither path sets a fill, so both inherit it.
 */
export function PromotionTagIcon({ width = 14, height = 15, color = COLORS.BLACK, ...rest }: SvgProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 28 30" fill={color} {...rest}>
      <Path d="M9.5 1.5h3v5.25c0 .6.65.95 1.15.6l1.6-1.05 1.6 1.05c.5.35 1.15 0 1.15-.6V1.5h3c1.1 0 2 .9 2 2v10c0 1.1-.9 2-2 2h-11.5c-1.1 0-2-.9-2-2v-10c0-1.1.9-2 2-2Z" />
      <Path d="M1.5 18.5h3c.6 0 1 .4 1 1v8c0 .6-.4 1-1 1h-3c-.6 0-1-.4-1-1v-8c0-.6.4-1 1-1ZM7.5 19.4c1.7-1.2 3.9-1.2 5.6-.2l1.4.8h3.6c1.3 0 2.2 1 2.1 2.2l4-2.3c1.1-.6 2.4-.3 3 .7.6 1 .3 2.2-.7 2.9l-7 4.1c-.8.5-1.8.7-2.7.6l-7-.9-2.3.1v-8Z" />
    </Svg>
  );
}
