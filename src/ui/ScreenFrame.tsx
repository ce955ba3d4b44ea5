import { type ReactNode, Suspense } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { coveredPage } from '@/platform/coveredPage';
import { CodeBoundary } from './CodeBoundary';
import { ErrorRetry } from './ErrorRetry';
import { COLORS } from './theme';
import { useIsInFront } from './useIsInFront';

/** What every screen stands in. It shows a spinner while the code of the screen loads, and RETRY when it can't. */
export function ScreenFrame({ children }: { children: ReactNode }) {
  const isInFront = useIsInFront();
  const spinner = (
    <View style={styles.loading}>
      <ActivityIndicator size={32} color={COLORS.BLUE} />
    </View>
  );
  return (
    <View style={[styles.frame, !isInFront && coveredPage.style]}>
      <CodeBoundary failure={(retry) => <ErrorRetry showImage handleRetry={retry} />}>
        <Suspense fallback={spinner}>{children}</Suspense>
      </CodeBoundary>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  loading: { flex: 1, justifyContent: 'center', backgroundColor: COLORS.WHITE },
});
