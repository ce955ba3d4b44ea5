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

/** Indoors a phone may search for satellites for ever. */
export const POSITION_TIMEOUT_MS = 20_000;

/** The error codes of a refused permission, on Android and in browsers. */
const REFUSALS: unknown[] = ['ERR_LOCATION_UNAUTHORIZED', 1];

// Without `maximumAge` a browser returns the first position it ever found.
const OPTIONS = { accuracy: Accuracy.High, maximumAge: 0 };

/**
 * Asks for the permission if needed and returns the phone's position. A coarse position is enough, since the retailer
 * corrects it on the map.
 */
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

/** Reads the permission without asking for it. */
export const mayFindPosition = (): Promise<boolean> =>
  getForegroundPermissionsAsync().then(
    ({ status }) => status === 'granted',
    () => false,
  );
