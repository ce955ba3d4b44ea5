/*
 * Draws the broken link as a scene in a box of 360 by 360: a cloud and a shadow behind, a plug and
 * a socket on two loose cables, and the phone in front. The painted parts end at about y 210,
 * which leaves some 150 units for the text. Moving a part below that would put it under the words.
 */
import { Ellipse, G, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A sad phone whose cable has come off. Its lower part is left free for a text laid over it. */
export function NoConnectionIllustration(props: SvgProps) {
  // The cable starts at y 186, behind the phone, so the phone must be painted after it. The phone
  // turns by -7 degrees around its own centre, 148 by 112, and its screen, crossed-out signal and
  // face turn with it. Plug and socket are both turned by 24 degrees, and pins and slots are both
  // 14 apart, so they look made for one another.
  return (
    <Svg width={360} height={360} viewBox="0 0 360 360" fill="none" {...props}>
      <Path
        d="M62 132c-8-40 22-74 62-70 16-26 62-36 90-12 40-14 82 14 82 56 22 20 18 58-8 76-20 14-196 18-216 2-20-14-22-38-10-52Z"
        fill={COLORS.BLUE_LIGHTER}
      />
      <Ellipse cx={172} cy={201} rx={118} ry={9} fill={COLORS.BLUE_LIGHT_80} />
      <Path
        d="M150 186c0 24 20 22 44 20 34-3 42-20 44-46"
        stroke={COLORS.BLUE_LIGHT}
        strokeWidth={6}
        strokeLinecap="round"
      />
      <G transform="rotate(24 240 146)">
        <Path d="M233 118v-14M247 118v-14" stroke={COLORS.GREY} strokeWidth={5} strokeLinecap="round" />
        <Path d="M224 118h32v12c0 11-6 20-16 22-10-2-16-11-16-22v-12Z" fill={COLORS.YELLOW} />
        <Path d="M224 118h32v7h-32z" fill={COLORS.BLUE} />
      </G>
      <Path d="M288 66c4-22 22-26 40-26" stroke={COLORS.BLUE_LIGHT} strokeWidth={6} strokeLinecap="round" />
      <G transform="rotate(24 276 86)">
        <Path d="M260 94h32V82c0-10-6-18-16-20-10 2-16 10-16 20v12Z" fill={COLORS.PINK} />
        <Path d="M269 94v-7M283 94v-7" stroke={COLORS.WHITE} strokeWidth={4} strokeLinecap="round" />
      </G>
      <Path d="M236 92l-9-8M249 80l-3-12" stroke={COLORS.BLUE} strokeWidth={4} strokeLinecap="round" />
      <G transform="rotate(-7 148 112)">
        <Rect x={102} y={28} width={92} height={168} rx={16} fill={COLORS.BLUE} />
        <Rect x={109} y={40} width={78} height={144} rx={8} fill={COLORS.WHITE} />
        <Path d="M140 34h16" stroke={COLORS.BLUE_LIGHT} strokeWidth={3} strokeLinecap="round" />
        <Path
          d="M122 82c14-14 38-14 52 0M131 93c9-9 25-9 34 0"
          stroke={COLORS.BLUE_LIGHT_80}
          strokeWidth={7}
          strokeLinecap="round"
        />
        <Path d="M148 104h.01" stroke={COLORS.BLUE_LIGHT} strokeWidth={10} strokeLinecap="round" />
        <Path d="M128 66l40 42" stroke={COLORS.PINK} strokeWidth={6} strokeLinecap="round" />
        <Path d="M134 136h.01M162 136h.01" stroke={COLORS.BLUE} strokeWidth={9} strokeLinecap="round" />
        <Path d="M138 156c5-6 15-6 20 0" stroke={COLORS.BLUE} strokeWidth={4.5} strokeLinecap="round" />
      </G>
    </Svg>
  );
}
