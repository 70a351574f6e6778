// Loads telemetryCore anew for each platform, with linked native modules in place, and checks that
// calls and the session listener reach them.
it.each(['ios', 'android'] as const)('uses the library that a build for %s links', (os) => {
  jest.resetModules();
  const { NativeModules, Platform }: typeof import('react-native') =
    jest.requireActual('react-native');
  Platform.OS = os;
  const createModule = () => ({ addListener: jest.fn(), removeListeners: jest.fn() });
  const linked = {
    RNPravexCore: { ...createModule(), setPageName: jest.fn() },
    RNPravexCoreEventEmitter: createModule(),
    RNPravexAnalytics: { endUITrace: jest.fn() },
  };
  // Has to happen before telemetryCore is loaded, because that module reads NativeModules once, at
  // its top level.
  Object.assign(NativeModules, linked);

  const telemetry: typeof import('./telemetryCore') = jest.requireActual('./telemetryCore');
  telemetry.telemetryCore.setPageName('Dashboard', null);
  telemetry.telemetryAnalytics.endUITrace(null);
  telemetry.onSessionIdChanged(() => undefined);

  expect(linked.RNPravexCore.setPageName).toHaveBeenCalledWith('Dashboard', null);
  expect(linked.RNPravexAnalytics.endUITrace).toHaveBeenCalledWith(null);
  // On iOS the events come from a module of their own, on Android from the core itself.
  const source = os === 'ios' ? linked.RNPravexCoreEventEmitter : linked.RNPravexCore;
  expect(source.addListener).toHaveBeenCalledWith('onSessionIdChanged');
});
