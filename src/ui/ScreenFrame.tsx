import { type ReactNode, Suspense } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { COLORS } from './theme';

/** Shows a spinner while the code of a screen loads. */
export function ScreenFrame({ children }: { children: ReactNode }) {
  const spinner = (
    <View style={styles.loading}>
      <ActivityIndicator size={32} color={COLORS.BLUE} />
    </View>
  );
  return <Suspense fallback={spinner}>{children}</Suspense>;
}

const styles = StyleSheet.create({
  loading: { flex: 1, justifyContent: 'center', backgroundColor: COLORS.WHITE },
});
