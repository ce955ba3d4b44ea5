import { act, renderHook } from '@testing-library/react-native';
import { daily } from '@/core/api/knowledgeApi';
import { usePostSearch } from './usePostSearch';

let mockLeave = () => {};
const mockNavigator = {
  addListener(_: string, leave: () => void) {
    mockLeave = leave;
  },
};
jest.mock('@/core/navigation/routes', () => ({ useNavigator: () => mockNavigator }));
jest.mock('@/core/api/knowledgeApi', () => ({
  daily: jest.fn(async () => ({ ok: true, data: { data: { result: [] } } })),
}));
jest.useFakeTimers();

async function pass(ms: number) {
  await act(() => jest.advanceTimersByTimeAsync(ms));
  await act(() => jest.advanceTimersByTimeAsync(1));
}

const open = () => renderHook((tags: string) => usePostSearch({ tags }, () => {}), { initialProps: '' });

test('a search that still waits is sent once, with the tag that is in force by then', async () => {
  const { result, rerender } = open();
  act(() => result.current.handleChangeSearch('ba'));
  await pass(90);
  act(() => result.current.handleChangeSearch('bank'));
  rerender('money');
  await pass(100);
  expect(jest.mocked(daily).mock.calls.map(([, query]) => query)).toEqual([
    { tags: 'money', searchText: 'bank' },
  ]);
});

test.each([
  ['ends', null, ''],
  ['goes on if the retailer has come back and typed', 'price', 'price'],
])('a second after leaving, the search %s', async (_, typed, searchText) => {
  const { result } = open();
  act(() => result.current.handleChangeSearch('bank'));
  act(() => mockLeave());
  await pass(900);
  if (typed) act(() => result.current.handleChangeSearch(typed));
  await pass(200);
  expect(result.current.searchText).toBe(searchText);
});
