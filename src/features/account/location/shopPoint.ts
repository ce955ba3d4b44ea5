import type { Profile } from '@/core/api/types/account';
import type { Point } from '@/platform/position';
import type { MapRegion } from '@/platform/StreetMap';

const WHOLE_COUNTRY: MapRegion = { latitude: 20.5937, longitude: 78.9629, latitudeDelta: 25 };
const STREET_SPAN = 0.0025;

/** The marketplace writes 0 and 0 for a shop that has no point. */
export function pointOf(place: Pick<Profile, 'latitude' | 'longitude'>): Point | null {
  const [latitude, longitude] = [Number(place.latitude ?? 0), Number(place.longitude ?? 0)];
  const isPoint = Number.isFinite(latitude + longitude) && (latitude !== 0 || longitude !== 0);
  return isPoint ? { latitude, longitude } : null;
}

/** The streets around a point, and without one the whole country. */
export const regionAround = (point: Point | null): MapRegion =>
  point
    ? { latitude: point.latitude, longitude: point.longitude, latitudeDelta: STREET_SPAN }
    : WHOLE_COUNTRY;
