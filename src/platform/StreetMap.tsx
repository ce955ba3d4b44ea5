import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import MapView from 'react-native-maps';
import type { Point } from './position';

/** A centre, and how many degrees are in view from top to bottom. */
export interface MapRegion extends Point {
  latitudeDelta: number;
}

/** The phone's map needs the key that the app was built with, a browser's the address of its pictures. */
export interface MapSource {
  key: string;
  tilesUrl: string;
}

export interface StreetMapProps {
  source: MapSource;
  /** Where it opens. Each further region, told from the last one by identity, is where it glides to. */
  region: MapRegion;
  glideMs: number;
  label: string;
  /** Hears that the retailer begins to move the map, which may glide on by itself after that. */
  onMoveByHand?: () => void;
  /** Hears the centre when the map has come to rest after the retailer moved it. Without it the map is a picture. */
  onMovedByHand?: (centre: Point) => void;
}

/** A map without its key would end the app. */
export const canShowMap = (source: MapSource) => source.key !== '';

const withSpans = (region: MapRegion) => ({ ...region, longitudeDelta: 0 });

/** Fills the view that it stands in. */
export function StreetMap({ region, glideMs, label, onMoveByHand, onMovedByHand }: StreetMapProps) {
  const map = useRef<MapView>(null);
  const [opening] = useState(region);
  const [isReady, setIsReady] = useState(false);
  const isMovable = onMovedByHand !== undefined;

  // Until it is ready the map forgets every move that it is told.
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
      // The centre that it tells is that of the area in view, which a tilt would shift.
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
