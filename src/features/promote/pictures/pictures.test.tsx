import { screen } from '@testing-library/react-native';
import type { Profile } from '@/core/api/types/account';
import type { Coupon } from '@/core/api/types/offers';
import { Config } from '@/core/config';
import { QrCode } from '@/ui/QrCode';
import { renderInApp } from '@/ui/testing';
import { COLORS, FONTSIZE } from '@/ui/theme';
import { BusinessCardBanner } from './BusinessCardBanner';
import { BusinessCardSquare } from './BusinessCardSquare';
import { CouponShareCard } from './CouponShareCard';
import { OfferBannerCard } from './OfferBannerCard';

const profile: Profile = { code: 7, displayName: 'Asha Stores' };

test.each([
  [{ city: 'Pune', locality: 'Kothrud', pinCode: '411038' }, 'Pune · 411038'],
  [{ locality: 'Kothrud' }, 'Kothrud'],
  [{ pinCode: '411038' }, null],
])('a shop in %j says on a daily card: %s', (place, line) => {
  renderInApp(<OfferBannerCard profile={{ ...profile, ...place }} offerBanner={{}} />);
  expect(screen.getByText('Asha Stores')).toBeOnTheScreen();
  if (line) expect(screen.getByText(line)).toHaveStyle({ color: COLORS.YELLOW });
  else expect(screen.queryByText(/411038/)).toBeNull();
});

test.each([
  ['PINK', COLORS.PINK],
  ['A_COLOUR_OF_TOMORROW', COLORS.WHITE],
  ['toString', COLORS.WHITE],
  [undefined, COLORS.WHITE],
])('the shop name in %s has the colour %s', (storeName, color) => {
  renderInApp(<OfferBannerCard profile={profile} offerBanner={{ storeColorInfo: { storeName } }} />);
  expect(screen.getByText('Asha Stores')).toHaveStyle({ color });
});

test.each([
  ['amount', '₹50'],
  ['percentage', '50%'],
  ['points', '50'],
])('a coupon by %s is worth %s', (discountType, value) => {
  const coupon: Coupon = { couponId: 1, couponCode: 'namaste', discountType, discountValue: 50 };
  renderInApp(<CouponShareCard profile={profile} coupon={coupon} />);
  expect(screen.getByText(value)).toBeOnTheScreen();
  expect(screen.getByText('NAMASTE')).toBeOnTheScreen();
});

test.each([
  ['NAMASTE50', 'XXL'],
  ['DIWALIDHAMAKA2026', 'REG'],
  ['FREEHOMEDELIVERY2026AUG', 'SM'],
] as const)('the coupon code %s stands whole on its card, in the size %s', (couponCode, size) => {
  renderInApp(<CouponShareCard profile={profile} coupon={{ couponId: 1, couponCode }} />);
  expect(screen.getByText(couponCode)).toHaveStyle({ fontSize: FONTSIZE[size] });
  expect(screen.getByText(couponCode).props.numberOfLines).toBeUndefined();
});

test.each([BusinessCardSquare, BusinessCardBanner])(
  'the code on %p leads to the shop, or to the brand',
  (Card) => {
    const code = () => screen.UNSAFE_getByType(QrCode).props.value;
    const { unmount } = renderInApp(<Card profile={{ ...profile, website: 'https://asha.example' }} />);
    expect(code()).toBe(
      'https://asha.example?utm_source=B2B_App&utm_medium=Business_Card&utm_campaign=Sharing_Shop_Link',
    );
    unmount();
    renderInApp(<Card profile={null} />);
    expect(code()).toBe(Config.CONSUMER_WEB_URL);
  },
);

test.each([BusinessCardSquare, BusinessCardBanner])('%p ends a long name after a whole word', (Card) => {
  renderInApp(<Card profile={{ ...profile, displayName: 'Mahalakshmi '.repeat(20) }} />);
  expect(screen.getByText(/^(Mahalakshmi )*Mahalakshmi…$/).props.numberOfLines).toBeUndefined();
});
