import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ErrorBoundary } from '@/ui/ErrorBoundary';
import { ErrorRetry } from '@/ui/ErrorRetry';
import type { HomeData } from '../types';

/** The loading of the whole home. Whenever it moves on, a section that has crashed is tried again. */
export interface HomeRefresh {
  refreshing: boolean;
  data: HomeData;
  handleRefresh: () => void;
}

/** A crash costs only its section. What was loaded is the likely cause, so the retry loads the home anew. */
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
