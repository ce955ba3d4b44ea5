/*
 * Draws a stack of three server units on a pale cloud, the top one with a sad face and a plaster,
 * between a wrench and a warning sign. The parts are placed in a 360 grid and painted in order,
 * from the backdrop to the signs in front. The drawing ends at about y 210, the lower edge of the
 * shadow.
 */
import { Circle, Ellipse, G, Path, Rect, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

/** A server that needs repair. Its lower part is left free for a text laid over it. */
export function ServerErrorIllustration(props: SvgProps) {
  // The lowest unit stands level; the middle one turns -5 degrees about its own centre (180, 128)
  // and the top one 4 degrees about (180, 80). Face and plaster sit inside the top group and tilt
  // with it, so the plaster's own -38 comes to -34 on screen. Lines of length .01 with round caps
  // make the dots: the eyes are 8 wide because their stroke is 8. A new part that reaches below y
  // 210 would run into the space for the text.
  return (
    <Svg width={360} height={360} viewBox="0 0 360 360" fill="none" {...props}>
      <Path
        d="M60 128c-6-42 28-72 66-64 20-26 66-30 90-8 42-12 82 18 78 58 22 22 14 56-12 72-22 12-186 14-210 0-20-12-24-40-12-58Z"
        fill={COLORS.BLUE_LIGHTER}
      />
      <Ellipse cx={180} cy={201} rx={116} ry={9} fill={COLORS.BLUE_LIGHT_80} />
      <Path
        d="M126 52c-2-12 12-18 18-9 4-14 26-12 26 3 10-2 14 12 4 16h-42c-8 0-10-8-6-10Z"
        fill={COLORS.GREY_LIGHT}
      />
      <Rect x={112} y={154} width={136} height={44} rx={10} fill={COLORS.BLUE} />
      <Circle cx={132} cy={176} r={5} fill={COLORS.GREEN} />
      <Circle cx={148} cy={176} r={5} fill={COLORS.YELLOW} />
      <Path d="M178 170h52M178 182h52" stroke={COLORS.BLUE_LIGHT} strokeWidth={5} strokeLinecap="round" />
      <G transform="rotate(-5 180 128)">
        <Rect x={112} y={106} width={136} height={44} rx={10} fill={COLORS.BLUE_LIGHT} />
        <Circle cx={132} cy={128} r={5} fill={COLORS.WHITE} />
        <Circle cx={148} cy={128} r={5} fill={COLORS.WHITE} />
        <Path
          d="M178 122h52M178 134h52"
          stroke={COLORS.BLUE_LIGHT_80}
          strokeWidth={5}
          strokeLinecap="round"
        />
      </G>
      <G transform="rotate(4 180 80)">
        <Rect x={112} y={52} width={136} height={48} rx={10} fill={COLORS.BLUE} />
        <Path d="M150 70h.01M182 70h.01" stroke={COLORS.WHITE} strokeWidth={8} strokeLinecap="round" />
        <Path d="M157 88c4-6 14-6 18 0" stroke={COLORS.WHITE} strokeWidth={4} strokeLinecap="round" />
        <G transform="rotate(-38 222 62)">
          <Rect x={200} y={53} width={44} height={18} rx={9} fill={COLORS.YELLOW} />
          <Path
            d="M218 59h.01M226 59h.01M218 65h.01M226 65h.01"
            stroke={COLORS.BLUE}
            strokeWidth={3}
            strokeLinecap="round"
          />
        </G>
      </G>
      <Path
        d="M262.5 152.5a6.4 6.4 0 0 1 11 0l24.5 41c2.6 4.3-.5 9.5-5.5 9.5h-49c-5 0-8.1-5.2-5.5-9.5l24.5-41Z"
        fill={COLORS.PINK}
      />
      <Path d="M268 167v14M268 191h.01" stroke={COLORS.WHITE} strokeWidth={6} strokeLinecap="round" />
      <Path
        d="M82 168l18-14a11 11 0 0 1 13-14l-7 8 2 6 6 2 7-7a11 11 0 0 1-14 13l-17 18a6 6 0 0 1-8-12Z"
        fill={COLORS.GREY}
      />
    </Svg>
  );
}
