import { loadAsync } from 'expo-font';
import { loadFonts } from './fonts';

jest.mock('expo-font', () => ({ loadAsync: jest.fn() }));

test('the app starts without its fonts when a file is broken', async () => {
  jest.mocked(loadAsync).mockRejectedValue(new Error('no such file'));
  await expect(loadFonts(new Promise(() => undefined))).resolves.toBeUndefined();
});

test('fonts that never come hold the first screen up for a short time only', async () => {
  jest.useFakeTimers();
  jest.mocked(loadAsync).mockReturnValue(new Promise(() => undefined));
  const ready = loadFonts(new Promise(() => undefined));
  await jest.advanceTimersByTimeAsync(1500);
  await expect(ready).resolves.toBeUndefined();
  jest.useRealTimers();
});
