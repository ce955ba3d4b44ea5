import type { ReactNode } from 'react';
import { screenNames } from '@/core/services/eventNames';
import { Page } from '@/ui/Page';

interface Props {
  title: string;
  /** The share sheet, as `useShare` returns it. */
  sheet: ReactNode;
  children: ReactNode;
}

/** A page from which cards are shared. */
export function CardSharePage({ title, sheet, children }: Props) {
  return (
    <Page ground="GREY_LIGHTER" screen={screenNames.SHOP_CARD} pageTitle={title}>
      {children}
      {sheet}
    </Page>
  );
}
