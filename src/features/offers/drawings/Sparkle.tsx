import { Path, type PathProps } from '@/platform/svg';

/** A four-pointed star inside a drawing, around its centre. */
export function Sparkle({ at: [x, y], size, ...paint }: PathProps & { at: [number, number]; size: number }) {
  const points = `M${x} ${y - size}Q${x} ${y} ${x + size} ${y}Q${x} ${y} ${x} ${y + size}Q${x} ${y} ${x - size} ${y}Q${x} ${y} ${x} ${y - size}Z`;
  return <Path d={points} {...paint} />;
}
