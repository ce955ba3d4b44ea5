import type { ReactNode } from 'react';
import { screenNames } from '@/core/services/eventNames';
import { Page } from '@/ui/Page';

export interface OfferFormScreenProps {
  /** False inside the tabs of the offers page, which has a header of its own. */
  backNavBar?: boolean;
}

export function OfferFormPage({
  backNavBar = true,
  title,
  children,
}: OfferFormScreenProps & { title: string; children: ReactNode }) {
  if (!backNavBar) return children;
  return (
    <Page isForm screen={screenNames.OFFERS} pageTitle={title}>
      {children}
    </Page>
  );
}
