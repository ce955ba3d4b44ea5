import { useEffect, useSyncExternalStore } from 'react';
import { errorToast } from '@/core/helpers/errorToast';
import { chatPage } from '@/core/services/supportChat';
import { screenCode, useScreenCode } from './lazyScreen';

const code = screenCode(() => import('./SupportChatPage'), 'SupportChatPage');

/** The support team's pages, over whichever screen asked for them. The root draws it once. */
export function SupportChat() {
  const url = useSyncExternalStore(chatPage.subscribe, chatPage.get);
  return url !== null && <Chat key={url} url={url} />;
}

function Chat({ url }: { url: string }) {
  const { Screen, hasFailed } = useScreenCode(code);

  // Gives the screen below back, where the chat can be asked for again.
  useEffect(() => {
    if (!hasFailed) return;
    errorToast();
    chatPage.close();
  }, [hasFailed]);

  return Screen && <Screen url={url} />;
}
