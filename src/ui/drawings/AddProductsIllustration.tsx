/*
 * Draws a bottle, a box and a fruit standing in a crate marked with a plus. The goods are painted
 * first and the crate afterwards, which makes them look as if they stand inside it.
 */
import { Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { PERSON } from './parts/palette';
import { Svg } from './parts/Svg';

/** A crate full of groceries. */
export function AddProductsIllustration(props: SvgProps) {
  // The goods end at y 50 to 52, below the crate's upper edge at y 46, so no gap shows under them.
  // Moving the crate down means lengthening them too.
  return (
    <Svg width={82} height={82} viewBox="0 0 82 82" fill="none" {...props}>
      <Path d="M14 20h9l3 9v22H11V29l3-9Z" fill={COLORS.BLUE_LIGHT} />
      <Rect x={13} y={11} width={11} height={8} rx={2} fill={COLORS.PINK} />
      <Rect x={11} y={32} width={15} height={9} fill={COLORS.WHITE} />
      <Rect x={29} y={8} width={24} height={44} rx={3} fill={COLORS.YELLOW} />
      <Path d="M29 14h24" stroke={COLORS.PINK} strokeWidth={4} />
      <Path d="M36 27h10" stroke={COLORS.BLUE} strokeWidth={5} strokeLinecap="round" />
      <Path d="M64 29c-4-3-11-1-11 7v14h22V36c0-8-7-10-11-7Z" fill={COLORS.RED_NEW} />
      <Path d="M64 29c0-4 1-6.5 3-8.5" stroke={PERSON.HAIR} strokeWidth={3} strokeLinecap="round" />
      <Path d="M66 24c1.5-5 6-6.5 11-5.5-1 5-6 7.5-11 5.500Z" fill={COLORS.GREEN_DARK} />
      <Path d="M7 46h68l-5 27a5 5 0 0 1-5 4H17a5 5 0 0 1-5-4L7 46Z" fill={COLORS.BLUE} />
      <Rect x={3} y={42} width={76} height={9} rx={4.5} fill={COLORS.BLUE_LIGHT} />
      <Path d="M41 57v13M34.5 63.500h13" stroke={COLORS.WHITE} strokeWidth={5} strokeLinecap="round" />
    </Svg>
  );
}
