import { useRef, useState } from 'react';
import { LATITUDE_DELTA, LONGITUDE_DELTA } from '@/config/constants';
import { Translator } from '@/i18n/translator';
import type { Region } from '@/platform/MapView';
import { type GeocodedAddress, ReverseGeocoder } from '@/platform/places';
import type { Coordinates } from '@/platform/types';
import type { PinPointMapHandle } from './PinPointMapView';

/** The map's centre and its address. Every move drops the address, and with it any answer still under way. */
export function usePin(start: Coordinates) {
  const map = useRef<PinPointMapHandle>(null);
  const [initialRegion] = useState<Region>({
    latitude: start.latitude,
    longitude: start.longitude,
    latitudeDelta: LATITUDE_DELTA,
    longitudeDelta: LONGITUDE_DELTA,
  });
  const region = useRef(initialRegion);
  const [isMapReady, setIsMapReady] = useState(false);
  const moves = useRef(0);
  const isDragged = useRef(false);
  /** Undefined while it is being looked up; null when none was found. */
  const [address, setAddress] = useState<GeocodedAddress | null>();
  const [hasFailed, setHasFailed] = useState(false);

  /** @returns a test of whether the pin has stayed put since this call */
  function watchMoves() {
    const before = moves.current;
    return () => moves.current === before;
  }

  function resetAddress(known?: GeocodedAddress) {
    moves.current += 1;
    setAddress(known);
    setHasFailed(false);
  }

  /** No address could be asked for, which is not to say that there is none. */
  function fail() {
    setAddress(null);
    setHasFailed(true);
  }

  async function decode(position: Coordinates) {
    resetAddress();
    const isCurrent = watchMoves();
    const found = await ReverseGeocoder.geocode(position, Translator.currentLocale()).catch(() => undefined);
    if (!isCurrent()) return;
    if (found === undefined) fail();
    else setAddress(found);
  }

  function moveTo({ latitude, longitude }: Coordinates, known?: GeocodedAddress) {
    isDragged.current = false;
    region.current = { ...region.current, latitude, longitude };
    if (known) resetAddress(known);
    else void decode(region.current);
    map.current?.animateToRegion(region.current);
  }

  return {
    map,
    isMapReady,
    address,
    hasFailed,
    fail,
    watchMoves,
    decode,
    moveTo,
    currentRegion: () => region.current,
    mapProps: {
      initialRegion,
      onMapReady() {
        setIsMapReady(true);
        // A map that was still loading has ignored the moves so far.
        if (region.current !== initialRegion) map.current?.animateToRegion(region.current);
      },
      onRegionChange(_region: Region, { isGesture }: { isGesture?: boolean }) {
        if (!isGesture) return;
        isDragged.current = true;
        resetAddress();
      },
      onRegionChangeComplete(next: Region, { isGesture }: { isGesture?: boolean }) {
        region.current = next;
        // The glide after a drag may end without the gesture flag.
        if (isGesture || isDragged.current) void decode(next);
        isDragged.current = false;
      },
    },
  };
}
