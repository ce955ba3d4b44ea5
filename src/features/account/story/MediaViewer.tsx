import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VideoPlayer } from '@/platform/VideoPlayer';
import { AppImage } from '@/ui/AppImage';
import { AppModal } from '@/ui/AppModal';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Spinner } from '@/ui/Spinner';
import { COLORS } from '@/ui/theme';

export interface ViewedFile {
  url: string;
  isVideo: boolean;
}

/** Shows a stored picture or video on the whole screen. */
export function MediaViewer({ url, isVideo, onClose }: ViewedFile & { onClose: () => void }) {
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  const title = isVideo ? 'Shop Video' : 'Shop Image';
  const onLoad = () => setStatus('ready');
  const onFail = () => setStatus('failed');

  const body =
    status === 'failed' ? (
      <ErrorRetry showImage handleRetry={() => setStatus('loading')} />
    ) : (
      <View style={styles.stage}>
        <View style={styles.file}>
          {isVideo ? (
            <VideoPlayer url={url} label={title} onLoad={onLoad} onFail={onFail} />
          ) : (
            <AppImage
              source={url}
              label={title}
              contentFit="contain"
              style={StyleSheet.absoluteFill}
              onLoad={onLoad}
              onError={onFail}
            />
          )}
          {status === 'loading' && <Spinner color="WHITE" />}
        </View>
      </View>
    );
  return <AppModal animationType="fade" heading={title} closeButton onClose={onClose} body={body} />;
}

const styles = StyleSheet.create({
  stage: { flex: 1, justifyContent: 'center', backgroundColor: COLORS.BLACK },
  file: { height: '80%', justifyContent: 'center' },
});
