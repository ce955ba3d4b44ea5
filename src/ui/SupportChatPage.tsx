import { chatPage } from '@/core/services/supportChat';
import { AppModal } from './AppModal';
import { AppWebPage } from './AppWebPage';
import { useText } from './useText';

export function SupportChatPage({ url }: { url: string }) {
  const text = useText();
  return (
    <AppModal
      onClose={chatPage.close}
      heading={text('SUPPORT')}
      closeButton
      body={<AppWebPage url={url} title={text('SUPPORT')} showsEarly />}
    />
  );
}
