/**
 * The values of a property over one round of a loop, as `[moment from 0 to 1, value]`. Constant before the first and
 * after the last entry.
 */
export type Track = [moment: number, value: number][];

/** The movement of a view in one round. Lengths are in points, rotations in degrees. */
export type Motion = Partial<Record<'opacity' | 'translateX' | 'translateY' | 'scale' | 'rotate', Track>>;

function valueAt(track: Track, moment: number): number {
  const before = track.findLast(([at]) => at <= moment);
  const after = track.find(([at]) => at > moment);
  if (!before || !after) return (before ?? after)?.[1] ?? 0;
  return before[1] + ((after[1] - before[1]) * (moment - before[0])) / (after[0] - before[0]);
}

/** The view's position at a moment of the round. */
export function poseAt(motion: Motion, moment: number) {
  const at = (track: Track | undefined, usual: number) => (track ? valueAt(track, moment) : usual);
  return {
    opacity: at(motion.opacity, 1),
    translateX: at(motion.translateX, 0),
    translateY: at(motion.translateY, 0),
    scale: at(motion.scale, 1),
    rotate: at(motion.rotate, 0),
  };
}

/** The moments at which a track has an entry. Between two of them, every property changes linearly. */
export function momentsOf(motion: Motion): number[] {
  const moments = Object.values(motion).flatMap((track) => track.map(([moment]) => moment));
  return [...new Set([0, ...moments, 1])].sort((one, other) => one - other);
}
