/*
 * Wraps the native Google map, and defines the region, handle and props that the browser's map
 * takes too. The caller's props go straight to the native map, but its ref gets a small handle
 * with one method instead of the map itself.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import NativeMap, { PROVIDER_GOOGLE } from 'react-native-maps';
import type { Coordinates } from './types';

export interface Region extends Coordinates {
  /**
   * The deltas are the degrees between opposite edges of the view, so smaller ones mean a closer
   * zoom.
   */
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapViewHandle {
  animateToRegion(region: Region, duration: number): void;
}

export interface MapViewProps {
  ref?: Ref<MapViewHandle>;
  initialRegion: Region;
  scrollEnabled?: boolean;
  testID?: string;
  /**
   * Runs repeatedly while the map moves, and `onRegionChangeComplete` once the move has ended.
   */
  onRegionChange?(region: Region, details: { isGesture?: boolean }): void;
  onRegionChangeComplete?(region: Region, details: { isGesture?: boolean }): void;
  onMapReady?(): void;
  onPress?(): void;
}

/** Fills its parent. It shows the device's position, and has no compass, rotation or buttons of its own. */
export function MapView({ ref, ...props }: MapViewProps) {
  const map = useRef<NativeMap>(null);
  useImperativeHandle(ref, () => ({
    // Does nothing while no native map is mounted.
    animateToRegion: (region, duration) => map.current?.animateToRegion(region, duration),
  }));

  return (
    <NativeMap
      {...props}
      ref={map}
      provider={PROVIDER_GOOGLE}
      showsUserLocation
      showsMyLocationButton={false}
      showsCompass={false}
      rotateEnabled={false}
      style={StyleSheet.absoluteFill}
    />
  );
}
