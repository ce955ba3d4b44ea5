import { useEffect, useEffectEvent, useState } from 'react';
import type { Profile } from '@/core/api/types/account';
import type { Coupon } from '@/core/api/types/offers';
import { useOnAppReturn, useOnReturn } from '@/core/hooks/focus';
import { useMain } from '@/core/state/hooks';
import { isThere } from '@/platform/files';
import type { CardSubject } from './pictures/DrawnCard';
import { businessCard, couponCard } from './promoteCards';
import type { PromoteCard } from './types';

/** Drawing waits until the page and its first cards are shown, since it holds up a slow phone. */
const START_AFTER_MS = 500;

interface Drawing {
  subject: CardSubject;
  /** All texts and pictures on the card, as one string. When one of them changes, the card is drawn anew. */
  content: string;
  toCard: (picture: string) => PromoteCard;
}

/** The pictures drawn since the app started, by their `content`. The home and the promotion page share them. */
let kept: Record<string, string> = {};

/** Forgets the pictures whose files are gone: a sign-out deletes them, and so does a phone that needs the room. */
async function forgetLost() {
  for (const [content, picture] of Object.entries(kept)) {
    if (await isThere(picture)) continue;
    const { [content]: _, ...others } = kept;
    kept = others;
  }
}

function businessDrawings(profile: Profile): Drawing[] {
  const { displayName, phoneNumber, website } = profile;
  const cards = [
    { uid: 'businessCard1', subject: 'square' },
    { uid: 'businessCard2', subject: 'banner' },
  ] as const;
  return cards.map(({ uid, subject }) => ({
    content: JSON.stringify([uid, displayName, phoneNumber, website]),
    subject,
    toCard: (picture) => businessCard(uid, picture, profile),
  }));
}

function couponDrawing(coupon: Coupon, profile: Profile): Drawing {
  const { couponId, couponCode, description, discountType, discountValue, bannerImage } = coupon;
  const drawn = [couponId, couponCode, description, discountType, discountValue, bannerImage];
  return {
    content: JSON.stringify([...drawn, profile.displayName]),
    subject: coupon,
    toCard: (picture) => couponCard(coupon, picture, profile),
  };
}

/**
 * The shop's business and coupon cards, as pictures that the app draws itself. Each list is null until its first
 * card is drawn, and leaves out cards that could not be drawn. `next` is the card to draw now, undefined while
 * `isWanted` is false.
 */
export function useDrawnCards(isWanted: boolean) {
  const profile = useMain((main) => main.profile);
  const coupons = useMain((main) => main.coupons);
  const [hasStarted, setHasStarted] = useState(false);
  const [pictures, setPictures] = useState<Record<string, string | null>>({});

  useEffect(() => {
    const start = setTimeout(() => setHasStarted(true), START_AFTER_MS);
    return () => clearTimeout(start);
  }, []);

  async function recall() {
    await forgetLost();
    // Leaves out the cards that could not be drawn, so that they are tried again.
    setPictures(kept);
  }
  const recallFirst = useEffectEvent(recall);
  useEffect(() => void recallFirst(), []);
  useOnReturn(recall);
  useOnAppReturn(recall);

  const business = profile ? businessDrawings(profile) : [];
  const offered = profile && coupons ? coupons.results.map((coupon) => couponDrawing(coupon, profile)) : [];
  const next =
    hasStarted && isWanted
      ? [...business, ...offered].find(({ content }) => pictures[content] === undefined)
      : undefined;

  function keep(content: string, picture: string | null) {
    if (picture) kept = { ...kept, [content]: picture };
    setPictures((all) => ({ ...all, [content]: picture }));
  }

  function cardsOf(drawings: Drawing[]): PromoteCard[] | null {
    const cards = drawings.flatMap(({ content, toCard }) => {
      const picture = pictures[content];
      return picture ? toCard(picture) : [];
    });
    const isComplete = drawings.every(({ content }) => pictures[content] !== undefined);
    return cards.length > 0 || isComplete ? cards : null;
  }

  return {
    businessCards: profile && cardsOf(business),
    couponCards: coupons && cardsOf(offered),
    next,
    keep,
  };
}
