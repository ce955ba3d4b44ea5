import type { CheckoutAnswer } from '@/platform/checkout';
import type { PageResult } from '@/platform/pageResult';
import { AppModal } from '../AppModal';
import { AppWebPage } from '../AppWebPage';
import { useText } from '../useText';
import type { OpenPage } from './useCheckout';

/** The page reports `{ end }` together with the ids that the gateway has given so far. */
function answerOf({ end, ...result }: PageResult): CheckoutAnswer | null {
  if (end === 'result' || end === 'rejected') return { kind: end, result };
  return end === 'dismissed' ? { kind: end } : null;
}

/** Shows the payment gateway's page while `useCheckout` has it open. */
export function CheckoutPage({ page }: { page: OpenPage | null }) {
  const text = useText();
  if (!page) return null;

  function receive(result: PageResult) {
    const answer = answerOf(result);
    if (answer) page?.end(answer);
  }

  return (
    <AppModal
      heading={text('MAKE_PAYMENT')}
      closeButton
      onClose={() => page.end({ kind: 'dismissed' })}
      body={<AppWebPage url={page.url} title={text('MAKE_PAYMENT')} onResult={receive} />}
    />
  );
}
