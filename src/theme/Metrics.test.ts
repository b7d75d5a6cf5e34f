function metricsOn(os: 'android' | 'ios', screen: { width: number; height: number }) {
  jest.resetModules();
  const { device } = jest.requireActual<typeof import('@/platform/device')>('@/platform/device');
  Object.assign(device, { os, screen, insets: { top: 47, bottom: 34 }, statusBarHeight: 24 });
  return jest.requireActual<typeof import('./Metrics')>('./Metrics').Metrics;
}

test.each([
  ['android', { navBarPaddingTop: 47, navBarPaddingBottom: 34, statusBarHeight: 24 }],
  ['ios', { navBarPaddingTop: 47, navBarPaddingBottom: 34, statusBarHeight: 0 }],
] as const)('an %s phone started in landscape is measured upright, with its own bars', (os, bars) => {
  expect(metricsOn(os, { width: 844, height: 390 })).toMatchObject({
    screenWidth: 390,
    screenHeight: 844,
    ...bars,
  });
});
