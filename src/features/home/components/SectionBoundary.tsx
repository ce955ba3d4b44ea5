import type { ReactNode } from 'react';
import { View } from 'react-native';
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
      fallback={() => (
        <View testID="crashed">
          <ErrorRetry handleRetry={refresh.handleRefresh} />
        </View>
      )}
    >
      {children}
    </ErrorBoundary>
  );
}
