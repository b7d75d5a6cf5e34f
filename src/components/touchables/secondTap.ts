import type { GestureResponderEvent } from 'react-native';

const SPOT_SIZE = 20;
const PAUSE_MS = 1000;
const PATIENCE_MS = 2000;

/** The last press that counted, and the time of the latest touch on its spot. */
const last = { control: '', x: 0, y: 0, time: Number.NEGATIVE_INFINITY };
/** The control that has refused presses there since. */
const refusing = { control: '', since: 0 };

const isAgain = ({ pageX, pageY }: { pageX: number; pageY: number }, time: number) =>
  Math.hypot(pageX - last.x, pageY - last.y) < SPOT_SIZE && time - last.time < PAUSE_MS;

/** When the finger left the screen, however late the app hears of it. A browser's event has only the latter. */
const timeOf = ({ nativeEvent, timeStamp }: GestureResponderEvent) => nativeEvent.timestamp ?? timeStamp;

/**
 * Many customers tap twice, and the second tap hits whatever has appeared under the finger. It counts only on the
 * control that took the first, and on one that has refused for two seconds, as some customers tap once a second. After
 * "back.form" a plain "back" counts too, but not the other way round.
 * TalkBack's presses have no place and always count, as a mouse's do, which is aimed anew.
 */
export function isStrayTap(event: GestureResponderEvent, control: string): boolean {
  const { nativeEvent } = event;
  if ('pointerType' in nativeEvent && nativeEvent.pointerType !== 'touch') return false;
  const time = timeOf(event);
  if (!last.control.startsWith(control) && isAgain(nativeEvent, time)) {
    if (control !== refusing.control) Object.assign(refusing, { control, since: time });
    if (time - refusing.since < PATIENCE_MS) return true;
  }
  Object.assign(last, { control, x: nativeEvent.pageX, y: nativeEvent.pageY, time });
  refusing.control = '';
  return false;
}

/** Hears of every touch, also of those that hit nothing: who goes on tapping while a screen loads gets no further. */
export function followTouch(event: GestureResponderEvent): void {
  const [touch] = event.nativeEvent.changedTouches;
  if (touch && isAgain(touch, timeOf(event))) last.time = timeOf(event);
}
