import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { retailerOffers, specialOffer } from '@/core/api/offerApi';
import { logButtonClick, logEvent } from '@/core/services/engagementTracking';
import { weLogEvent } from '@/core/services/marketingTracking';
import { renderInApp } from '@/ui/testing';
import { ComboOfferList, ValueOfferList } from './offerLists';

jest.mock('@/core/api/offerApi');
jest.mock('@/core/services/engagementTracking');
jest.mock('@/core/services/marketingTracking');
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/platform/share', () => ({
  isAppInstalled: jest.fn(async () => false),
  shareAnywhere: jest.fn(async () => 'shared'),
}));

const ok = (data: object) => ({ ok: true, status: 200, data });
const press = async (name: string) => userEvent.press(await screen.findByRole('button', { name }));
const sentTo = (tracker: unknown) => (tracker as jest.Mock).mock.calls.map(([record]) => record);

/** The list holds this offer; a reload gets no answer. */
function list(offer: object) {
  (retailerOffers as jest.Mock)
    .mockResolvedValueOnce(ok({ count: 1, results: [offer] }))
    .mockReturnValue(new Promise(() => {}));
  (specialOffer as jest.Mock).mockResolvedValue(ok({}));
}

beforeEach(() => jest.clearAllMocks());

test('switching and deleting are reported with the offer, and the last one leaves the empty page at once', async () => {
  const [id, name, offerType] = [7, 'Spend ₹500 & Get ₹50 OFF!', 'SPECIAL_VALUE_OFFER'];
  list({ id, name, offerType, activeStatus: true });
  renderInApp(<ValueOfferList />);
  await userEvent.press(await screen.findByRole('switch'));
  for (const label of ['DELETE', 'GO BACK', 'DELETE', 'DELETE OFFER']) await press(label);
  expect(await screen.findByText('No active Value Offers')).toBeOnTheScreen();

  expect(jest.mocked(logEvent).mock.calls).toEqual([
    ['Offer availability changed', { status: 'OFF', title: name, type: offerType, id }],
  ]);
  expect(sentTo(weLogEvent)).toEqual(
    ['Delete Offer', 'Delete Offer cancel', 'Delete Offer', 'Delete Offer Confirm'].map((BUTTON) => ({
      BUTTON,
      Page: 'Offers',
      offerId: id,
      offerType,
      offerName: name,
    })),
  );
});

test('the share of a combo is reported, unless it is for a WhatsApp that the phone lacks', async () => {
  const [id, name, offerType] = [8, 'Tea + Sugar', 'SPECIAL_BOGO_OFFER'];
  list({ id, name, offerType, retailerProduct: { id: 2, sellingStores: [{ inStock: true }] } });
  renderInApp(<ComboOfferList />);
  await press('Share on WhatsApp');
  await press('SHARE');

  const fields = { offerId: id, offerType, offerName: name, shareType: 'Sharing BOGO Offer' };
  await waitFor(() =>
    expect(sentTo(weLogEvent)).toEqual([
      { BUTTON: 'KV_Combo offer', Page: 'Offers', 'Offer Name': 'Combo Offer', description: name },
      { BUTTON: 'Share on Social Media', Page: 'Offers', ...fields },
    ]),
  );
  expect(sentTo(logButtonClick)).toEqual([{ button: 'Share on Social Media', screen: 'Offers', ...fields }]);
});
