import { setTimeout as pause } from 'node:timers/promises';
import { format } from 'node:util';

import { cleanup, fireEvent, render, screen } from '@testing-library/react-native/pure';
import { Profiler } from 'react';
import { AppRegistry, AppState, Linking, type AppStateStatus } from 'react-native';

import { ROOT_COMPONENT_NAME } from '@/app/rootComponentName';
import { buildConfiguration } from '../../buildConfiguration';
import { disconnect, fetchWithCookies } from './network';

/** A busy machine may take its time, and the first run has all of the app to compile. */
export const PATIENCE = 120_000;

const faults = new Set<string>();

type Drawn = ReturnType<typeof screen.toJSON> | string;

/** A phone shows no text that stands outside `Text`. */
function findLooseTexts(node: Drawn | Drawn[], parent = 'the root') {
  if (typeof node === 'string') faults.add(`"${node}" stands outside Text, in ${parent}.`);
  else if (Array.isArray(node)) node.forEach((child) => findLooseTexts(child, parent));
  else if (node && node.type !== 'Text')
    findLooseTexts(node.children, `${node.type} ${node.props.testID ?? `of ${parent}`}`);
}

function listenersOf<Event>(emitter: typeof AppState | typeof Linking, name: string) {
  const listeners = new Set<(event: Event) => void>();
  (emitter.addEventListener as jest.Mock).mockImplementation((type, listener) => {
    if (type === name) listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  return (event: Event) => [...listeners].forEach((listener) => listener(event));
}

const sendLink = listenersOf<{ url: string }>(Linking, 'url');
const sendAppState = listenersOf<AppStateStatus>(AppState, 'change');

export const openLink = (url: string) => sendLink({ url });

export function setAppState(state: AppStateStatus) {
  AppState.currentState = state;
  sendAppState(state);
}

/** Starts the app from its entry, as the phone does, built for the operator at this address. */
export function launch(operatorUrl: string) {
  const build = buildConfiguration({ KORIMO_LOCAL_HOST_URL: operatorUrl });
  jest.doMock('expo-constants', () => ({
    ...jest.requireActual('expo-constants'),
    expoConfig: { version: '12.0.0', extra: { build } },
  }));
  // The app runs by itself here, not step by step.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false, fetch: fetchWithCookies });
  // Its timers stand still while Jest compiles a screen, so that no call runs out of time for that.
  jest.useFakeTimers({
    advanceTimers: true,
    doNotFake: ['Date', 'hrtime', 'nextTick', 'performance', 'queueMicrotask', 'setImmediate'],
  });
  setAppState('active');

  for (const level of ['debug', 'info', 'log', 'warn'] as const)
    jest.spyOn(console, level).mockImplementation(() => undefined);
  jest.spyOn(console, 'error').mockImplementation((...parts) => faults.add(format(...parts)));

  const register = jest.spyOn(AppRegistry, 'registerComponent');
  jest.requireActual('../../index');
  const [, provideRoot] = register.mock.calls.find(([name]) => name === ROOT_COMPONENT_NAME)!;
  const Root = provideRoot();
  let app: ReturnType<typeof render> | undefined = undefined;
  app = render(
    <Profiler id="app" onRender={() => findLooseTexts(app?.toJSON() ?? null)}>
      <Root />
    </Profiler>,
  );
}

export function switchOff() {
  disconnect();
  cleanup();
  jest.clearAllTimers();
}

const textOnScreen = () =>
  screen
    .queryAllByText(/\S/)
    .map(({ children }) => children.filter((child) => typeof child === 'string').join(''))
    .join(' | ');

/** Waits until this no longer throws, and fails as soon as the app has a fault. */
export async function until<Result>(find: () => Result) {
  const deadline = Date.now() + PATIENCE;
  for (;;) {
    await pause(100);
    if (faults.size) throw new Error([...faults].join('\n\n'));
    try {
      return find();
    } catch (error) {
      const [missing] = (error as Error).message.split('\n');
      if (Date.now() > deadline) throw new Error(`${missing}\nOn screen: ${textOnScreen()}`);
    }
  }
}

export const see = (text: string) =>
  until(() => screen.getAllByText(text, { exact: false }).at(-1)!);

export async function press(text: string) {
  const button = { name: new RegExp(text), disabled: false };
  fireEvent.press(await until(() => screen.getAllByRole('button', button).at(-1)!));
}
