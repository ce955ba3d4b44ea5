import { act, screen, userEvent } from '@testing-library/react-native';
import { catalogueSyncMeta } from '@/core/api/catalogueApi';
import type { CatalogueSyncMeta } from '@/core/api/types/catalogue';
import { logButtonClick } from '@/core/services/engagementTracking';
import { renderInApp } from '../testing';
import { CatalogueSyncNudge } from './CatalogueSyncNudge';

jest.mock('@/core/api/catalogueApi', () => ({ catalogueSyncMeta: jest.fn() }));
jest.mock('@/core/services/engagementTracking', () => ({ logButtonClick: jest.fn() }));

const moveToNextNudge = jest.fn();
const nudge = (
  <CatalogueSyncNudge screen="ORDERS_LIST" onClose={jest.fn()} moveToNextNudge={moveToNextNudge} />
);
const categories = ['Atta', 'Dal', 'Oil', 'Rice', 'Soap', 'Tea'].map((name, categoryCode) => ({
  categoryCode,
  name,
  count: 3,
}));
const smart = {
  isSmartCatalogue: true,
  totalPriceUpdatedNumber: 18,
  priceUpdateDays: 7,
  showMessage: true,
  categories,
};
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

beforeEach(() => jest.clearAllMocks());

test.each([
  ['nothing to tell', { ok: true, status: 200, data: { data: { showMessage: false } } } as const],
  ['no record', { ok: true, status: 200, data: { data: null } } as never],
  ['an answer without data', { ok: true, status: 200, data: {} } as never],
  ['a failed load', { ok: false, failure: { kind: 'no answer' } } as const],
])('%s: the next nudge has its turn, once', async (_case, answer) => {
  jest.mocked(catalogueSyncMeta).mockResolvedValue(answer);
  renderInApp(nudge);
  expect(moveToNextNudge).not.toHaveBeenCalled();
  await act(async () => undefined);
  expect(moveToNextNudge).toHaveBeenCalledTimes(1);
  expect(catalogueSyncMeta).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('button')).toBeNull();
});

test('a shop that keeps its catalogue itself is led to the upload', async () => {
  const catalogueSyncMeta = { isSmartCatalogue: false, showMessage: true, lastUpdatedDate: '2024-03-22' };
  const { navigated } = renderInApp(nudge, { main: { catalogueSyncMeta } });
  expect(screen.getByText('Last Updated: 22nd Mar')).toBeOnTheScreen();
  await press('UPDATE NOW');
  const payload = { name: 'SmartCatalogues', params: { selectedCategory: 'BULK_UPLOAD' } };
  expect(navigated).toEqual([expect.objectContaining({ payload: expect.objectContaining(payload) })]);
  expect(logButtonClick).toHaveBeenCalledWith(expect.objectContaining({ nudge: 'Custom Catalogue update' }));
});

test('updated prices are explained first when the server wants it', async () => {
  const catalogueSyncMeta: CatalogueSyncMeta = { ...smart, showDetailNudge: true };
  const { navigated } = renderInApp(nudge, { main: { catalogueSyncMeta } });
  await press('VIEW UPDATED PRICES');
  expect(logButtonClick).not.toHaveBeenCalled();
  expect(screen.queryByText('Tea')).toBeNull();
  await press('View More');
  expect(screen.getByText('Tea')).toBeOnTheScreen();

  const [, inPopup] = screen.getAllByRole('button', { name: 'VIEW UPDATED PRICES' });
  await userEvent.press(inPopup as never);
  expect(screen.queryByText('Tea')).toBeNull();
  expect(navigated).toHaveLength(1);
  const nudgeName = 'Smart Catalogue update PopUp';
  expect(logButtonClick).toHaveBeenCalledWith(expect.objectContaining({ nudge: nudgeName }));
});

test.each([
  ['VIEW UPDATED PRICES', { ...smart, categories: null as never }, 'How do we update prices?'],
  ['UPDATE NOW', { showMessage: true }, 'How does it work?'],
])('the help video behind %s takes the place of its popup', async (button, meta, heading) => {
  const { navigated } = renderInApp(nudge, {
    main: { catalogueSyncMeta: { ...meta, showDetailNudge: true } },
  });
  await press(button);
  await press(`HELP VIDEO: ${heading}`);
  expect(navigated).toMatchObject([{ payload: { name: 'YoutubeHelp', params: { heading } } }]);
  expect(screen.queryByRole('heading')).toBeNull();
});
