import type { ComponentProps } from 'react';
import type { TrackingRecord } from '@/core/services/outsideClient';
import { Page } from '@/ui/Page';
import { useScreenLoadEvent } from './marketplaceEvents';

interface Props extends ComponentProps<typeof Page> {
  screen: string;
  /** Further fields of the screen's load event. */
  details?: TrackingRecord;
}

/** A page of the brand marketplace. Logs the screen's load event. */
export function MarketplacePage({ details, ...page }: Props) {
  useScreenLoadEvent({ screen: page.screen, ...details });
  return <Page ground="GREY_LIGHTER" {...page} />;
}
