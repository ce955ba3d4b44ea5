import { type ReactNode, Suspense } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { coveredPage } from '@/platform/coveredPage';
import { COLORS } from './theme';
import { useIsInFront } from './useIsInFront';

/** What every screen stands in. It shows a spinner while the code of the screen loads. */
export function ScreenFrame({ children }: { children: ReactNode }) {
  const isInFront = useIsInFront();
  const spinner = (
    <View style={styles.loading}>
      <ActivityIndicator size={32} color={COLORS.BLUE} />
    </View>
  );
  return (
    <View style={[styles.frame, !isInFront && coveredPage.style]}>
      <Suspense fallback={spinner}>{children}</Suspense>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  loading: { flex: 1, justifyContent: 'center', backgroundColor: COLORS.WHITE },
});
