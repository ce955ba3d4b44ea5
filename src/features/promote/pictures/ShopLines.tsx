import type { Profile } from '@/core/api/types/account';
import type { OfferCard } from '@/core/api/types/offers';
import { shopPlace } from '@/core/helpers/shopPlace';
import { AppText } from '@/ui/AppText';
import type { FontSizeName } from '@/ui/theme';
import { colorNamed } from './colorNamed';

interface Props {
  profile: Profile | null;
  /** The card's own colours, by their names in the theme. */
  colors: OfferCard['storeColorInfo'];
  nameSize: FontSizeName;
  placeSize: FontSizeName;
}

/** The shop's name, and its place on the line below. */
export function ShopLines({ profile, colors, nameSize, placeSize }: Props) {
  const place = shopPlace(profile ?? {});
  return (
    <>
      <AppText
        size={nameSize}
        weight="BLACK"
        numberOfLines={1}
        color={colorNamed(colors?.storeName, 'WHITE')}
      >
        {profile?.displayName}
      </AppText>
      {place !== '' && (
        <AppText
          size={placeSize}
          weight="BOLD"
          numberOfLines={1}
          color={colorNamed(colors?.storeAddress, 'YELLOW')}
        >
          {place}
        </AppText>
      )}
    </>
  );
}
