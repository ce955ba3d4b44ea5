import type { Profile } from '@/core/api/types/account';
import type { Coupon } from '@/core/api/types/offers';
import { HiddenCard } from '@/ui/share/HiddenCard';
import { BusinessCardBanner } from './BusinessCardBanner';
import { BusinessCardSquare } from './BusinessCardSquare';
import { CouponShareCard } from './CouponShareCard';

/** One of the two business cards, or a coupon. */
export type CardSubject = 'square' | 'banner' | Coupon;

interface Props {
  subject: CardSubject;
  profile: Profile;
  /** Called with the picture's address, or with null when the card could not be drawn. */
  onDone: (picture: string | null) => void;
}

/** Draws a card off screen and captures it as a picture. */
export function DrawnCard({ subject, profile, onDone }: Props) {
  return <HiddenCard onDone={onDone}>{cardOf(subject, profile)}</HiddenCard>;
}

function cardOf(subject: CardSubject, profile: Profile) {
  if (subject === 'square') return <BusinessCardSquare profile={profile} />;
  if (subject === 'banner') return <BusinessCardBanner profile={profile} />;
  return <CouponShareCard profile={profile} coupon={subject} />;
}
