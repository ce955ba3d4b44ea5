import { useEffect, useSyncExternalStore } from 'react';
import { errorToast } from '@/core/helpers/errorToast';
import { chatPage } from '@/core/services/supportChat';
import { screenCode, useScreenCode } from './lazyScreen';

const code = screenCode(() => import('./SupportChatPage'), 'SupportChatPage');

/** The support team's web page, shown over any screen. Rendered once, in the root component. */
export function SupportChat() {
  const url = useSyncExternalStore(chatPage.subscribe, chatPage.get);
  return url !== null && <Chat key={url} url={url} />;
}

function Chat({ url }: { url: string }) {
  const { Screen, hasFailed } = useScreenCode(code);

  // Close the failed page, so that the retailer can open the chat again.
  useEffect(() => {
    if (!hasFailed) return;
    errorToast();
    chatPage.close();
  }, [hasFailed]);

  return Screen && <Screen url={url} />;
}
