import { getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { findPosition, POSITION_TIMEOUT_MS } from './position';

jest.useFakeTimers();

const point = { latitude: 18.5, longitude: 73.8 };
const failing = (code: string) => () => Promise.reject({ code });

test.each<[string, string, () => Promise<unknown>, object]>([
  ['allowed', 'granted', async () => ({ coords: { ...point, accuracy: 900 } }), { kind: 'found', point }],
  ['refused', 'denied', async () => ({ coords: point }), { kind: 'denied' }],
  ['taken back meanwhile', 'granted', failing('ERR_LOCATION_UNAUTHORIZED'), { kind: 'denied' }],
  ['switched off', 'granted', failing('ERR_LOCATION_SETTINGS_UNSATISFIED'), { kind: 'failed' }],
  ['never found', 'granted', () => new Promise(() => undefined), { kind: 'failed' }],
])('a position that is %s', async (_, status, phoneAnswer, expected) => {
  jest.mocked(requestForegroundPermissionsAsync).mockResolvedValue({ status } as never);
  jest.mocked(getCurrentPositionAsync).mockImplementation(phoneAnswer as never);
  const position = findPosition();
  await jest.advanceTimersByTimeAsync(POSITION_TIMEOUT_MS);
  expect(await position).toEqual(expected);
});
