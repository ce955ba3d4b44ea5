import type { Map as LeafletMap } from 'leaflet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Point } from './position';
import type { MapRegion, MapSource, StreetMapProps } from './StreetMap';

const TILE_SIZE = 256;
const ZOOMS = { minZoom: 3, maxZoom: 19 };

/**
 * The rules of Leaflet's style sheet that this map needs. The whole sheet would be loaded with the app's first page.
 */
const RULES = `
.leaflet-container { overflow: hidden; }
.leaflet-pane, .leaflet-layer, .leaflet-tile-container, .leaflet-tile { position: absolute; left: 0; top: 0; }
.leaflet-tile { visibility: hidden; user-select: none; pointer-events: none; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-grab { cursor: grab; touch-action: none; outline-offset: -2px; }`;

export const canShowMap = (source: MapSource) => source.tilesUrl !== '';

/** The closest zoom level that shows the whole region. */
function zoomFor({ latitude, latitudeDelta }: MapRegion, height: number): number {
  const worldSize = (height * 360 * Math.cos((latitude * Math.PI) / 180)) / latitudeDelta;
  return Math.max(ZOOMS.minZoom, Math.min(ZOOMS.maxZoom, Math.floor(Math.log2(worldSize / TILE_SIZE))));
}

// Loaded separately, because Leaflet is far larger than the screens with a map.
const loadLeaflet = () => import('leaflet').catch(() => null);

interface OpenMap {
  glideTo(region: MapRegion, milliseconds: number): void;
  close(): void;
}

function openMap(
  leaflet: typeof import('leaflet'),
  frame: HTMLElement,
  tilesUrl: string,
  opening: MapRegion,
  { onMoveByHand, onMovedByHand }: Pick<StreetMapProps, 'onMoveByHand' | 'onMovedByHand'>,
): OpenMap {
  const isMovable = onMovedByHand !== undefined;
  // Zoom around the centre, so that the point under the pin stays.
  const zooming = isMovable && 'center';
  const map: LeafletMap = leaflet.map(frame, {
    ...ZOOMS,
    center: [opening.latitude, opening.longitude],
    zoom: zoomFor(opening, frame.clientHeight),
    dragging: isMovable,
    keyboard: isMovable,
    touchZoom: zooming,
    scrollWheelZoom: zooming,
    doubleClickZoom: zooming,
    boxZoom: false,
    zoomControl: false,
    attributionControl: false,
    zoomAnimation: false,
    fadeAnimation: false,
    trackResize: false,
  });
  leaflet.tileLayer(tilesUrl, { ...ZOOMS, updateWhenZooming: false, updateWhenIdle: false }).addTo(map);

  // Leaflet reports the end of every move, so remember whether the retailer started it.
  let isByHand = false;
  function beginByHand() {
    isByHand = true;
    onMoveByHand?.();
  }
  map.on('dragstart', beginByHand);
  map.on('keydown', ({ originalEvent }) => {
    if (originalEvent.key.startsWith('Arrow')) beginByHand();
  });
  map.on('moveend', () => {
    if (!isByHand) return;
    isByHand = false;
    const { lat, lng } = map.getCenter().wrap();
    onMovedByHand?.({ latitude: lat, longitude: lng });
  });

  const resizes = new ResizeObserver(() => map.invalidateSize());
  resizes.observe(frame);

  let shown = opening;
  return {
    glideTo(region, milliseconds) {
      if (region === shown) return;
      shown = region;
      isByHand = false;
      const zoom = zoomFor(region, frame.clientHeight);
      map.flyTo([region.latitude, region.longitude], zoom, { duration: milliseconds / 1000 });
    },
    close() {
      isByHand = false;
      resizes.disconnect();
      map.remove();
    },
  };
}

export function StreetMap({ source, region, glideMs, label, onMoveByHand, onMovedByHand }: StreetMapProps) {
  const frame = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<OpenMap | null>(null);
  const tellBegin = useEffectEvent(() => onMoveByHand?.());
  const tellEnd = useEffectEvent((centre: Point) => onMovedByHand?.(centre));
  const open = useEffectEvent((leaflet: typeof import('leaflet'), element: HTMLElement) =>
    openMap(leaflet, element, source.tilesUrl, region, {
      onMoveByHand: () => tellBegin(),
      onMovedByHand: onMovedByHand && ((centre) => tellEnd(centre)),
    }),
  );

  useEffect(() => {
    let isShown = true;
    let opened: OpenMap | undefined;
    // If Leaflet can't be loaded, the map stays empty. The search and the phone's position still work.
    void loadLeaflet().then((leaflet) => {
      if (!isShown || !leaflet || !frame.current) return;
      opened = open(leaflet, frame.current);
      setMap(opened);
    });
    return () => {
      isShown = false;
      opened?.close();
    };
  }, []);

  useEffect(() => {
    map?.glideTo(region, glideMs);
  }, [map, region, glideMs]);

  return (
    <>
      <style>{RULES}</style>
      <div ref={frame} role="application" aria-label={label} style={{ position: 'absolute', inset: 0 }} />
    </>
  );
}
