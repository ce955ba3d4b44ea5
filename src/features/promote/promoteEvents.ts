import type { Profile } from '@/core/api/types/account';
import { logButtonClick } from '@/core/services/engagementTracking';
import { buttonNames, marketingEvents, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import type { PromoteCard } from './types';

/** Where cards are shared from. Shares from the sheet aren't reported. */
export type PromotePlace = 'home' | 'promote shop' | 'sheet';

export const PROMOTE_PAGE = 'Promote Your Shop Page';

const kindOf = ({ type }: PromoteCard) => (type === 'CUSTOM' ? 'Offer Banner' : type);

/** Reports a press on a card or on its SHARE button. */
export function reportCardPress(place: PromotePlace, card: PromoteCard, profile: Profile, language: string) {
  if (place === 'sheet') return;
  logButtonClick({
    button: buttonNames.SHARE_ICON_CLICKED,
    screen: place === 'home' ? screenNames.MY_SHOP : PROMOTE_PAGE,
    Store_Id: profile.code,
    Store_Name: profile.displayName,
    Card_Type: kindOf(card),
    SWC_Card_Name: card.title,
    Card_Language: language,
    Store_Language: language,
    Card_Mode: card.type === 'CUSTOM' ? 'Editable' : 'Non-Editable',
  });
}

/** Reports that a card is shared. The home reports another page name for each of its two kinds of cards. */
export function reportCardShare(place: PromotePlace, card: PromoteCard) {
  if (place === 'sheet') return;
  const homePage = card.type === 'REGULAR' ? screenNames.PROMOTE_YOUR_SHOP : 'Homo Tab';
  weLogEvent({
    BUTTON: marketingEvents.KV_Promote_Your_Shop,
    ...(place === 'home' ? { Page: homePage, Card_Type: card.title } : { Page: PROMOTE_PAGE }),
    Name: card.title,
    Offer: kindOf(card),
  });
}
