import { type ComponentType, type ReactElement, useEffect, useRef, useState } from 'react';
import type { Id } from '@/core/api/services';
import type { Amount, OfferPosters, ShopOffer } from '@/core/api/types/offers';
import { errorToast } from '@/core/helpers/errorToast';
import { uploadCaptures } from '@/core/helpers/uploadCaptures';
import { tries } from '@/core/hooks/tries';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { watchSession } from '@/core/session/watchSession';
import { useMain } from '@/core/state/hooks';
import { useCardStudio } from '@/ui/share/useCardStudio';
import { switchOffer } from '../lists/changeOffer';
import { OfferPushCard } from '../posters/OfferPushCard';
import { OfferShareCard } from '../posters/OfferShareCard';
import { posterOfDraft } from '../posters/posterOf';
import { createBody, type OfferDraft } from '../records/offerDraft';
import { isOn } from '../records/offerStatus';
import { offerCreator } from './offerCreator';

const SWITCH_TRIES = 2;
const NO_POSTERS: OfferPosters = { offerShareImageUrl: '', pushNotificationImage: '' };

interface Options {
  /** Is the share picture of a flat discount. */
  Badge?: ComponentType<{ discountAmount: Amount }>;
  /** For an offer whose figures never change: the posters of an earlier attempt stand in for those that fail. */
  keepsPosters?: boolean;
}

/**
 * Creates an offer with its two posters, one at a time, and tells what fails. A poster that can't be had doesn't
 * stop the offer, nor does leaving the page; going on to another shop before it is sent does. `studio` has to stand somewhere on it.
 */
export function useOfferSubmission({ Badge, keepsPosters = false }: Options = {}) {
  const profile = useMain((main) => main.profile);
  const { capture, studio } = useCardStudio();
  const { running, runAlone } = useOneAtATime<'submit'>();
  const [create] = useState(offerCreator);
  const held = useRef(NO_POSTERS);
  const isOpen = useIsOpen();
  const tellFailure = useFailureToast();
  const giveUpCapture = useRef<(picture: null) => void>(undefined);

  useEffect(() => () => giveUpCapture.current?.(null), []);

  function draw(card: ReactElement) {
    return new Promise<string | null>((resolve) => {
      giveUpCapture.current = resolve;
      if (isOpen.current) void capture(card).then(resolve);
      else resolve(null);
    });
  }

  async function makePosters(draft: OfferDraft): Promise<OfferPosters> {
    const poster = { ...posterOfDraft(draft), profile };
    const badge = draft.offerType === 'VALUE_OFFER' && Badge && (
      <Badge discountAmount={draft.discountAmount} />
    );
    // Both are drawn before the slow uploads: only drawing needs the page.
    const share = await draw(badge || <OfferShareCard {...poster} />);
    const push = await draw(<OfferPushCard {...poster} />);
    const addresses = await uploadCaptures([share, push]);
    if (addresses.includes(null) && isOpen.current) errorToast();
    const posters = {
      offerShareImageUrl: addresses[0] || held.current.offerShareImageUrl,
      pushNotificationImage: addresses[1] || held.current.pushNotificationImage,
    };
    if (keepsPosters) held.current = posters;
    return posters;
  }

  /** Answers the new offer, which takes the place of `replaced`. A draft that waits for a photo comes as a promise. */
  const submit = (wanted: OfferDraft | Promise<OfferDraft>, replaced?: ShopOffer) =>
    runAlone('submit', async () => {
      const shop = { storeId: profile?.code, ...watchSession() };
      const draft = await wanted;
      const body = createBody(draft, await makePosters(draft), replaced?.id);
      const offer = await create(body, shop);
      const isAsWanted = offer && (!replaced || (await keepOff(replaced, offer, shop.storeId)));
      if (!isAsWanted) tellFailure('', true, body.name);
      return offer;
    });

  return { submit, isSubmitting: running !== null, studio };
}

/** The marketplace puts an edited offer on sale. One that was switched off has to stay off. */
async function keepOff(replaced: ShopOffer, offer: ShopOffer, storeId?: Id): Promise<boolean> {
  if (isOn(replaced) || !isOn(offer)) return true;
  return tries(SWITCH_TRIES, () => switchOffer(offer, false, storeId));
}
