/*
 * Stands in for modules built around a native view: web view, map, mask, camera, date picker and
 * video. A view from nativeView renders a host element with the props it got and offers its
 * commands through the ref. Commands are noted in phone.records, while permissions, the picked
 * date and video events come from phone.
 */
import { createElement, type Ref, useImperativeHandle, useState } from 'react';
import { listen, permissionResponse, phone, withDefault } from './phone';

/** A native view that keeps its props, so that a test raises its events with `fireEvent`. */
function nativeView(name: string, commands: object = {}) {
  // biome-ignore lint/correctness/noComponentHookFactories: each view is made once, when this file loads
  return function NativeView({ ref, ...props }: { ref?: Ref<object> }) {
    // The caller's ref gets the commands and not the host element, so only what is listed for a
    // view can be called on it.
    useImperativeHandle(ref, () => commands);
    return createElement(name, props);
  };
}

const command = (name: string) => () => phone.records.system.push(name);

export const webView = {
  WebView: nativeView('WebView', {
    goBack: command('webViewGoBack'),
    stopLoading: command('webViewStop'),
    injectJavaScript: (script: string) => phone.records.webViewScripts.push(script),
  }),
};

export const maps = withDefault(nativeView('MapView', { animateToRegion: command('moveMap') }), {
  PROVIDER_GOOGLE: 'google',
});

export const maskedView = withDefault(nativeView('MaskedView'));

export const camera = {
  CameraView: nativeView('CameraView'),
  Camera: {
    getCameraPermissionsAsync: () => permissionResponse('camera'),
    requestCameraPermissionsAsync: () => permissionResponse('camera'),
  },
};

export const dateTimePicker = withDefault(nativeView('DateTimePicker'), {
  DateTimePickerAndroid: {
    // Answers before open returns: with phone.pickedDate if there is one, otherwise as dismissed.
    open: (options: { onValueChange(event: object, date: Date): void; onDismiss(): void }) =>
      phone.pickedDate ? options.onValueChange({}, phone.pickedDate) : options.onDismiss(),
  },
});

function createPlayer() {
  const player = {
    playing: false,
    status: 'loading',
    currentTime: 0,
    // Changes the flag but raises no event; a test does that with phone.emitVideoEvent.
    play: () => Object.assign(player, { playing: true }),
    pause: () => Object.assign(player, { playing: false }),
    // The players share one list of listeners for all video events, so the name is compared here
    // to pass on only the event asked for.
    addListener: (event: string, listener: (payload?: object) => void) => ({
      remove: listen('video', ({ name, payload }) => name === event && listener(payload)),
    }),
  };
  return player;
}

export const video = {
  VideoView: nativeView('VideoView'),
  // As the state's initialiser, createPlayer runs on the first render only, so a component keeps
  // one player across its renders.
  useVideoPlayer: () => useState(createPlayer)[0],
};
