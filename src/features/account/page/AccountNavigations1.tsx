import { buttonNames } from '@/core/services/eventNames';
import { Menu, type MenuEntry } from './Menu';

const ENTRIES: MenuEntry[] = [
  {
    label: 'PAYMENT_AND_SETTLEMENT',
    icon: 'rupee',
    action: 'Settlements',
    button: buttonNames.PAYMENTS_AND_SETTLEMENTS,
  },
  { label: 'BUSINESS_ANALYTICS', icon: 'chart', action: 'Analytics', button: buttonNames.BUSINESS_ANALYTICS },
  { label: 'TRAINING', icon: 'bulb', action: 'KnowledgeCenter', button: buttonNames.KNOWLEDGE_CENTER },
  { label: 'CUSTOMER_KHATA', icon: 'ledger', action: 'CustomerKhata', button: buttonNames.CUSTOMER_KHATA },
  {
    label: 'REVIEWS_RATING',
    icon: 'review',
    action: 'ReviewsRating',
    button: buttonNames.REVIEWS_AND_RATING,
  },
];

/** The menu about the shop's business. */
export function AccountNavigations1() {
  return <Menu entries={ENTRIES} />;
}
