import { Path, type SvgProps } from '@/platform/svg';
import { LineIcon } from '@/ui/drawings/parts/LineIcon';

export function SpeakerIcon(props: SvgProps) {
  return (
    <LineIcon {...props}>
      <Path
        d="M3.75 9.75v4.5c0 .4.35.75.75.75h3l4.25 3.75V5.25L7.5 9h-3a.75.75 0 0 0-.75.75Z"
        fill={props.color}
      />
      <Path d="M15.25 9a4.25 4.25 0 0 1 0 6M18 6.25a8.1 8.1 0 0 1 0 11.5" />
    </LineIcon>
  );
}
