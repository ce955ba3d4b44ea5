import { Circle } from '@/platform/svg';
import { COLORS } from '../../theme';
import { LineIcon } from './LineIcon';
import type { TwoToneProps } from './twoTone';

/** The base of the icons in the sheet for the shop's link: a line drawing in front of a disc. */
export function LinkRowIcon({
  pathFill = COLORS.BLUE,
  circleFill = COLORS.YELLOW,
  children,
  ...rest
}: TwoToneProps) {
  return (
    <LineIcon color={pathFill} {...rest}>
      <Circle cx={14} cy={14} r={8.5} fill={circleFill} stroke="none" />
      {children}
    </LineIcon>
  );
}
