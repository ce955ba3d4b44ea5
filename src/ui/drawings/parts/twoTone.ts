import type { SvgProps } from '@/platform/svg';

/** Props of a drawing in front of a disc. */
export interface TwoToneProps extends SvgProps {
  pathFill?: string;
  circleFill?: string;
}
