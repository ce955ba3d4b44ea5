import { Path, type SvgProps } from '@/platform/svg';
import { DiscIcon } from '@/ui/drawings/parts/DiscIcon';
import { COLORS } from '@/ui/theme';

/** A star on a yellow disc. */
export function PopularProductsIcon(props: SvgProps) {
  return (
    <DiscIcon circleFill={COLORS.YELLOW} {...props}>
      <Path d="m12 4 2.4 5.1 5.6.7-4.1 3.9 1 5.5-4.9-2.7-4.9 2.7 1-5.5L4 9.8l5.6-.7Z" fill={COLORS.BLUE} />
    </DiscIcon>
  );
}

/** Shelves of products, one of them ticked. */
export function SmartCatalogueIcon(props: SvgProps) {
  return (
    <DiscIcon {...props}>
      <Path d="M5 5h5.5v5.5H5ZM13.5 5H19v5.5h-5.5ZM5 13.5h5.5V19H5ZM13.5 16.5l2.2 2.2 3.8-4.7" />
    </DiscIcon>
  );
}

export function FileUploadIcon(props: SvgProps) {
  return (
    <DiscIcon {...props}>
      <Path d="M13.5 4H7.5A1.5 1.5 0 0 0 6 5.5v13A1.5 1.5 0 0 0 7.5 20h9a1.5 1.5 0 0 0 1.5-1.5v-10ZM12 16.5v-6M9.5 13l2.5-2.5 2.5 2.5" />
    </DiscIcon>
  );
}

/** A parcel. */
export function OwnProductIcon(props: SvgProps) {
  return (
    <DiscIcon {...props}>
      <Path d="m12 4 7 3.8v8.4L12 20l-7-3.8V7.8ZM5 7.8l7 3.8 7-3.8M12 11.6V20M8.5 5.9l7 3.8" />
    </DiscIcon>
  );
}
