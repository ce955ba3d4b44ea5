import type { ReactNode } from 'react';
import type { RouteName } from '@/core/navigation/routes';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Page } from '@/ui/Page';
import { Spinner } from '@/ui/Spinner';
import { useAnalyticsStyles } from './useAnalyticsStyles';

interface Props {
  title: string;
  /** The page's name in tracking events. */
  screen: string;
  /** The route that the back arrow opens when there is no previous page. */
  fallback?: RouteName;
  isWhite?: boolean;
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
  children: ReactNode;
}

/** The detail page of a dashboard card, which shows a spinner, an error or the content. */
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
  return (
    <Page screen={screen} pageTitle={title} fallback={fallback} ground={isWhite ? 'WHITE' : 'GREY_LIGHTER'}>
      {isLoading && <Spinner style={styles.spinner} />}
      {!isLoading && (hasFailed ? <ErrorRetry showImage handleRetry={onRetry} /> : children)}
    </Page>
  );
}
