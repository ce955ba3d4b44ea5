import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebPage, type WebPageProps } from '@/platform/WebPage';
import { ErrorRetry } from './ErrorRetry';
import { Spinner } from './Spinner';
import { COLORS } from './theme';
import { useIsInFront } from './useIsInFront';

interface Props extends WebPageProps {
  /** The page covers the spinner as soon as something of it is there, however slowly the rest comes. */
  showsEarly?: boolean;
}

/** A page of the web that fills its room: a spinner until it is there, the error block when it can't be had. */
export function AppWebPage(props: Props) {
  const isInFront = useIsInFront();
  // A video would play on behind the screen that covers it.
  if (props.autoplays && !isInFront) return <View style={styles.room} />;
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
          // Android also reports a server's error page as loaded.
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
