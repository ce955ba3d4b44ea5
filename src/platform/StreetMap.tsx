import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import MapView from 'react-native-maps';
import type { Point } from './position';

/** The centre of the map, and the degrees of latitude in view. */
export interface MapRegion extends Point {
  latitudeDelta: number;
}

/** The API key for the phone's map, and the address of the map tiles for browsers. */
export interface MapSource {
  key: string;
  tilesUrl: string;
}

export interface StreetMapProps {
  source: MapSource;
  /** The initial region. When another object is passed, the map glides to its region. */
  region: MapRegion;
  glideMs: number;
  label: string;
  /** Called when the retailer begins to move the map. The map may glide on after the finger is lifted. */
  onMoveByHand?: () => void;
  /**
   * Called with the centre once the map stands still after the retailer has moved it. Without it the map can't be
   * moved.
   */
  onMovedByHand?: (centre: Point) => void;
}

/** On a phone, a map without a key crashes the app. */
export const canShowMap = (source: MapSource) => source.key !== '';

const withSpans = (region: MapRegion) => ({ ...region, longitudeDelta: 0 });

/** Fills its parent. */
export function StreetMap({ region, glideMs, label, onMoveByHand, onMovedByHand }: StreetMapProps) {
  const map = useRef<MapView>(null);
  const [opening] = useState(region);
  const [isReady, setIsReady] = useState(false);
  const isMovable = onMovedByHand !== undefined;

  // The map ignores animations until it is ready.
  useEffect(() => {
    if (isReady && region !== opening) map.current?.animateToRegion(withSpans(region), glideMs);
  }, [isReady, region, opening, glideMs]);

  return (
    <MapView
      ref={map}
      accessibilityLabel={label}
      style={StyleSheet.absoluteFill}
      initialRegion={withSpans(opening)}
      scrollEnabled={isMovable}
      zoomEnabled={isMovable}
      // `onRegionChangeComplete` returns the centre of the visible area, which a tilt would shift.
      pitchEnabled={false}
      rotateEnabled={false}
      toolbarEnabled={false}
      onMapReady={() => setIsReady(true)}
      onRegionChangeStart={(_, { isGesture }) => isGesture && onMoveByHand?.()}
      onRegionChangeComplete={({ latitude, longitude }, { isGesture }) => {
        if (isGesture) onMovedByHand?.({ latitude, longitude });
      }}
    />
  );
}
