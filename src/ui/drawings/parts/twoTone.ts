import type { SvgProps } from '@/platform/svg';

/** Of a drawing that stands before a disc. */
export interface TwoToneProps extends SvgProps {
  pathFill?: string;
  circleFill?: string;
}
