/*
 * Draws a street pattern whose background position follows the centre of the map. `region` is
 * where the last finished move ended, and `shown` is the centre drawn right now; they differ only
 * during a drag. Pointer drags, the `mapMove` signal and the caller's `animateToRegion` all pass
 * through `move`, which keeps the two in step and reports to the caller.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { MapViewProps, Region } from './MapView';
import type { Coordinates } from './types';
import { isOnTopScreen } from './virtual-device/dom';
import { type Drag, watchDrags } from './virtual-device/drags';
import { signals } from './virtual-device/signals';

/**
 * The scale of both axes: 160 pixels are 160 / 160,000 = 0.001 degrees.
 */
const PIXELS_PER_DEGREE = 160_000;
const STREETS = [
  'repeating-linear-gradient(0deg, #fff 0 10px, transparent 10px 140px)',
  'repeating-linear-gradient(90deg, #fff 0 10px, transparent 10px 140px)',
].join();
/**
 * Must equal the length at which the gradients in `STREETS` repeat, or the streets would jump when
 * an offset wraps round.
 */
const BLOCK = 140;

/** An endless grid of streets that can be dragged. */
export function MapView({ ref, initialRegion, scrollEnabled = true, testID, ...events }: MapViewProps) {
  const element = useRef<HTMLDivElement>(null);
  const [region, setRegion] = useState(initialRegion);
  // Starts as the same object as `region`, and is so again after each finished move. A raised
  // pointer counts as a press only while the two are identical.
  const [shown, setShown] = useState<Coordinates>(initialRegion);

  function move(next: Region, isGesture: boolean, isComplete = true) {
    setShown(next);
    events.onRegionChange?.(next, { isGesture });
    if (!isComplete) return;
    setRegion(next);
    events.onRegionChangeComplete?.(next, { isGesture });
  }

  // The distance counts from the start of the drag, so it is added to `region`, which stays put
  // until the end; added to `shown`, it would count twice. The map follows the finger: 160 pixels
  // to the right take 0.001 from the longitude, 160 down add 0.001 to the latitude.
  const drag = useEffectEvent(({ dx, dy }: Drag, isComplete: boolean) => {
    const latitude = region.latitude + dy / PIXELS_PER_DEGREE;
    const longitude = region.longitude - dx / PIXELS_PER_DEGREE;
    if (scrollEnabled) move({ ...region, latitude, longitude }, true, isComplete);
  });
  // A map under another screen answers false and stays put. One on top answers true even when
  // scrolling is off and nothing moves.
  const dragTo = useEffectEvent((centre: Coordinates) => {
    if (!isOnTopScreen(element.current)) return false;
    if (scrollEnabled) move({ ...region, ...centre }, true);
    return true;
  });
  const reportReady = useEffectEvent(() => events.onMapReady?.());

  // Jumps at once, whatever the duration, and runs both region callbacks before it returns.
  useImperativeHandle(ref, () => ({ animateToRegion: (next) => move(next, false) }));

  useEffect(() => {
    if (!element.current) return;
    const stopDrags = watchDrags(element.current, {
      onMove: (distance) => drag(distance, false),
      onEnd: (distance) => drag(distance, true),
    });
    const stopMoves = signals.mapMove.subscribe((centre) => dragTo(centre));
    // Comes last: the drags are watched and the caller's ref is set by now, so the caller may move
    // the map in reply.
    reportReady();
    return () => {
      stopDrags();
      stopMoves();
    };
  }, []);

  // One block looks like the next, so only the remainder matters: 0.001 degrees are 160 pixels,
  // drawn as 20px.
  const offset = (degrees: number) => `${(degrees * PIXELS_PER_DEGREE) % BLOCK}px`;
  return (
    <div
      ref={element}
      role="application"
      data-testid={testID}
      data-centre={`${shown.latitude},${shown.longitude}`}
      onPointerUp={() => shown === region && events.onPress?.()}
      style={{
        position: 'absolute',
        inset: 0,
        touchAction: 'none',
        cursor: 'grab',
        backgroundColor: '#e6e9e2',
        backgroundImage: STREETS,
        backgroundSize: `${BLOCK}px ${BLOCK}px`,
        backgroundPosition: `${offset(-shown.longitude)} ${offset(shown.latitude)}`,
      }}
    />
  );
}
