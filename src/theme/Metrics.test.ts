// The screen must be set before `Metrics` is required, since it measures on loading: min(844, 390)
// gives width 390.
test('a phone started in landscape is measured upright', () => {
  const { device } = jest.requireActual<typeof import('@/platform/device')>('@/platform/device');
  device.screen = { width: 844, height: 390 };
  const { Metrics } = jest.requireActual<typeof import('./Metrics')>('./Metrics');
  expect(Metrics).toMatchObject({ screenWidth: 390, screenHeight: 844 });
});
