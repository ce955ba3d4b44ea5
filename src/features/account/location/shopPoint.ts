import type { Profile } from '@/core/api/types/account';
import type { Point } from '@/platform/position';
import type { MapRegion } from '@/platform/StreetMap';

const WHOLE_COUNTRY: MapRegion = { latitude: 20.5937, longitude: 78.9629, latitudeDelta: 25 };
const STREET_SPAN = 0.0025;

/** The shop's coordinates. Null if it has none, which the server may write as 0 and 0. */
export function pointOf(place: Pick<Profile, 'latitude' | 'longitude'>): Point | null {
  const [latitude, longitude] = [Number(place.latitude ?? 0), Number(place.longitude ?? 0)];
  const isPoint = Number.isFinite(latitude + longitude) && (latitude !== 0 || longitude !== 0);
  return isPoint ? { latitude, longitude } : null;
}

/** The map's region: the streets around the point, or the whole country without one. */
export const regionAround = (point: Point | null): MapRegion =>
  point
    ? { latitude: point.latitude, longitude: point.longitude, latitudeDelta: STREET_SPAN }
    : WHOLE_COUNTRY;
