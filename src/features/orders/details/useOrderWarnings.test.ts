import { act, renderHook } from '@testing-library/react-native';
import { useOrderWarnings } from './useOrderWarnings';

test('the confirm warning shows once a visit and three times in all, the modify warning once', async () => {
  const shown: [boolean, boolean][] = [];
  for (let visit = 1; visit <= 4; visit++) {
    const { result, unmount } = renderHook(useOrderWarnings);
    await act(async () => {});
    shown.push([result.current.isDue('orderConfirmDialog'), result.current.isDue('orderModifyDialog')]);
    for (const warning of ['orderConfirmDialog', 'orderModifyDialog'] as const) {
      if (result.current.isDue(warning)) await act(async () => result.current.updatePopupCount(warning));
      expect(result.current.isDue(warning)).toBe(false);
    }
    unmount();
  }
  expect(shown).toEqual([
    [true, true],
    [true, false],
    [true, false],
    [false, false],
  ]);
});
