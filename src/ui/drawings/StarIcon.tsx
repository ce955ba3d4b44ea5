/*
 * Draws a five-pointed star, filled or hollow, from a single path.
 */
import { Path, type SvgProps } from '@/platform/svg';
import { COLORS } from '../theme';
import { Svg } from './parts/Svg';

interface Props extends SvgProps {
  /** Draws only the outline. */
  isHollow?: boolean;
}

/**
 * Without `isHollow` the star is filled.
 */
export function StarIcon({ width = 24, height = 24, color = COLORS.WHITE, isHollow, ...rest }: Props) {
  // The filled star also gets a stroke of 2 in its own colour, which rounds the points and makes
  // it slightly larger than the hollow one.
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" {...rest}>
      <Path
        d="M12 3.2l2.75 5.55 6.1.9-4.4 4.3 1.05 6.1L12 17.150 6.5 20.05l1.05-6.1-4.4-4.3 6.1-.9L12 3.2Z"
        fill={isHollow ? 'none' : color}
        stroke={color}
        strokeWidth={isHollow ? 1.25 : 2}
        strokeLinejoin="round"
      />
    </Svg>
  );
}
