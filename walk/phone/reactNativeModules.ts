import { FRAME_MS, INSETS, SCREEN, type System } from './device';
import { asyncMethods, constants, LISTENERS, methods, uncalledModules } from './methods';

/** An animation draws nothing here. It ends at its goal when its time is up, unless it is a loop. */
function animations() {
  // Holds the end callback of each animation that has not ended, by animation id.
  const running = new Map<number, (result: object) => void>();
  return {
    ...LISTENERS,
    ...methods(`startOperationBatch finishOperationBatch createAnimatedNode updateAnimatedNodeConfig getValue
      dropAnimatedNode connectAnimatedNodes disconnectAnimatedNodes connectAnimatedNodeToView restoreDefaultValues
      disconnectAnimatedNodeFromView setAnimatedNodeValue addAnimatedEventToView removeAnimatedEventFromView
      startListeningToAnimatedNodeValue stopListeningToAnimatedNodeValue`),
    startAnimatingNode(
      id: number,
      _node: number,
      { frames = [], toValue, iterations }: { frames?: number[]; toValue: number; iterations: number },
      onEnd: (result: object) => void,
    ) {
      // `delete` is true only while the id is still there, so whichever of timer and stop comes
      // first reports, and the later one is ignored.
      const end = (result: object) => running.delete(id) && onEnd(result);
      running.set(id, end);
      // With 30 frames the end comes after 30 * FRAME_MS, and with none on the next timer turn. A
      // loop, with iterations of -1, gets no timer and ends only when stopped.
      if (iterations !== -1) setTimeout(end, frames.length * FRAME_MS, { finished: true, value: toValue });
    },
    // The end is reported after the calling code has finished, not inside its call. The id is
    // looked up only then, so an unknown or already ended animation is passed over.
    stopAnimation: (id: number) => void setImmediate(() => running.get(id)?.({ finished: false })),
  };
}

export function reactNativeModules(os: System) {
  const metrics = { ...SCREEN, scale: 3, fontScale: 1 };
  const reactNativeVersion = { major: 0, minor: 86, patch: 0 };
  // A null URL tells the app that no link opened it. Both systems use this same module under
  // different names.
  const linking = { ...LISTENERS, ...asyncMethods('getInitialURL', null) };
  const own = {
    android: {
      IntentAndroid: linking,
      NativeAnimatedModule: animations(),
      PlatformConstants: constants({ reactNativeVersion, Version: 36, Release: '16' }),
      SoundManager: methods('playTouchSound'),
      SourceCode: constants({ scriptURL: 'assets://index.android.bundle' }),
    },
    ios: {
      KeyboardObserver: LISTENERS,
      LinkingManager: linking,
      NativeAnimatedTurboModule: animations(),
      PlatformConstants: constants({ reactNativeVersion, osVersion: '26.0', interfaceIdiom: 'phone' }),
      SourceCode: constants({ scriptURL: 'file:///main.jsbundle' }),
    },
  };
  // `getCurrentAppState` never calls back, so `initialAppState` is the only state the app is given
  // here.
  return {
    ...own[os],
    ...uncalledModules(
      'ExceptionsManager FileReaderModule ImageLoader NativeIdleCallbacksCxx WebSocketModule',
    ),
    AppState: { ...LISTENERS, ...constants({ initialAppState: 'active' }), ...methods('getCurrentAppState') },
    BlobModule: { ...constants({}), ...methods('addNetworkingHandler createFromParts release') },
    DeviceInfo: constants({ Dimensions: { window: metrics, screen: metrics }, isEdgeToEdge: true }),
    NativeMicrotasksCxx: { queueMicrotask },
    // No answer means the flag's default.
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => undefined }),
    StatusBarManager: {
      ...LISTENERS,
      ...constants({ HEIGHT: INSETS.top, DEFAULT_BACKGROUND_COLOR: 0 }),
      ...methods('setStyle setHidden setColor setTranslucent setNetworkActivityIndicatorVisible'),
    },
  };
}
