import { act, fireEvent, screen, userEvent, within } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import type { Profile } from '@/core/api/types/account';
import { logEvent } from '@/core/services/engagementTracking';
import { weLogEvent } from '@/core/services/marketingTracking';
import { renderInApp } from '@/ui/testing';
import { DashboardCards } from './DashboardCards';
import type { DashboardAnswers } from './useDashboard';

jest.mock('@/core/services/engagementTracking');
jest.mock('@/core/services/marketingTracking');
jest.mock('@/platform/sound', () => ({ openSound: async () => null }));

const range = { startDate: 1000, endDate: 2000 };
const SHOP = { code: 7, displayName: 'Ganesh Kirana', onHomeDelivery: true, isDelivering: true };
const NO_STICKERS = { count: undefined, results: undefined };
const FAST = 'positive_super_fast_delivery';

const EVERYTHING: DashboardAnswers = {
  overallMetrics: { totalSales: 100_000 },
  orderMetrics: { orderCount: 3 },
  onlineVisitorsMetrics: { totalVisitors: 2 },
  kirovoOfferMetrics: {},
  shopOffers: { activeOffers: 1 },
  productCatalogue: {},
  popularProducts: { count: 2 },
  topProductsSold: { count: 1 },
  topCategoriesSold: { count: 6 },
  positiveStickers: { count: 1, results: [{ key: FAST, count: 1 }] },
  negativeStickers: { count: 2, results: [] },
  paymentModes: {},
};

function show(answers: Partial<DashboardAnswers>, { shop = {}, params = {} } = {}) {
  const all = {
    positiveStickers: NO_STICKERS,
    negativeStickers: NO_STICKERS,
    ...answers,
  } as DashboardAnswers;
  const cards = <DashboardCards answers={all} range={range} refreshing={false} onRefresh={() => {}} />;
  return renderInApp(cards, { main: { profile: { ...SHOP, ...shop } as Profile }, params });
}

const card = (title: string) => within(screen.getByLabelText(title));
const titles = () => screen.queryAllByRole('heading').map(({ props }) => props.children);

beforeEach(() => {
  jest.useFakeTimers().clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('lists without rows have no card, figures of 0 have one, and nothing at all says so', () => {
  show({ popularProducts: { count: 0 }, topProductsSold: {}, paymentModes: { cashOrders: 0 } });
  expect(titles()).toEqual(['Mode of Payments']);
  expect(screen.getAllByText('--')).toHaveLength(3);

  show({ overallMetrics: null });
  expect(screen.getByText('No Data Found')).toBeVisible();
  expect(screen.queryByRole('button')).toBeNull();
});

test.each([
  [null, '0.0%', /^Awesome! Your cancellation rate is below 5%/],
  [4.99, '4.99%', /^Awesome! Your cancellation rate is below 5%/],
  [5, '5%', /^Attention! 5% is very high\. /],
  [100 / 14, '7.14%', /^Attention! 7\.14% is very high and can be below 5%/],
])('a cancellation rate of %s reads %s', (rateOfCancellation, figure, verdict) => {
  show({ orderMetrics: { rateOfCancellation } });
  expect(screen.getByText(figure)).toBeVisible();
  expect(screen.getByText(verdict)).toBeVisible();
});

test('nothing leads to details that would be empty, or to a shop that takes no orders', () => {
  const little = {
    orderMetrics: {},
    shopOffers: {},
    popularProducts: { count: 5 },
    topCategoriesSold: { count: 5 },
  };
  show({ ...EVERYTHING, ...little }, { shop: { isDelivering: false } });
  expect(screen.getAllByRole('button', { name: 'SEE ALL' })).toHaveLength(1);
  expect(screen.queryByRole('button', { name: 'DETAILS' })).toBeNull();
  expect(screen.queryByText('Grow your sales')).toBeNull();
  for (const name of ['View Details', 'Share Shop Link', 'Add Offer', 'Share']) {
    expect(screen.getAllByRole('button', { name, disabled: true })).toHaveLength(1);
  }
});

test('one visitor makes no chart, and two do even without sales', () => {
  const visitors = [{ date: '2024-06-05', potentialSales: 0 }];
  show({ onlineVisitorsMetrics: { totalVisitors: 1, visitors } });
  expect(screen.queryByRole('img')).toBeNull();
  show({ onlineVisitorsMetrics: { totalVisitors: 2, visitors } });
  expect(screen.getByRole('img', { name: 'Potential Sales: 05 ₹0' })).toBeVisible();
});

test('a sticker that is unknown or was never chosen is left out, and a complaint is not for sharing', () => {
  const results = [
    { key: FAST, count: 9 },
    { key: 'constructor', count: 4 },
    { key: 'positive_exciting_offers', count: 0 },
  ];
  show({
    positiveStickers: { count: 13, results },
    negativeStickers: { count: 10, results: [{ key: 'negative_bad_service_of_shop', count: 10 }] },
  });
  expect(screen.getAllByText(/^\d+$/).map(({ props }) => props.children)).toEqual(['09', '10']);
  expect(screen.getAllByText('Share')).toHaveLength(1);
});

const ADDING = { addingOffer: true };

test.each([
  [
    'Order Details',
    'SEE ALL',
    'AnalyticsOrderDetails',
    range,
    { Page: 'Sales', CTA_Clicked: 'Order Details' },
  ],
  [
    'Order Details',
    'View Details',
    'AnalyticsLostSales',
    range,
    { Page: 'Sales', CTA_Clicked: 'Order Details' },
  ],
  [
    'Online Visitors',
    'Add Offer',
    'Offers',
    ADDING,
    { Page: 'Sales', SectionName: 'Online Visitors', CTA_Clicked: 'Add Offer' },
  ],
  [
    'Kirovo Offers',
    'View Details',
    'AnalyticsKirovoOfferDetails',
    range,
    { Page: 'Sales', SectionName: 'Kirovo Offers', CTA_Clicked: 'View Details' },
  ],
  [
    'Shop Offers Performance',
    'DETAILS',
    'AnalyticsShopOffers',
    range,
    { SectionName: 'Shop Offer Performance', CTA_Clicked: 'Details' },
  ],
  [
    'Shop Offers Performance',
    'CREATE OFFER',
    'Offers',
    ADDING,
    { SectionName: 'Shop Offer Performance', CTA_Clicked: 'Create Offers' },
  ],
  [
    'Online Catalogue',
    'Open My Products',
    'ProductOverviews',
    undefined,
    { Page: 'Sales', Section: 'Online Catalogue', CTA_Clicked: 'Open My Products' },
  ],
  [
    'Top Categories Sold',
    'SEE ALL',
    'AnalyticsTopCategoriesSold',
    range,
    { Page: 'Sales', Section: 'Top Category Sold', CTA_Clicked: 'See_All' },
  ],
  [
    '2 Negative Reviews',
    'Open Reviews',
    'ReviewsRating',
    undefined,
    { Section: 'Negative Reviews', CTA_Clicked: 'See_All' },
  ],
])('%s: %s opens %s, and both services get the event', async (title, name, route, params, reported) => {
  const { navigated } = show(EVERYTHING);
  await userEvent.press(card(title).getByRole('button', { name }));
  expect(navigated).toMatchObject([{ payload: { name: route, params } }]);

  const marketed = { Page: undefined, ...reported, Store_Id: 7, Store_Name: 'Ganesh Kirana' };
  expect(jest.mocked(logEvent).mock.calls).toEqual([
    ['AnalyticsCTA_Clicked', { ...marketed, Page: undefined }],
  ]);
  expect(jest.mocked(weLogEvent).mock.calls).toEqual([[{ BUTTON: 'AnalyticsCTA_Clicked', ...marketed }]]);
});

test('the route’s section is scrolled to while the cards find their height, until the retailer drags', () => {
  const { overallMetrics, productCatalogue } = EVERYTHING;
  show({ overallMetrics, productCatalogue }, { params: { sectionName: 'online_catalogue' } });
  const scrollView = screen.UNSAFE_getByType(ScrollView);
  const layOut = (title: string, height: number) =>
    fireEvent(screen.getByLabelText(title), 'layout', { nativeEvent: { layout: { height } } });

  layOut('Online Catalogue', 200);
  layOut('Overall Metrics', 300);
  expect(scrollView.instance.scrollTo).toHaveBeenLastCalledWith({ y: 300, animated: true });

  act(() => scrollView.props.onScrollBeginDrag());
  expect(screen.queryByRole('button', { name: 'SECTIONS' })).toBeNull();
  layOut('Overall Metrics', 320);
  act(() => scrollView.props.onScrollEndDrag());
  expect(screen.getByRole('button', { name: 'SECTIONS' })).toBeVisible();
  expect(scrollView.instance.scrollTo).toHaveBeenLastCalledWith({ y: 300, animated: true });
});
