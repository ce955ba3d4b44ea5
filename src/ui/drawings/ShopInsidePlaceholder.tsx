/*
 * Draws two shelves of goods above a counter, as the content of PhotoPlaceholder.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { PhotoPlaceholder } from './parts/PhotoPlaceholder';

/** Shelves and a counter. */
export function ShopInsidePlaceholder(props: SvgProps) {
  // The goods stand on their shelves: their lower edges lie at y 34 and 56, just above the lines
  // at 36 and 58. The paler goods use the same blue at 0.45 opacity, which sets them back without
  // another colour.
  return (
    <PhotoPlaceholder {...props}>
      <Path d="M14 36h72M14 58h72" stroke={COLORS.BLUE_LIGHT} strokeWidth={3.5} strokeLinecap="round" />
      <Path
        d="M20 20h9v14h-9zM47 18h8v16h-8zM74 22h8v12h-8zM32 44h10v12H32zM60 41h8v15h-8z"
        fill={COLORS.BLUE_LIGHT}
      />
      <Path
        d="M33 24h10v10H33zM60 26h10v8H60zM18 45h9v11h-9zM47 46h9v10h-9zM73 46h9v10h-9z"
        fill={COLORS.BLUE_LIGHT}
        fillOpacity={0.45}
      />
      <Path d="M10 70a4 4 0 0 1 4-4h72a4 4 0 0 1 4 4v3H10v-3ZM14 75h72v25H14V75Z" fill={COLORS.BLUE} />
    </PhotoPlaceholder>
  );
}
