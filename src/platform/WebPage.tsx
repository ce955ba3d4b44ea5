import { useEffect, useEffectEvent } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { isSafePage } from './safePage';

export interface WebPageProps {
  url: string;
  /** What the page is, for screen readers. */
  title: string;
  style?: StyleProp<ViewStyle>;
  /** Leaves the graphics chip out: on some phones it takes the app down while the page's screen slides. */
  drawsInSoftware?: boolean;
  onLoad?: () => void;
  /** The page can't be had, or is none that the app shows. */
  onFail?: () => void;
}

/** A page of the web inside the app. It reaches neither the app nor the phone's files. */
export function WebPage({ url, title, style, drawsInSoftware = false, onLoad, onFail }: WebPageProps) {
  const isSafe = isSafePage(url);
  const refuse = useEffectEvent(() => onFail?.());
  useEffect(() => {
    if (!isSafe) refuse();
  }, [isSafe]);

  if (!isSafe) return null;
  return (
    <WebView
      source={{ uri: url }}
      accessibilityLabel={title}
      style={style}
      androidLayerType={drawsInSoftware ? 'software' : 'none'}
      originWhitelist={['*']} // others would be handed to the phone's apps; the next line decides instead
      onShouldStartLoadWithRequest={(request) => isSafePage(request.url)}
      allowFileAccess={false}
      mixedContentMode="never"
      setSupportMultipleWindows={false}
      onLoad={onLoad}
      onError={onFail}
      onHttpError={onFail}
    />
  );
}
