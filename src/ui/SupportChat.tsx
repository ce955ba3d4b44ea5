import { lazy, Suspense, useSyncExternalStore } from 'react';
import { chatPage } from '@/core/services/supportChat';

const SupportChatPage = lazy(() => import('./SupportChatPage'));

/** The support team's pages, over whichever screen asked for them. The root draws it once. */
export function SupportChat() {
  const url = useSyncExternalStore(chatPage.subscribe, chatPage.get);
  return <Suspense>{url !== null && <SupportChatPage key={url} url={url} />}</Suspense>;
}
