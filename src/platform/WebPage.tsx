import { useEffect, useEffectEvent } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import { openLink } from './links';
import { isSameOrigin, type PageResult, pageResult } from './pageResult';
import { isSafePage } from './safePage';

export interface WebPageProps {
  url: string;
  /** What the page is, for screen readers. */
  title: string;
  style?: StyleProp<ViewStyle>;
  /** Leaves the graphics chip out: on some phones it takes the app down while the page's screen slides. */
  drawsInSoftware?: boolean;
  /** Lets a video start without a press. */
  autoplays?: boolean;
  onLoad?: () => void;
  /** The page can't be had, or is none that the app shows. */
  onFail?: () => void;
  /** The page, or another of its origin, reports how it ended. Without this, a page has no way to speak. */
  onResult?: (result: PageResult) => void;
}

/** An address or a number on the page is for the phone's own apps, as it is in a browser. */
function follow(url: string): boolean {
  if (/^(mailto|tel):/i.test(url)) void openLink(url);
  return isSafePage(url);
}

/** A page of the web inside the app. It reaches neither the app's data nor the phone's files. */
export function WebPage({
  url,
  title,
  style,
  drawsInSoftware = false,
  autoplays = false,
  onLoad,
  onFail,
  onResult,
}: WebPageProps) {
  const isSafe = isSafePage(url);
  const refuse = useEffectEvent(() => onFail?.());
  useEffect(() => {
    if (!isSafe) refuse();
  }, [isSafe]);

  function hear({ nativeEvent }: WebViewMessageEvent) {
    const result = isSameOrigin(nativeEvent.url, url) && pageResult(nativeEvent.data);
    if (result) onResult?.(result);
  }

  if (!isSafe) return null;
  return (
    <WebView
      source={{ uri: url }}
      accessibilityLabel={title}
      style={style}
      androidLayerType={drawsInSoftware ? 'software' : 'none'}
      originWhitelist={['*']} // others would be handed to the phone's apps; the next line decides instead
      onShouldStartLoadWithRequest={(request) => follow(request.url)}
      mediaPlaybackRequiresUserAction={!autoplays}
      allowsFullscreenVideo={autoplays}
      allowFileAccess={false}
      mixedContentMode="never"
      setSupportMultipleWindows={false}
      onLoad={onLoad}
      onError={onFail}
      onHttpError={onFail}
      onRenderProcessGone={onFail} // a phone short of memory takes the page away and leaves its room blank
      onMessage={onResult && hear} // any listener here gives the page its bridge
    />
  );
}
