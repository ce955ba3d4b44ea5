import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { getGeoAddress, placeDetails } from '@/core/api/deliveryApi';
import type { Profile } from '@/core/api/types/account';
import type { PlacePrediction } from '@/core/api/types/places';
import { errorToast } from '@/core/helpers/errorToast';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import { useNavigator } from '@/core/navigation/routes';
import { findPosition, mayFindPosition, type Point } from '@/platform/position';
import { pointOf, regionAround } from './shopPoint';

interface Place {
  point: Point;
  address: string;
  /** The point was moved, and `address` is still that of the previous point. */
  isAddressDue?: boolean;
}

export type GpsState = 'idle' | 'searching' | 'denied';

function storedPlace(profile: Profile): Place | null {
  const point = pointOf(profile);
  return point && profile.address ? { point, address: profile.address } : null;
}

/** The shop's location, which the retailer sets by a search, by GPS or by moving the map, and its address. */
export function useShopLocation(profile: Profile) {
  const navigator = useNavigator();
  const isOpen = useIsOpen();
  const [place, setPlace] = useState(() => storedPlace(profile));
  const [region, setRegion] = useState(() => regionAround(place?.point ?? null));
  const [gps, setGps] = useState<GpsState>('idle');
  // Shared by both kinds of lookup, so that a new choice cancels the lookup of the previous one.
  const lookup = useLatestRequest();
  const [isLookingUp, setIsLookingUp] = useState(false);
  /** Incremented on each choice of the retailer; a GPS answer from before it is dropped. */
  const decisions = useRef(0);
  /** True while the retailer drags the map, and while it glides on after the drag. */
  const isMoving = useRef(false);
  /** Set when NEXT was pressed before the address was found. `mayRepeat` allows a second lookup. */
  const waitingNext = useRef<{ mayRepeat: boolean } | null>(null);
  const [isNextWaiting, setIsNextWaiting] = useState(false);

  function setWaitingNext(waiting: typeof waitingNext.current) {
    waitingNext.current = waiting;
    setIsNextWaiting(waiting !== null);
  }

  function openAddress({ point, address }: Place) {
    if (navigator.isFocused()) navigator.navigate('ShopAddress', { address, ...point });
  }

  function endLookup(found: Place | null) {
    if (found) setPlace(found);
    else errorToast();
    if (found && waitingNext.current) openAddress(found);
    setIsLookingUp(false);
    setWaitingNext(null);
  }

  function getAddress(point: Point) {
    setIsLookingUp(true);
    lookup.ask(
      async (signal) => {
        const coordinates = `${point.latitude}, ${point.longitude}`;
        const answer = await getGeoAddress(coordinates, signal);
        const isRepeated = !(answer.ok && answer.data.results[0]) && waitingNext.current?.mayRepeat;
        return isRepeated ? getGeoAddress(coordinates, signal) : answer;
      },
      (answer) => {
        const address = answer.ok ? answer.data.results[0]?.formatted_address : null;
        endLookup(address ? { point, address } : null);
      },
    );
  }

  function changeLocation(point: Point) {
    setPlace((held) => ({ point, address: held?.address ?? '', isAddressDue: true }));
    getAddress(point);
  }

  /** Without a location yet, dragging the map of the whole country chooses nothing. */
  function startMove() {
    if (!place) return;
    decisions.current += 1;
    isMoving.current = true;
    setWaitingNext(null);
    lookup.cancel();
    setIsLookingUp(false);
  }

  function endMove(centre: Point) {
    if (!isMoving.current) return;
    isMoving.current = false;
    changeLocation(centre);
  }

  /** Moves the map to a point. This ends a drag of the retailer, for which `endMove` isn't called any more. */
  function glideTo(point: Point) {
    isMoving.current = false;
    setRegion(regionAround(point));
  }

  function handleSelectAddress({ place_id }: PlacePrediction) {
    decisions.current += 1;
    isMoving.current = false;
    setWaitingNext(null);
    setIsLookingUp(true);
    lookup.ask(
      (signal) => placeDetails('GET', place_id, signal),
      (answer) => {
        const details = answer.ok ? answer.data.result : null;
        const location = details?.geometry?.location;
        const point = pointOf({ latitude: location?.lat, longitude: location?.lng });
        const address = details?.formatted_address;
        if (!point || !address) return endLookup(null);
        glideTo(point);
        endLookup({ point, address });
      },
    );
  }

  async function getCurrentLocation(becomesPoint: boolean) {
    const decided = decisions.current;
    if (becomesPoint) setGps('searching');
    const position = await findPosition();
    if (!isOpen.current) return;
    setGps((state) => (position.kind === 'denied' ? 'denied' : becomesPoint ? 'idle' : state));
    if (decisions.current !== decided) return;
    if (position.kind === 'failed') errorToast();
    if (position.kind !== 'found' || !becomesPoint) return;
    glideTo(position.point);
    setWaitingNext(null);
    changeLocation(position.point);
  }

  const handleLoad = useEffectEvent(() => getCurrentLocation(place === null));
  useEffect(() => {
    void handleLoad();
  }, []);

  const noticePermission = useEffectEvent(() => {
    setGps('idle');
    if (place === null) void getCurrentLocation(true);
  });
  const isDenied = gps === 'denied';
  useEffect(() => {
    if (!isDenied) return;
    const listener = AppState.addEventListener('change', async (state) => {
      if (state === 'active' && (await mayFindPosition()) && isOpen.current) noticePermission();
    });
    return () => listener.remove();
  }, [isDenied, isOpen]);

  /** Opens the address form, after looking up the point's address if that is still missing. */
  function next() {
    if (!place) return;
    decisions.current += 1;
    if (isMoving.current) return setWaitingNext({ mayRepeat: true });
    if (!isLookingUp && !place.isAddressDue) return openAddress(place);
    setWaitingNext({ mayRepeat: isLookingUp });
    if (!isLookingUp) getAddress(place.point);
  }

  return {
    place,
    region,
    gps,
    isNextWaiting,
    handleSelectAddress,
    getCurrentLocation,
    startMove,
    endMove,
    next,
  };
}
