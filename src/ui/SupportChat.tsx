import { Suspense, useEffect, useSyncExternalStore } from 'react';
import { errorToast } from '@/core/helpers/errorToast';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { chatPage } from '@/core/services/supportChat';
import { CodeBoundary } from './CodeBoundary';

const SupportChatPage = lazyScreen(() => import('./SupportChatPage'), 'SupportChatPage');

/** The support team's pages, over whichever screen asked for them. The root draws it once. */
export function SupportChat() {
  const url = useSyncExternalStore(chatPage.subscribe, chatPage.get);
  if (url === null) return null;
  return (
    <CodeBoundary key={url} failure={() => <ChatFailed />}>
      <Suspense>
        <SupportChatPage url={url} />
      </Suspense>
    </CodeBoundary>
  );
}

/** Gives the screen below back, where the chat can be asked for again. */
function ChatFailed() {
  useEffect(() => {
    errorToast();
    chatPage.close();
  }, []);
  return null;
}
