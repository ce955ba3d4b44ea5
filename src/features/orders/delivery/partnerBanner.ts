import type { Profile } from '@/core/api/types/account';
import type { DeliveryPartnerStatus, Order } from '@/core/api/types/orders';
import type { TextKey } from '@/core/texts';
import type { OrderPage } from '../details/useOrderDetails';
import { isWithPartner } from '../orderStatus';
import type { PartnerLookup } from './usePartnerSearch';

export type PartnerButton = 'RETRY' | 'SELF_DELIVERY' | 'KEEP_SEARCHING' | 'CANCEL_ORDER';

/** The content of the delivery partner's banner. */
export type PartnerBanner =
  | { kind: 'busy'; text: TextKey | null }
  | { kind: 'rider' }
  | {
      kind: 'problem' | 'waiting' | 'question' | 'cancelled' | 'delivered';
      text: TextKey;
      /** With two buttons, the last one is filled. */
      buttons?: PartnerButton[];
    };

const BANNERS: Record<DeliveryPartnerStatus, PartnerBanner> = {
  NOT_SERVICEABLE: { kind: 'problem', text: 'NO_DELIVERY_PARTNER' },
  IN_PROGRESS: { kind: 'waiting', text: 'ASSIGNING_DELIVERY_PARTNER' },
  SUCCESS: { kind: 'rider' },
  SEARCHING_FOR_RIDER: { kind: 'waiting', text: 'WE_WILL_NOTIFY_YOU_ONCE_DELIVERY_PARTNER_IS_AVAILABLE' },
  FAILED: {
    kind: 'problem',
    text: 'OUTSIDE_DELIVERY_RANGE',
    buttons: ['SELF_DELIVERY', 'CANCEL_ORDER'],
  },
  RETRY: {
    kind: 'question',
    text: 'COULD_NOT_FIND_DELIVERY_PARTNER',
    buttons: ['KEEP_SEARCHING', 'SELF_DELIVERY'],
  },
};

/**
 * Whether partners don't deliver to this address although the shop relies on them. The shop still has to
 * accept or reject the order.
 */
function partnerNotServiceable({ status, deliveryDetails }: Order, profile: Profile | null) {
  return (
    profile?.isDeliverySupportOpted === true &&
    status === 'PENDING' &&
    deliveryDetails?.isDeliveredByPartner === false &&
    deliveryDetails.deliveryPartnerDetails?.status === 'NOT_SERVICEABLE'
  );
}

export function partnerBanner(
  order: Order,
  profile: Profile | null,
  { running, partnerLookup }: { running: OrderPage['running']; partnerLookup: PartnerLookup },
): PartnerBanner | null {
  const { isDeliveredByPartner, deliveryPartnerDetails } = order.deliveryDetails ?? {};
  const isCancelledDelivery = isDeliveredByPartner && order.deliveryStatus === 'CANCELLED';
  if (!isWithPartner(order) && !isCancelledDelivery && !partnerNotServiceable(order, profile)) return null;

  if (partnerLookup === 'running') return { kind: 'busy', text: 'ASSIGNING_DELIVERY_PARTNER' };
  if (running && running !== 'submitting') return { kind: 'busy', text: null };
  if (partnerLookup === 'failed')
    return { kind: 'problem', text: 'OOPS_SOMETHING_WENT_WRONG', buttons: ['RETRY'] };
  if (order.status === 'CANCELLED') return { kind: 'cancelled', text: 'ORDER_CANCELLED_STR' };
  if (order.status === 'DELIVERED') return { kind: 'delivered', text: 'SUCCESSFULLY_DELIVERED' };
  const status = deliveryPartnerDetails?.status;
  return (status && BANNERS[status]) ?? null;
}
