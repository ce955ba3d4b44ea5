import { useState, useSyncExternalStore } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { chatPage } from '@/core/services/supportChat';
import { WebPage } from '@/platform/WebPage';
import { AppModal } from './AppModal';
import { ErrorRetry } from './ErrorRetry';
import { COLORS } from './theme';
import { useText } from './useText';

/** The support team's pages, over whichever screen asked for them. The root draws it once. */
export function SupportChat() {
  const url = useSyncExternalStore(chatPage.subscribe, chatPage.get);
  const text = useText();
  if (url === null) return null;
  const title = text('SUPPORT');
  return (
    <AppModal
      onClose={chatPage.close}
      heading={title}
      closeButton
      body={<Page key={url} url={url} title={title} />}
    />
  );
}

function Page({ url, title }: { url: string; title: string }) {
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  if (status === 'failed') return <ErrorRetry showImage handleRetry={() => setStatus('loading')} />;
  return (
    <View style={styles.page}>
      {status === 'loading' && <ActivityIndicator style={styles.spinner} size={32} color={COLORS.BLUE} />}
      <WebPage url={url} title={title} onLoad={() => setStatus('shown')} onFail={() => setStatus('failed')} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  spinner: { position: 'absolute', top: '40%', alignSelf: 'center' },
});
