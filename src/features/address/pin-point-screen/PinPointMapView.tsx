/*
 * Wraps the platform map so that a parent can animate it and switch its scrolling through a ref. A
 * change event sets a flag, and the end of a change is passed on while that flag is set, which
 * then clears it.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { MapView, type MapViewHandle, type MapViewProps, type Region } from '@/platform/MapView';

export interface PinPointMapHandle {
  animateToRegion(region: Region): void;
  enableScroll(): void;
  disableScroll(): void;
}

interface Props
  extends Pick<MapViewProps, 'initialRegion' | 'onRegionChange' | 'onRegionChangeComplete' | 'onMapReady'> {
  ref?: Ref<PinPointMapHandle>;
  onMapPress?: () => void;
}

const ANIMATION_MS = 1000;

/** The map also reports the end of moves that never began; those are not passed on. */
export function PinPointMapView({
  ref,
  onRegionChange,
  onRegionChangeComplete,
  onMapPress,
  ...props
}: Props) {
  const map = useRef<MapViewHandle>(null);
  // A ref and not state: the two handlers alone use it, and a new value needs no render.
  const hasChangeBegun = useRef(false);
  const [scrollEnabled, setScrollEnabled] = useState(true);

  // An animation asked for while the map is not mounted does nothing, as `map.current` is null
  // then.
  useImperativeHandle(ref, () => ({
    animateToRegion: (region) => map.current?.animateToRegion(region, ANIMATION_MS),
    enableScroll: () => setScrollEnabled(true),
    disableScroll: () => setScrollEnabled(false),
  }));

  return (
    <MapView
      {...props}
      ref={map}
      testID="viewMap"
      scrollEnabled={scrollEnabled}
      onPress={onMapPress}
      onRegionChange={(region, details) => {
        onRegionChange?.(region, details);
        hasChangeBegun.current = true;
      }}
      onRegionChangeComplete={(region, details) => {
        if (hasChangeBegun.current) onRegionChangeComplete?.(region, details);
        hasChangeBegun.current = false;
      }}
    />
  );
}
