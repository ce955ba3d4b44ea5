import { type ComponentType, type ReactElement, useEffect, useRef, useState } from 'react';
import type { Amount, OfferPosters } from '@/core/api/types/offers';
import { errorToast } from '@/core/helpers/errorToast';
import { uploadCapture } from '@/core/helpers/uploadCapture';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { watchSession } from '@/core/session/watchSession';
import { useMain } from '@/core/state/hooks';
import { useCardStudio } from '@/ui/share/useCardStudio';
import { OfferPushCard } from '../posters/OfferPushCard';
import { OfferShareCard } from '../posters/OfferShareCard';
import { posterOfDraft } from '../posters/posterOf';
import { createBody, type OfferDraft } from '../records/offerDraft';
import { offerCreator } from './offerCreator';

const NO_POSTERS: OfferPosters = { offerShareImageUrl: '', pushNotificationImage: '' };

interface Options {
  /** Is the share picture of a flat discount. */
  Badge?: ComponentType<{ discountAmount: Amount }>;
  /** For an offer whose figures never change: the posters of an earlier attempt stand in for those that fail. */
  keepsPosters?: boolean;
}

/**
 * Creates an offer with its two posters, one at a time, and tells what fails. A poster that can't be had doesn't
 * stop the offer, nor does leaving the page; going on to another shop does. `studio` has to stand somewhere on it.
 */
export function useOfferSubmission({ Badge, keepsPosters = false }: Options = {}) {
  const profile = useMain((main) => main.profile);
  const { capture, studio } = useCardStudio();
  const { running, runAlone } = useOneAtATime<'submit'>();
  const [create] = useState(offerCreator);
  const held = useRef(NO_POSTERS);
  const isOpen = useIsOpen();
  const giveUpCapture = useRef<(picture: null) => void>(undefined);

  useEffect(() => () => giveUpCapture.current?.(null), []);

  function draw(card: ReactElement) {
    return new Promise<string | null>((resolve) => {
      giveUpCapture.current = resolve;
      if (isOpen.current) void capture(card).then(resolve);
      else resolve(null);
    });
  }

  async function upload(picture: string | null) {
    const url = picture && (await uploadCapture(picture));
    if (!url && isOpen.current) errorToast();
    return url;
  }

  async function makePosters(draft: OfferDraft): Promise<OfferPosters> {
    const poster = { ...posterOfDraft(draft), profile };
    const badge = draft.offerType === 'VALUE_OFFER' && Badge && (
      <Badge discountAmount={draft.discountAmount} />
    );
    // Both are drawn before the slow uploads: only drawing needs the page.
    const share = await draw(badge || <OfferShareCard {...poster} />);
    const push = await draw(<OfferPushCard {...poster} />);
    const posters = {
      offerShareImageUrl: (await upload(share)) || held.current.offerShareImageUrl,
      pushNotificationImage: (await upload(push)) || held.current.pushNotificationImage,
    };
    if (keepsPosters) held.current = posters;
    return posters;
  }

  /** Answers the new offer. A draft that waits for a photo comes as a promise. */
  const submit = (wanted: OfferDraft | Promise<OfferDraft>, previousOfferId?: number) =>
    runAlone('submit', async () => {
      const { isSameShop } = watchSession();
      const draft = await wanted;
      const offer = await create(createBody(draft, await makePosters(draft), previousOfferId), isSameShop);
      if (!isSameShop()) return null;
      if (!offer) errorToast();
      return offer;
    });

  return { submit, isSubmitting: running !== null, studio };
}
