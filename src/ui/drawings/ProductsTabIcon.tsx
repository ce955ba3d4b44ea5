/*
 * Keeps the paths of a box in one object, shared with the active icon, and leaves the drawing to
 * TabIcon.
 */
import type { SvgProps } from '@/platform/svg';
import { TabIcon } from './parts/TabIcon';

/**
 * `activeLines` lies further in than `lines`: its middle line ends at 20.9, not 22.75.
 */
export const BOX = {
  path: 'M14.9 1.3a2.4 2.4 0 0 1 2.2 0l8.6 4.35A2.4 2.4 0 0 1 27 7.8v8.4a2.4 2.4 0 0 1-1.3 2.15l-8.6 4.35a2.4 2.4 0 0 1-2.2 0l-8.6-4.35A2.4 2.4 0 0 1 5 16.2V7.8a2.4 2.4 0 0 1 1.3-2.15l8.6-4.35Z',
  lines: 'M5.6 6.6 16 12l10.4-5.4M16 12v10.75M10.7 3.75l10.55 5.5v3.5',
  activeLines: 'M7.4 7.55 16 12l8.6-4.45M16 12v8.9M12.4 4.65l8.85 4.6v3.5',
};

export function ProductsTabIcon(props: SvgProps) {
  return <TabIcon shape={BOX} {...props} />;
}
