import { act, renderHook } from '@testing-library/react-native';
import { updateState } from '@/core/state/actions';
import { stateStore } from '@/core/state/store';
import { oneWrite, useRunningWrite } from './oneWrite';

const enterShop = (code: number) => stateStore.dispatch(updateState({ profile: { code } }));

test('a write is sent once for each key and shop, and every page sees that it is running', async () => {
  enterShop(7);
  const ends: ((outcome: string) => void)[] = [];
  const write = jest.fn(() => new Promise<string>((resolve) => ends.push(resolve)));
  const page = renderHook(() => useRunningWrite('offer'));

  let outcomes: Promise<string>[] = [];
  act(() => {
    outcomes = [oneWrite('offer', write, 'saving'), oneWrite('offer', write, 'deleting')];
  });
  expect(write).toHaveBeenCalledTimes(1);
  expect(page.result.current).toBe('saving');

  enterShop(8);
  outcomes.push(oneWrite('offer', write));
  expect(write).toHaveBeenCalledTimes(2);

  enterShop(7);
  ends.forEach((end, index) => void end(String(index)));
  await act(async () => expect(await Promise.all(outcomes)).toEqual(['0', '0', '1']));
  expect(page.result.current).toBeNull();
});
