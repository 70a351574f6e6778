import { startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import { notifyManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect, type ReactElement } from 'react';
import type { ReactTestRendererNode } from 'react-test-renderer';

import type { RegisteredModal } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import type { RouteName } from '@/core/navigation/routeNames';
import type { Destination } from '@/core/navigation/routeParams';
import { CustomerSegment } from '@/core/session/userModel';
import { setCustomerSegment } from '@/core/store/slices/currentAccount';
import { handBack } from '@/core/store/slices/lastCustomer';
import { store } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { queryClient, renderWithProviders } from '@/testing/render';
import { modalsRegister } from '../../modals/modalsRegister';
import { appScreens } from '../../routes/appScreens';
import { createHoleyGateway } from './holeyGateway';

// The log reads every field of an answer, which the screens don't.
jest.mock('@/graphql/client/requestLog', () => ({
  nameOf: jest.requireActual('@/graphql/client/requestLog').nameOf,
  requestLogger: () => undefined,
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

export interface Scene {
  who: string;
  place: RouteName | RegisteredModal;
  params?: object;
  /** Tells that the whole answers have brought the scene on the screen. */
  shows: string;
  /** Leaves out the holes that another scene has put before the same code. */
  only?: RegExp;
  /** Parts of a sum, and what is left out when there is none: without them it is rightly nothing. */
  summed?: RegExp;
  isBusiness?: boolean;
  /** In a wizard: the test ids of what is pressed on the way to the scene. */
  after?: string[];
}

export const amounts = /[uU]sageConsumption/;
export const payment = /PaymentInstruction/;
export const offers = /Qualification.*productOffering\b/;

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

async function whenAnswered() {
  const isBusy = () => queryClient.isFetching() + queryClient.isMutating() > 0;
  for (let calm = 0; calm < 2; calm = isBusy() ? 0 : calm + 1) {
    await act(() => new Promise((resolve) => setTimeout(resolve)));
  }
}

/** All that is written and spoken on the screen once everything has been answered. */
export async function draw(element: ReactElement, route?: Destination) {
  const view = renderWithProviders(element, { language: 'cs', route, modals: modalsRegister });
  try {
    await whenAnswered();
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
export async function findFaults({ show, renew, shows, only = /./, summed }: Trial) {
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
  useEffect(() => openModal(place as RegisteredModal, params), []); // eslint-disable-line react-hooks/exhaustive-deps
  return null;
}

export const logIn = (who: string) => operator.logIn(`${who}@example.com`);

async function walk(element: ReactElement, route: Destination, { after = [], shows }: Scene) {
  const patience = { timeout: 30_000 };
  const view = renderWithProviders(element, { language: 'cs', route, modals: modalsRegister });
  for (const testId of after) {
    await waitFor(() => expect(screen.getByTestId(testId)).toBeEnabled(), patience);
    fireEvent.press(screen.getByTestId(testId));
  }
  await screen.findByText(shows, {}, patience);
  view.unmount();
}

export async function findFaultsOf(scene: Scene) {
  await logIn(scene.who);
  if (scene.isBusiness) store.dispatch(setCustomerSegment(CustomerSegment.BUSINESS));
  const Screen = appScreens[scene.place as keyof typeof appScreens]?.screen;
  const route = { name: scene.place, params: scene.params } as Destination;
  if (scene.after) await walk(<Screen />, route, scene);
  const { tariffPurchase, krtvPurchase } = store.getState();
  return findFaults({
    ...scene,
    show: () => (Screen ? draw(<Screen />, route) : draw(<Opened {...scene} />)),
    renew() {
      // A hole may have sent a wizard back to an earlier step.
      store.dispatch(handBack({ tariffPurchase, krtvPurchase }));
      // With its answers at hand a screen is drawn once, and not anew for each that comes.
      return queryClient.refetchQueries();
    },
  });
}
