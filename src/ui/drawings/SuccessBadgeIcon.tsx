/*
 * Draws a white tick on a green seal with a lighter copy behind it. Size has no default here, so
 * callers must give it.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

interface Props extends SvgProps {
  width: number;
  height: number;
}

/**
 * A seal with twelve lobes around (49.5, 46.5), kept as a constant because it is drawn twice and
 * both copies must match.
 */
const SEAL =
  'M49.5 1.5C54.62 1.5 55.38 7.18 59.72 8.35C64.07 9.51 67.56 4.97 72 7.53C76.44 10.09 74.25 15.39 77.43 18.57C80.61 21.75 85.91 19.56 88.47 24C91.03 28.44 86.49 31.93 87.65 36.28C88.82 40.62 94.5 41.38 94.5 46.5C94.5 51.62 88.82 52.38 87.65 56.72C86.49 61.07 91.03 64.56 88.47 69C85.91 73.44 80.61 71.25 77.43 74.43C74.25 77.61 76.44 82.91 72 85.47C67.56 88.03 64.07 83.49 59.72 84.65C55.38 85.82 54.62 91.5 49.5 91.5C44.38 91.5 43.62 85.82 39.28 84.65C34.93 83.49 31.44 88.03 27 85.47C22.56 82.91 24.75 77.61 21.57 74.43C18.39 71.25 13.09 73.44 10.53 69C7.97 64.56 12.51 61.07 11.35 56.72C10.18 52.38 4.5 51.62 4.5 46.5C4.5 41.38 10.18 40.62 11.35 36.28C12.51 31.93 7.97 28.44 10.53 24C13.09 19.56 18.39 21.75 21.57 18.57C24.75 15.39 22.56 10.09 27 7.53C31.44 4.97 34.93 9.51 39.28 8.35C43.62 7.18 44.38 1.5 49.5 1.5Z';

export function SuccessBadgeIcon(props: Props) {
  // The light copy comes first and is moved 3 left and 3 down, so only its lower left rim shows.
  // Together the two span 1.5 to 94.5 both ways, which leaves an even margin in the 96 box.
  return (
    <Svg viewBox="0 0 96 96" fill="none" {...props}>
      <Path d={SEAL} transform="translate(-3 3)" fill={COLORS.GREEN_LIGHT} />
      <Path d={SEAL} fill={COLORS.GREEN_DARK} />
      <Path
        d="M32 47.5l12 12 23.5-25"
        stroke={COLORS.WHITE}
        strokeWidth={7}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
