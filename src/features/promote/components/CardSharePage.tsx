import type { ReactNode } from 'react';
import { screenNames } from '@/core/services/eventNames';
import { Page } from '@/ui/Page';

interface Props {
  title: string;
  /** The share sheet, as `useShare` returns it. */
  sheet: ReactNode;
  children: ReactNode;
}

/** The frame of the pages that share daily cards, coupons and business cards. */
export function CardSharePage({ title, sheet, children }: Props) {
  return (
    <Page ground="GREY_LIGHTER" screen={screenNames.SHOP_CARD} pageTitle={title}>
      {children}
      {sheet}
    </Page>
  );
}
