/*
 * Draws the vector pictures of the referral feature: three steps on a pale disc, and a line icon
 * for choosing a contact. The step pictures share `OnDisc` and so use its 62 by 62 coordinates,
 * with the centre at 31, 31. Later shapes cover earlier ones, so their order matters. The coins,
 * for example, have centres at 38, 25 and 25, 36, about 17 apart with a radius of 13, so the
 * second overlaps the first.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect, type SvgProps } from '@/platform/svg';
import { LineIcon } from '@/ui/drawings/parts/LineIcon';
import { COIN } from '@/ui/drawings/parts/palette';
import { Svg } from '@/ui/drawings/parts/Svg';
import { COLORS } from '@/ui/theme';

/**
 * The disc comes before the children, otherwise it would hide them. Shapes inherit no fill and
 * round line ends from the root, so a path with only a stroke stays an outline.
 */
function OnDisc({ children }: { children: ReactNode }) {
  return (
    <Svg width={62} height={62} viewBox="0 0 62 62" fill="none" strokeLinecap="round" strokeLinejoin="round">
      <Circle cx={31} cy={31} r={31} fill={COLORS.GREEN_LIGHTER} />
      {children}
    </Svg>
  );
}

/** A trophy with a star. */
export const ReferStepOneIcon = () => (
  <OnDisc>
    <Path d="M21 20h-6c0 7 3 10 8 10M41 20h6c0 7-3 10-8 10M31 37v7" stroke={COIN.RIM} strokeWidth={3} />
    <Path d="M21 15h20v12a10 10 0 0 1-20 0Z" fill={COIN.GOLD} />
    <Rect x={23} y={43} width={16} height={5} rx={2} fill={COLORS.BLUE} />
    <Path d="M31 19l2 4 4.4.6-3.2 3.1.8 4.4-4-2.1-4 2.1.8-4.4-3.2-3.1 4.4-.6Z" fill={COLORS.WHITE} />
  </OnDisc>
);

/** An envelope with a letter. */
export const ReferStepTwoIcon = () => (
  <OnDisc>
    <Path d="M14 27l17-13 17 13v18H14Z" fill={COLORS.BLUE_DARK} />
    <Rect x={19} y={16} width={24} height={24} rx={2} fill={COLORS.WHITE} />
    <Path d="M24 22h14M24 27h10" stroke={COLORS.PINK} strokeWidth={2} />
    <Path d="M14 27l17 11 17-11v18a2 2 0 0 1-2 2H16a2 2 0 0 1-2-2Z" fill={COLORS.BLUE_LIGHT} />
  </OnDisc>
);

/** Two rupee coins. */
export const ReferStepThreeIcon = () => (
  <OnDisc>
    {['38 25', '25 36'].map((place) => (
      <G key={place} transform={`translate(${place})`}>
        <Circle r={13} fill={COIN.RIM} />
        <Circle r={10.5} fill={COIN.FACE} />
        <Path d="M-4-5h8M-4-1.5h8M-4-5h2a3.4 3.4 0 0 1 0 6.8h-2L2 6" stroke={COIN.RIM} strokeWidth={1.7} />
      </G>
    ))}
  </OnDisc>
);

/**
 * The caller's props go to `LineIcon`, so colour and size are set from outside. The short lines
 * from x 3 to 6 cross the cover's left edge at x 5.
 */
export function PhoneBookIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Rect x={5} y={3} width={15} height={18} rx={2.5} />
      <Circle cx={12.5} cy={10} r={2.5} />
      <Path d="M8.5 17a4.2 4.2 0 0 1 8 0M3 8h3M3 16h3" />
    </LineIcon>
  );
}
