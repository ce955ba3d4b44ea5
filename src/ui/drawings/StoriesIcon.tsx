/*
 * Draws a play mark in a dashed ring through LineIcon.
 */
import { Circle, Path, type SvgProps } from 'react-native-svg';
import { LineIcon } from './parts/LineIcon';

export function StoriesIcon(props: SvgProps) {
  // The ring is about 55 units round and a dash with its gap takes 6.87, so eight fit without a
  // visible seam; a new radius needs new dashes.
  return (
    <LineIcon {...props}>
      <Circle cx={12} cy={12} r={8.75} strokeDasharray="4.2 2.67" />
      <Path d="M10.25 9.2v5.6a.6.6 0 0 0 .9.5l4.7-2.8a.6.6 0 0 0 0-1l-4.7-2.8a.6.6 0 0 0-.9.5Z" />
    </LineIcon>
  );
}
