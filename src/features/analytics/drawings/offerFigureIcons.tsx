import { Circle, Path, Rect } from '@/platform/svg';
import { DiscIcon } from '@/ui/drawings/parts/DiscIcon';
import type { TwoToneProps } from '@/ui/drawings/parts/twoTone';

/** A wrapped present. */
export function OffersCreatedIcon(props: TwoToneProps) {
  return (
    <DiscIcon {...props}>
      <Rect x={3.5} y={8} width={17} height={4} rx={1} />
      <Path d="M5 12v7a1.5 1.5 0 0 0 1.5 1.5h11A1.5 1.5 0 0 0 19 19v-7M12 8v12.5" />
      <Path d="M12 8C11.5 5.5 10 3.5 8.25 3.5a2.25 2.25 0 0 0 0 4.5M12 8c.5-2.5 2-4.5 3.75-4.5a2.25 2.25 0 0 1 0 4.5" />
    </DiscIcon>
  );
}

/** A shopping bag. */
export function OfferOrdersIcon(props: TwoToneProps) {
  return (
    <DiscIcon {...props}>
      <Path d="M5.75 8h12.5l1 10.85a1.5 1.5 0 0 1-1.5 1.65H6.25a1.5 1.5 0 0 1-1.5-1.65L5.75 8Z" />
      <Path d="M8.75 11V6.75a3.25 3.25 0 0 1 6.5 0V11" />
    </DiscIcon>
  );
}

/** A rupee sign. */
export function OfferSalesIcon(props: TwoToneProps) {
  return (
    <DiscIcon {...props}>
      <Path d="M6.5 4.5h11M6.5 8.75h11M9.5 4.5c6.5 0 6.5 8.5 0 8.5H7l7.5 7" />
    </DiscIcon>
  );
}

/** A megaphone. */
export function MessagesSentIcon(props: TwoToneProps) {
  return (
    <DiscIcon {...props}>
      <Path d="M17.5 4.5C15 7 12 8 9 8H6.25a3.25 3.25 0 0 0 0 6.5H9c3 0 6 1 8.5 3.5V4.5ZM9 8v6.5M6.5 14.5l1.25 5h2.5l-1-5M20.5 9.5V13" />
    </DiscIcon>
  );
}

/** A person with a plus sign. */
export function NewCustomersIcon(props: TwoToneProps) {
  return (
    <DiscIcon {...props}>
      <Circle cx={10} cy={7.75} r={3.5} />
      <Path d="M3.5 19.5c.5-3.5 3.1-5.25 6.5-5.25s6 1.75 6.5 5.25M18.75 7.5v5M16.25 10h5" />
    </DiscIcon>
  );
}
