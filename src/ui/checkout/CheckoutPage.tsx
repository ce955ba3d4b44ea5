import type { CheckoutAnswer } from '@/platform/checkout';
import type { PageResult } from '@/platform/pageResult';
import { AppModal } from '../AppModal';
import { AppWebPage } from '../AppWebPage';
import { useText } from '../useText';
import type { OpenPage } from './useCheckout';

/** The page reports `{ end }`, and with the end "result" the gateway's ids beside it. */
function answerOf({ end, ...result }: PageResult): CheckoutAnswer | null {
  if (end === 'result') return { kind: end, result };
  return end === 'rejected' || end === 'dismissed' ? { kind: end } : null;
}

/** The payment gateway's page over the screen, for as long as `useCheckout` has it open. */
export function CheckoutPage({ page }: { page: OpenPage | null }) {
  const text = useText();
  if (!page) return null;

  function hear(result: PageResult) {
    const answer = answerOf(result);
    if (answer) page?.end(answer);
  }

  return (
    <AppModal
      heading={text('MAKE_PAYMENT')}
      closeButton
      onClose={() => page.end({ kind: 'dismissed' })}
      body={<AppWebPage url={page.url} title={text('MAKE_PAYMENT')} onResult={hear} />}
    />
  );
}
