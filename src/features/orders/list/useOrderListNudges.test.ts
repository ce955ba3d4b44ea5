import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useOrderListNudges } from './useOrderListNudges';

test('the two nudges take turns in being the first, and each comes once', async () => {
  async function visit() {
    const { result, unmount } = renderHook(useOrderListNudges);
    expect(result.current.nudge).toBeUndefined();
    await waitFor(() => expect(result.current.nudge).toBeDefined());
    const seen = [result.current.nudge];
    act(() => result.current.next());
    seen.push(result.current.nudge);
    act(() => result.current.next());
    expect(result.current.nudge).toBeUndefined();
    unmount();
    return seen;
  }

  expect(await visit()).toEqual(['PRODUCT_PRICE_UPDATE', 'PERF_MATRIX']);
  expect(await visit()).toEqual(['PERF_MATRIX', 'PRODUCT_PRICE_UPDATE']);
  expect(await visit()).toEqual(['PRODUCT_PRICE_UPDATE', 'PERF_MATRIX']);
});
