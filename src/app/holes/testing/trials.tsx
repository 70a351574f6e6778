import { startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import { notifyManager } from '@tanstack/react-query';
import { act, screen } from '@testing-library/react-native';
import { useEffect, type ReactElement } from 'react';
import type { ReactTestRendererNode } from 'react-test-renderer';

import type { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import type { Destination } from '@/core/navigation/routeParams';
import { CustomerSegment } from '@/core/session/userModel';
import { setCustomerSegment } from '@/core/store/slices/currentAccount';
import { store } from '@/core/store/store';
import { HomeHeader } from '@/features/dashboard/QMA12DashboardScreen/HomeHeader';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { queryClient, renderWithProviders } from '@/testing/render';
import { modalsRegister } from '../modals/modalsRegister';
import { TealiumObserver } from '../observers/TealiumObserver';
import { useAirshipObserver } from '../observers/useAirshipObserver';
import { useCurrentAccountObserver } from '../observers/useCurrentAccountObserver';
import { appScreens } from '../routes/appScreens';
import { createHoleyGateway } from './holeyGateway';
import { scenes, type Scene } from './scenes';

// The log reads every field of an answer, which the screens don't.
jest.mock('@/graphql/client/requestLog', () => ({
  requestLogger: (request: unknown) => request,
  responseLogger: () => undefined,
}));
jest.mock('@/platform/webView', () => ({ WebView: () => null }));
jest.mock('@/packages/foundation/components/SvgPicture/SvgPicture', () => ({
  SvgPicture: () => null,
}));
jest.mock('@/packages/foundation/components/ThemedLottie/ThemedLottie', () => ({
  ThemedLottie: () => null,
}));
jest.setTimeout(300_000);
notifyManager.setScheduler(queueMicrotask);

let operator: RunningOperator;
let gateway: Awaited<ReturnType<typeof createHoleyGateway>>;
beforeAll(async () => {
  jest.spyOn(LoggerManager, 'log').mockImplementation();
  operator = await startOperator();
  await operator.visit();
  gateway = await createHoleyGateway();
});
afterAll(() => operator.stop());
beforeEach(() => gateway.forget());

const nonsense = [
  /undefined|NaN|\bnull\b|Invalid Date|\[object|\[missing|\{\{|%\{/,
  // The key of a text.
  /^\w+_\w+$/,
  // The operator's signs for "no limit", and a share of nothing.
  /(^|\s)-[12]\s|\s[z/]\s0(\s|$)/,
  // A sentence that has lost its date or its amount.
  /(^|\s)(do|od|na|za|z|dni|stát|rychlost)(\s*$|\s[\s.,])/i,
];
const nothing = /(^|\s)0(\sKč|\s?$)/;

const wordsOf = (node: ReactTestRendererNode): string =>
  typeof node === 'string' ? node : (node.children ?? []).map(wordsOf).join('');

function textsOf(node: ReactTestRendererNode): string[] {
  if (typeof node === 'string') return [];
  const inside = node.type === 'Text' ? [wordsOf(node)] : (node.children ?? []).flatMap(textsOf);
  return [node.props.accessibilityLabel ?? node.props['aria-label'] ?? [], inside].flat();
}

/** All that is written and spoken on the screen once everything has been answered. */
async function draw(element: ReactElement, route?: Destination) {
  const view = renderWithProviders(element, { language: 'cs', route, modals: modalsRegister });
  try {
    for (let calm = 0; calm < 2; calm = queryClient.isFetching() ? 0 : calm + 1) {
      await act(() => new Promise((resolve) => setTimeout(resolve)));
    }
    return [screen.toJSON() ?? []].flat().flatMap(textsOf);
  } finally {
    view.unmount();
    // The phone's stand-ins remember every call, and that adds up.
    jest.clearAllMocks();
  }
}

interface Trial extends Pick<Scene, 'shows' | 'only' | 'summed'> {
  show: () => Promise<string[]>;
  /** Makes the app take the answers anew. */
  renew: () => Promise<unknown>;
}

/** By hole, what the screen makes of it that it should not. */
async function findFaults({ show, renew, shows, only = /./, summed }: Trial) {
  let whole: string[] = [];
  const holes = await gateway.findHoles(async () => {
    await renew();
    whole = await show();
  });
  expect(whole.join(' | ').replace(/\s/g, ' ')).toContain(shows);
  const wanted = holes.filter((hole) => only.test(hole));
  expect(wanted).not.toHaveLength(0);

  const faults: Record<string, unknown> = {};
  for (const hole of wanted) {
    gateway.answerWith(hole);
    const signs = summed?.test(hole) ? nonsense : [...nonsense, nothing];
    await renew();
    const found = await show().then(
      (texts) =>
        texts.filter((text) => !whole.includes(text) && signs.some((sign) => sign.test(text))),
      (error: unknown) => [String(error)],
    );
    if (found.length > 0) faults[hole] = found;
  }
  return faults;
}

function Opened({ place, params = {} }: Scene) {
  const { openModal } = useModalOpener();
  useEffect(() => openModal(place as ModalEnum, params), []); // eslint-disable-line react-hooks/exhaustive-deps
  return null;
}

it.each(scenes)('$place makes sense to $who whichever field is missing', async (scene) => {
  await operator.logIn(`${scene.who}@example.com`);
  if (scene.isBusiness) store.dispatch(setCustomerSegment(CustomerSegment.BUSINESS));
  const Screen = appScreens[scene.place as keyof typeof appScreens]?.screen;
  const route = { name: scene.place, params: scene.params } as Destination;
  const faults = await findFaults({
    ...scene,
    show: () => (Screen ? draw(<Screen />, route) : draw(<Opened {...scene} />)),
    // With its answers at hand a screen is drawn once, and not anew for each that comes.
    renew: () => queryClient.refetchQueries(),
  });
  expect(faults).toEqual({});
});

function LoggedIn() {
  useCurrentAccountObserver();
  useAirshipObserver();
  return (
    <>
      <TealiumObserver />
      <HomeHeader />
    </>
  );
}

it('takes a login, a customer and a privacy profile whichever field is missing', async () => {
  const faults = await findFaults({
    shows: 'Petr Dvořáček',
    only: /^(tokenExchange user_info|customer|partyPrivacyProfile)/,
    show: () => draw(<LoggedIn />),
    renew: () => operator.logIn('petr.dvoracek@example.com'),
  });
  expect(faults).toEqual({});
});
