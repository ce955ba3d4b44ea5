import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { coveredPage } from '@/platform/coveredPage';
import { Button } from './Button';
import { ErrorBoundary } from './ErrorBoundary';
import { ErrorRetry } from './ErrorRetry';
import { COLORS, SPACERS } from './theme';
import { useIsInFront } from './useIsInFront';
import { useText } from './useText';

/** Surrounds every screen. A crashed screen is rendered again on retry, or when it opens with other parameters. */
export function CrashBoundary({ children }: { children: ReactNode }) {
  const isInFront = useIsInFront();
  const { params } = useRoute();
  return (
    <View style={[styles.frame, !isInFront && coveredPage.style]}>
      <ErrorBoundary resetKey={params} fallback={(retry) => <CrashedScreen retry={retry} />}>
        {children}
      </ErrorBoundary>
    </View>
  );
}

/** The screen's header has crashed with it, so this shows a back button, except on a tab. */
function CrashedScreen({ retry }: { retry: () => void }) {
  const navigator = useNavigator();
  const text = useText();
  return (
    <View testID="crashed" style={styles.crashed}>
      <ErrorRetry isActivateStore showImage handleRetry={retry} />
      {navigator.getState().type !== 'tab' && (
        <View style={styles.back}>
          <Button
            isActivateStore
            color="BLUE"
            label={text('GO_BACK')}
            onPress={() => backHandler(navigator)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  crashed: { flex: 1, backgroundColor: COLORS.GREY_LIGHTER },
  back: { padding: SPACERS[4] },
});
