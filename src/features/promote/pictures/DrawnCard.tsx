import type { Profile } from '@/core/api/types/account';
import type { Coupon } from '@/core/api/types/offers';
import { HiddenCard } from '@/ui/share/HiddenCard';
import { BusinessCardBanner } from './BusinessCardBanner';
import { BusinessCardSquare } from './BusinessCardSquare';
import { CouponShareCard } from './CouponShareCard';

/** A card of the shop itself, or the one of this coupon. */
export type CardSubject = 'square' | 'banner' | Coupon;

interface Props {
  subject: CardSubject;
  profile: Profile;
  /** Hears the picture's address, or null when it can't be had. */
  onDone: (picture: string | null) => void;
}

/** Makes the picture of a card, out of sight. */
export function DrawnCard({ subject, profile, onDone }: Props) {
  return <HiddenCard onDone={onDone}>{cardOf(subject, profile)}</HiddenCard>;
}

function cardOf(subject: CardSubject, profile: Profile) {
  if (subject === 'square') return <BusinessCardSquare profile={profile} />;
  if (subject === 'banner') return <BusinessCardBanner profile={profile} />;
  return <CouponShareCard profile={profile} coupon={subject} />;
}
