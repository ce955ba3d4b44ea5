import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { chatPage } from '@/core/services/supportChat';
import { WebPage } from '@/platform/WebPage';
import { AppModal } from './AppModal';
import { ErrorRetry } from './ErrorRetry';
import { COLORS } from './theme';
import { useText } from './useText';

export function SupportChatPage({ url }: { url: string }) {
  const text = useText();
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  const page = (
    <View style={styles.page}>
      {status === 'loading' && <ActivityIndicator style={styles.spinner} size={32} color={COLORS.BLUE} />}
      <WebPage
        url={url}
        title={text('SUPPORT')}
        onLoad={() => setStatus('shown')}
        onFail={() => setStatus('failed')}
      />
    </View>
  );
  const failure = <ErrorRetry showImage handleRetry={() => setStatus('loading')} />;
  return (
    <AppModal
      onClose={chatPage.close}
      heading={text('SUPPORT')}
      closeButton
      body={status === 'failed' ? failure : page}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  spinner: { position: 'absolute', top: '40%', alignSelf: 'center' },
});
