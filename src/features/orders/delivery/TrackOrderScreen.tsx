import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { WebPage } from '@/platform/WebPage';
import { AppHeader } from '@/ui/AppHeader';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/** Where the delivery partner is with an order, as the partner's own page shows it. */
export function TrackOrderScreen() {
  const navigator = useNavigator();
  const text = useText();
  const { trackUrl } = useRouteParams<'TrackOrder'>();
  const [page, setPage] = useState<'loading' | 'ready' | 'failed'>('loading');
  const title = text('TRACK_ORDER');

  return (
    <View style={styles.screen}>
      <AppHeader
        screen="3PL Track Order"
        pageTitle={title}
        videoHeading={title}
        onPageBack={() => backHandler(navigator)}
      />
      {page === 'failed' ? (
        <ErrorRetry showImage handleRetry={() => setPage('loading')} />
      ) : (
        <View style={styles.page}>
          <WebPage
            url={typeof trackUrl === 'string' ? trackUrl : ''}
            title={title}
            style={styles.page}
            onLoad={() => setPage('ready')}
            onFail={() => setPage('failed')}
          />
          {page === 'loading' && (
            <View style={styles.cover}>
              <ActivityIndicator size={36} color={COLORS.BLUE} />
            </View>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: COLORS.WHITE },
});
