import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { chatPage } from '@/core/services/supportChat';
import { WebPage, type WebPageProps } from '@/platform/WebPage';
import { ErrorRetry } from './ErrorRetry';
import { Spinner } from './Spinner';
import { COLORS } from './theme';
import { useIsInFront } from './useIsInFront';

interface Props extends WebPageProps {
  /** Hides the spinner as soon as the page begins to render, before it has loaded completely. */
  showsEarly?: boolean;
}

/** A web page that fills its container, with a spinner while it loads and the error block if it fails. */
export function AppWebPage(props: Props) {
  const isInFront = useIsInFront();
  const isChatOpen = useSyncExternalStore(chatPage.subscribe, chatPage.get) !== null;
  // Remove the page while another screen or the support chat covers it, or its video would continue to play.
  if (props.autoplays && (!isInFront || isChatOpen)) return <View style={styles.room} />;
  return <Page key={props.url} {...props} />;
}

function Page({ showsEarly = false, style, onLoad, onFail, ...page }: Props) {
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  if (status === 'failed') return <ErrorRetry showImage handleRetry={() => setStatus('loading')} />;

  const spinner = status === 'loading' && (
    <View style={styles.waiting}>
      <Spinner />
    </View>
  );
  return (
    <View style={styles.room}>
      {showsEarly && spinner}
      <WebPage
        {...page}
        style={[styles.room, showsEarly && styles.seeThrough, style]}
        onLoad={() => {
          // Android calls this for a server's error page too.
          setStatus((last) => (last === 'failed' ? last : 'ready'));
          onLoad?.();
        }}
        onFail={() => {
          setStatus('failed');
          onFail?.();
        }}
      />
      {!showsEarly && spinner}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1 },
  seeThrough: { backgroundColor: COLORS.TRANSPARENT },
  waiting: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: COLORS.WHITE },
});
