import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useMain } from '@/core/state/hooks';
import { ErrorBoundary } from '@/ui/ErrorBoundary';
import { ErrorRetry } from '@/ui/ErrorRetry';
import type { HomeData } from '../types';

/** The home's data and how to reload it. Any change of it renders a crashed section again. */
export interface HomeRefresh {
  refreshing: boolean;
  data: HomeData;
  handleRefresh: () => void;
}

/** Confines a crash to one section. Bad data is the likely cause, so the retry reloads the home. */
export function SectionBoundary({ refresh, children }: { refresh: HomeRefresh; children: ReactNode }) {
  return (
    <ErrorBoundary
      resetKey={refresh}
      fallback={(renderAgain) => <Crashed handleRefresh={refresh.handleRefresh} renderAgain={renderAgain} />}
    >
      {children}
    </ErrorBoundary>
  );
}

interface CrashedProps {
  handleRefresh: () => void;
  renderAgain: () => void;
}

/** Renders the section again as soon as one of the store's lists has changed: they arrive after the rest. */
function Crashed({ handleRefresh, renderAgain }: CrashedProps) {
  const lists = useMain(
    ({ offerBanners, coupons, flashSale, banners }) => [offerBanners, coupons, flashSale, banners],
    shallowEqual,
  );
  const [crashedWith] = useState(lists);
  const renderNew = useEffectEvent(renderAgain);
  useEffect(() => {
    if (lists !== crashedWith) renderNew();
  }, [lists, crashedWith]);

  return (
    <View testID="crashed">
      <ErrorRetry handleRetry={handleRefresh} />
    </View>
  );
}
