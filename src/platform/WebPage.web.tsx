import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { isSameOrigin, pageResult } from './pageResult';
import { isSafePage } from './safePage';
import type { WebPageProps } from './WebPage';

/**
 * An iframe doesn't report that its page failed to load, so request the page first. If another origin doesn't allow
 * that, the browser only shows whether its server responds.
 */
async function isThere(url: string, signal: AbortSignal): Promise<boolean> {
  const response = await fetch(url, { signal }).catch(() => fetch(url, { mode: 'no-cors', signal }));
  return response.type === 'opaque' || response.ok;
}

/** Pages of our own server get no access to the app's origin, because its storage holds the tokens. */
function rightsOf(url: string): string {
  const rights = 'allow-scripts allow-forms allow-popups';
  return new URL(url).origin === window.location.origin ? rights : `${rights} allow-same-origin`;
}

export function WebPage({ url, title, style, autoplays, onLoad, onFail, onResult }: WebPageProps) {
  const [shown, setShown] = useState<string | null>(null);
  const fail = useEffectEvent(() => onFail?.());

  useEffect(() => {
    const request = new AbortController();
    const answer = isSafePage(url) ? isThere(url, request.signal) : Promise.resolve(false);
    void answer
      .catch(() => false)
      .then((isPage) => {
        if (request.signal.aborted) return;
        if (isPage) setShown(url);
        else fail();
      });
    return () => request.abort();
  }, [url]);

  const frame = useRef<HTMLIFrameElement>(null);
  const receive = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    if (!source || source !== frame.current?.contentWindow) return;
    // Pages of our own server are sandboxed without an origin, so theirs is "null".
    const isThePage = isSameOrigin(url, window.location.href) ? origin === 'null' : isSameOrigin(origin, url);
    const result = isThePage && pageResult(data);
    if (result) onResult?.(result);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <View style={[{ flex: 1 }, style]}>
      {shown === url && (
        <iframe
          ref={frame}
          src={url}
          title={title}
          allow={autoplays ? 'autoplay; fullscreen' : undefined}
          sandbox={rightsOf(url)}
          style={{ border: 0, width: '100%', height: '100%' }}
          onLoad={onLoad}
        />
      )}
    </View>
  );
}
