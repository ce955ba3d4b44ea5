import type { Profile } from '@/core/api/types/account';
import type { OfferCard } from '@/core/api/types/offers';
import { logEvent } from '@/core/services/attributionTracking';
import { logButtonClick } from '@/core/services/engagementTracking';
import { attributionEvents, buttonNames, marketingEvents } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { trackTap } from '@/core/services/trackTap';

const LIST_PAGE = 'Daily Share Cards Page';
const CARD_PAGE = 'SWC Single Share Deeplink page';
const button = buttonNames.SHARE_OFFER_CARD_AS_MESSAGE;

/** The page of all daily cards, or that of a single one. */
export type DailyCardPage = 'list' | 'card';

interface Press {
  page: DailyCardPage;
  card: OfferCard;
  profile: Profile | null;
  language: string;
}

const nameOf = (page: DailyCardPage) => (page === 'list' ? LIST_PAGE : CARD_PAGE);
const shopOf = (profile: Profile | null) => ({ Store_Id: profile?.code, Store_Name: profile?.displayName });
// Misspelt on purpose: the services' reports are built on these names.
const languages = (language: string) => ({ Card_Langauge: language, Store_Langauge: language });

export function reportEdit({ page, card, profile, language }: Press) {
  logButtonClick({
    button,
    screen: nameOf(page),
    ...shopOf(profile),
    Card_Type: 'Offer Banner',
    SWC_Card_Name: card.title,
    ...languages(language),
  });
}

/** Reports a press on SHARE of a card with editable texts. */
export function reportShareOfCustom({ page, card, profile, language }: Press) {
  const kind = { Card_Type: 'Custom', SWC_Card_Name: card.title, Card_Mode: 'Editable' };
  if (page === 'card') logEvent(attributionEvents.SHARE_SWC, { ...kind, Card_Langauge: language });
  logButtonClick({ button, screen: nameOf(page), ...shopOf(profile), ...kind, ...languages(language) });
}

export function reportShare({ page, card, profile, language }: Press) {
  const kind = { Card_Type: 'Regular', SWC_Card_Name: card.title, Card_Mode: 'Non-Editable' };
  if (page === 'card') {
    trackTap({ button, screen: CARD_PAGE, ...shopOf(profile), ...kind, ...languages(language) });
    return;
  }
  const details = { ...shopOf(profile), ...kind, Card_Language: language, Store_Language: language };
  weLogEvent({ BUTTON: marketingEvents.KV_Promote_Your_Shop, Page: LIST_PAGE, ...details });
  logEvent(attributionEvents.SHARE_SWC, { ...kind, Card_Langauge: language });
  logButtonClick({ button, screen: LIST_PAGE, ...details });
}
