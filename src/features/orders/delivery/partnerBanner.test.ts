import type { Profile } from '@/core/api/types/account';
import type { DeliveryPartnerDetails, Order } from '@/core/api/types/orders';
import { partnerBanner } from './partnerBanner';

const profile: Profile = { code: 'S1', isDeliverySupportOpted: true };
const idle = { running: null, partnerLookup: null };
const order = (partner: DeliveryPartnerDetails | null, more: Partial<Order> = {}): Order => ({
  orderId: 7,
  status: 'READY TO SHIP',
  deliveryDetails: { isDeliveredByPartner: true, deliveryPartnerDetails: partner },
  ...more,
});
const byShop = {
  isDeliveredByPartner: false,
  deliveryPartnerDetails: { status: 'NOT_SERVICEABLE' },
} as const;

test.each<[string, Order, Partial<Parameters<typeof partnerBanner>[2]>, object | null]>([
  ['asked for a partner', order({}), { partnerLookup: 'running' }, { text: 'ASSIGNING_DELIVERY_PARTNER' }],
  ['a partner who could not be asked for', order({}), { partnerLookup: 'failed' }, { buttons: ['RETRY'] }],
  ['taking it over', order({ status: 'RETRY' }), { running: 'self delivery' }, { kind: 'busy', text: null }],
  ['nobody found', order({ status: 'RETRY' }), {}, { buttons: ['KEEP_SEARCHING', 'SELF_DELIVERY'] }],
  ['too far', order({ status: 'FAILED' }), {}, { buttons: ['SELF_DELIVERY', 'CANCEL_ORDER'] }],
  ['a rider', order({ status: 'SUCCESS' }), {}, { kind: 'rider' }],
  ['delivered', order({ status: 'SUCCESS' }, { status: 'DELIVERED' }), {}, { kind: 'delivered' }],
  ['cancelled by the partner', order(null, { deliveryStatus: 'CANCELLED' }), {}, null],
  [
    'new, the shop delivers',
    order(null, { status: 'PENDING', deliveryDetails: byShop }),
    {},
    { kind: 'problem' },
  ],
  ['accepted, the shop delivers', order(null, { deliveryDetails: byShop }), {}, null],
  ['unpaid', order({ status: 'SUCCESS' }, { payment: { mode: 'DIGITAL', status: 'PENDING' } }), {}, null],
])('%s', (_, shown, busy, banner) => {
  const result = partnerBanner(shown, profile, { ...idle, ...busy });
  if (banner) expect(result).toMatchObject(banner);
  else expect(result).toBeNull();
});
