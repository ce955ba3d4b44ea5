import type { CustomerOrderSummary } from '@/core/api/types/customers';
import { AppText } from '@/ui/AppText';
import { useText } from '@/ui/useText';

/** The order's number, and whether it is a pickup or a delivery. */
export function OrderNumberLine({ order, dot }: { order: CustomerOrderSummary; dot: string }) {
  const text = useText();
  const mode = text(order.deliveryMode === 'STORE PICKUP' ? 'PICKUP' : 'DELIVERY');
  return (
    <AppText size="SM" color="BLACK_LIGHTER">
      {`#${order.orderId}${dot}`}
      <AppText size="SM" weight="BOLD" color="PINK">
        {mode}
      </AppText>
    </AppText>
  );
}
