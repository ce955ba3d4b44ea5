import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

/** In degrees. */
export interface Point {
  latitude: number;
  longitude: number;
}

export type Position = { kind: 'found'; point: Point } | { kind: 'denied' } | { kind: 'failed' };

/** Under a shop's roof a phone may look for satellites for ever. */
export const POSITION_TIMEOUT_MS = 20_000;

/** How Android and how browsers tell a refusal. */
const REFUSALS: unknown[] = ['ERR_LOCATION_UNAUTHORIZED', 1];

// Without an age a browser answers with the first position that it ever found.
const OPTIONS = { accuracy: Accuracy.High, maximumAge: 0 };

/** Asks for the permission where it is lacking, then where the phone is. A coarse position will do: the map corrects it. */
export async function findPosition(): Promise<Position> {
  let timeout: ReturnType<typeof setTimeout> | undefined;
  try {
    const { status } = await requestForegroundPermissionsAsync();
    if (status !== 'granted') return { kind: 'denied' };
    const tooLate = new Promise<null>((resolve) => {
      timeout = setTimeout(() => resolve(null), POSITION_TIMEOUT_MS);
    });
    const found = await Promise.race([getCurrentPositionAsync(OPTIONS), tooLate]);
    if (!found) return { kind: 'failed' };
    return { kind: 'found', point: { latitude: found.coords.latitude, longitude: found.coords.longitude } };
  } catch (error) {
    return { kind: REFUSALS.includes((error as { code?: unknown } | null)?.code) ? 'denied' : 'failed' };
  } finally {
    clearTimeout(timeout);
  }
}

/** The permission as it stands; the retailer sees no question. */
export const mayFindPosition = (): Promise<boolean> =>
  getForegroundPermissionsAsync().then(
    ({ status }) => status === 'granted',
    () => false,
  );
