import { act, renderHook } from '@testing-library/react-native';
import { useOneAtATime } from './useOneAtATime';

test('a second press does nothing while the first one runs, and works again after a failure', async () => {
  const { result } = renderHook(useOneAtATime<'save'>);
  let fail: (error: Error) => void = () => undefined;
  const save = jest.fn(() => new Promise<never>((_, reject) => (fail = reject)));

  let first: Promise<unknown> | undefined;
  act(() => {
    first = result.current.runAlone('save', save);
    void result.current.runAlone('save', save);
  });
  expect(result.current.running).toBe('save');
  expect(save).toHaveBeenCalledTimes(1);

  await act(async () => {
    fail(new Error('no such file'));
    await expect(first).rejects.toThrow('no such file');
  });
  expect(result.current.running).toBeNull();
  await act(async () => expect(await result.current.runAlone('save', async () => 'saved')).toBe('saved'));
});
