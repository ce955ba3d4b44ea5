import type { ReactNode } from 'react';
import { View } from 'react-native';
import { backHandler } from '@/core/navigation/backHandler';
import { type RouteName, useNavigator } from '@/core/navigation/routes';
import { AppHeader } from '@/ui/AppHeader';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Spinner } from '@/ui/Spinner';
import { useAnalyticsStyles } from './useAnalyticsStyles';

interface Props {
  title: string;
  /** The page's name in events. */
  screen: string;
  /** Where back leads when the page is the first one. */
  fallback?: RouteName;
  isWhite?: boolean;
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
  children: ReactNode;
}

/** A page behind a card of the dashboard: its header, and the spinner, the error block or its content. */
export function DetailPage({
  title,
  screen,
  fallback,
  isWhite,
  isLoading,
  hasFailed,
  onRetry,
  children,
}: Props) {
  const styles = useAnalyticsStyles();
  const navigator = useNavigator();
  return (
    <View style={[styles.container, isWhite && styles.backgroundColorWhite]}>
      <AppHeader screen={screen} pageTitle={title} onPageBack={() => backHandler(navigator, fallback)} />
      {isLoading && <Spinner style={styles.spinner} />}
      {!isLoading && (hasFailed ? <ErrorRetry showImage handleRetry={onRetry} /> : children)}
    </View>
  );
}
