/*
 * Carries events from the virtual device to its subscribers. `emit` calls the listeners in the
 * order they subscribed, while `offer` looks for one that takes the value. Nothing is stored, so a
 * value sent while nobody listens is lost.
 */
import type { AppStatus, Coordinates, PushMessage, Unsubscribe, UpdateStatus } from '../types';

function createSignal<Value = void>() {
  const listeners = new Set<{ listener: (value: Value) => unknown }>();
  return {
    subscribe(listener: (value: Value) => unknown): Unsubscribe {
      // The wrapper gives each subscription an identity, so a function subscribed twice is called
      // twice and removed separately.
      const entry = { listener };
      listeners.add(entry);
      return () => {
        listeners.delete(entry);
      };
    },
    emit(value: Value) {
      // Iterates over a copy, so a listener may subscribe or unsubscribe without altering this
      // round.
      for (const { listener } of [...listeners]) listener(value);
    },
    /** Asks the newest listener first, and stops at the one that answers true. */
    offer: (value: Value) => [...listeners].reverse().some(({ listener }) => listener(value) === true),
  };
}

/** How the virtual device reaches the web facilities. */
export const signals = {
  back: createSignal(),
  link: createSignal<string>(),
  pushTap: createSignal<PushMessage>(),
  pushMessage: createSignal<PushMessage>(),
  qr: createSignal<string>(),
  connection: createSignal(),
  appState: createSignal<AppStatus>(),
  keyboard: createSignal<number>(),
  pull: createSignal(),
  mapMove: createSignal<Coordinates>(),
  updateStatus: createSignal<UpdateStatus>(),
  updateProgress: createSignal<number>(),
};
