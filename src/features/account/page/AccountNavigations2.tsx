import type { ParamsOf } from '@/core/navigation/routes';
import { buttonNames } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { RequestTrainingButton } from '@/ui/support/RequestTrainingButton';
import { Menu, type MenuEntry } from './Menu';

const SHOP_ENTRIES: MenuEntry[] = [
  {
    label: 'BUSINESS_DETAILS',
    icon: 'shop',
    action: 'BusinessDetails',
    button: buttonNames.BUSINESS_DETAILS,
  },
  {
    label: 'DELIVERY_DETAILS',
    icon: 'van',
    action: 'DeliverySettings',
    button: buttonNames.DELIVERY_DETAILS,
    isNew: true,
  },
  {
    label: 'BANK_DETAILS_AND_UPI',
    icon: 'bank',
    action: 'BankDetailsAndUpi',
    button: buttonNames.BANK_DETAILS,
  },
  {
    label: 'TELL_CUSTOMER_YOUR_STORY',
    icon: 'book',
    action: 'MyStory',
    button: buttonNames.MY_STORY,
    isNew: true,
  },
];

const LANGUAGE: MenuEntry = {
  label: 'CHANGE_LANGUAGE_BTN',
  icon: 'globe',
  action: 'ChangeLanguage',
  button: buttonNames.CHANGE_LANGUAGE,
};

/** The menu about the shop's profile, below the button that requests a training. */
export function AccountNavigations2({ route }: { route: { params: ParamsOf<'InAppTrainingReq'> } }) {
  const profile = useMain((main) => main.profile);
  return (
    <Menu
      entries={profile ? [...SHOP_ENTRIES, LANGUAGE] : [LANGUAGE]}
      context={{ storeName: profile?.displayName, storeCode: profile?.code }}
    >
      {profile?.setupCompleted && <RequestTrainingButton view="account_page" route={route} />}
    </Menu>
  );
}
