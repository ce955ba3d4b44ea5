import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { isSafePage } from './safePage';
import type { WebPageProps } from './WebPage';

/** A frame tells nobody that its page could not be had, so ask for the page first. */
async function isThere(url: string, signal: AbortSignal): Promise<boolean> {
  const response = await fetch(url, { mode: 'no-cors', signal });
  return response.type === 'opaque' || response.ok;
}

/** Our own server's pages get a storage of their own, apart from the app's with its tokens. */
function rightsOf(url: string): string {
  const rights = 'allow-scripts allow-forms allow-popups';
  return new URL(url).origin === window.location.origin ? rights : `${rights} allow-same-origin`;
}

export function WebPage({ url, title, style, onLoad, onFail }: WebPageProps) {
  const [shown, setShown] = useState<string | null>(null);
  const fail = useEffectEvent(() => onFail?.());

  useEffect(() => {
    const request = new AbortController();
    const answer = isSafePage(url) ? isThere(url, request.signal) : Promise.resolve(false);
    answer
      .catch(() => false)
      .then((isPage) => {
        if (request.signal.aborted) return;
        if (isPage) setShown(url);
        else fail();
      });
    return () => request.abort();
  }, [url]);

  return (
    <View style={[{ flex: 1 }, style]}>
      {shown === url && (
        <iframe
          src={url}
          title={title}
          sandbox={rightsOf(url)}
          style={{ border: 0, width: '100%', height: '100%' }}
          onLoad={onLoad}
        />
      )}
    </View>
  );
}
