/*
 * Takes ModalView through its turns with fake timers, and tells from the texts on the screen which
 * modals show. Each test draws a list of modals, lets time pass and compares the names. Whatever
 * was written to console.error by the end fails the test, unless the test cleared it before.
 */
import '@/testing/nativeModals';

import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Modal, Share, Text, View } from 'react-native';

import { passTime } from '@/testing/passTime';
import { IDSdk } from '../identity/identitySdk';
import { shareText } from '../share';
import { ModalView } from '.';
import type { ModalViewProps } from './contract';

const mockPresent = jest.fn();

// Jest lifts this call above the imports. The native module is set before the real identitySdk
// loads, and mockPresent is read only when authenticate is called, by which time it has its value.
jest.mock('../identity/identitySdk', () => {
  jest.requireActual('react-native').NativeModules.IDSdk = { authenticate: () => mockPresent() };
  return jest.requireActual('../identity/identitySdk');
});

const Named = ({ name, children, ...props }: ModalViewProps & { name: string }) => (
  <ModalView animationType="slide" {...props}>
    <Text>{name}</Text>
    {children}
  </ModalView>
);

const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);

/** In small steps, so that each report is acted on before the next is due. */
async function wait(milliseconds: number) {
  for (let passed = 0; passed < milliseconds; passed += 50) await passTime(50);
}

/**
 * By its key a modal keeps its state from one draw to the next; one that is left out of the list
 * is unmounted.
 */
async function draw(modals: ReactNode[], milliseconds = 1500) {
  screen.rerender(<View>{modals}</View>);
  await wait(milliseconds);
}

const first = (visible = true, inside?: ReactNode) => (
  <Named key="first" name="first" visible={visible}>
    {inside}
  </Named>
);
const second = (visible = true) => <Named key="second" name="second" visible={visible} />;
const urgent = <Named key="urgent" name="urgent" isUrgent />;

let refusals: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  refusals = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  render(<View />);
});

afterEach(async () => {
  await wait(1000);
  // Gathered before the mocks are restored, which may clear them, and checked after it, so that a
  // failure does not leave console.error silenced.
  const left = refusals.mock.calls.flat();
  jest.restoreAllMocks();
  expect(left).toEqual([]);
});

it.each([
  ['is hidden', [first(false), second()]],
  ['is unmounted', [second()]],
])('shows a second modal once the first %s', async (_, next) => {
  // Far beyond the 2000 ms in which a modal must report itself: the first did so, and keeps its
  // turn.
  await draw([first(), second()], 5000);
  expect(shown()).toEqual(['first']);
  // An unmounted modal reports no dismissal, so its turn ends after 600 ms, within the 1500 of
  // this draw.
  await draw(next);
  expect(shown()).toEqual(['second']);
});

it('lets a modal arrive before it leaves, and skips one that is no longer wanted', async () => {
  await draw([first(), second()], 50);
  await draw([first(false), second(false)]);
  expect(shown()).toEqual([]);
  await draw([first(false), second()]);
  expect(shown()).toEqual(['second']);
});

it('makes way for an urgent modal, and comes back after it', async () => {
  await draw([first()]);
  // The urgent one joins right behind the first, which leaves, is still wanted, and so joins the
  // line again after it.
  await draw([first(), urgent]);
  expect(shown()).toEqual(['urgent']);
  await draw([first()]);
  expect(shown()).toEqual(['first']);
});

it('shows a modal inside another over it, and takes it away first', async () => {
  await draw([first(true, second())]);
  expect(shown()).toEqual(['first', 'second']);
  // Once the first is no longer shown, the second inside it is not wanted either. The first leaves
  // when its inner line is free, and only then does the urgent one begin.
  await draw([first(false, second()), urgent]);
  expect(shown()).toEqual(['urgent']);
});

it('tries again while something else is presented, and starts its content once more only', async () => {
  const foreign = <Modal key="foreign" />;
  const onStart = jest.fn();
  const modal = first(true, <Text ref={(text) => void (text && onStart())}>content</Text>);
  await draw([foreign]);
  await draw([foreign, modal], 7000);
  expect(shown()).toEqual([]);
  // Errors from the attempts made while the foreign modal shows are expected, and would otherwise
  // fail the test at its end.
  refusals.mockClear();

  // The attempts begin at about 0, 2000, 4000 and 6000 ms. The next is due near 8000, some 1000 ms
  // into this draw, and succeeds.
  await draw([modal], 2500);
  expect(shown()).toEqual(['first', 'content']);
  // Once in the first attempt and once when it shows at last; the attempts between them were
  // empty.
  expect(onStart).toHaveBeenCalledTimes(2);
});

describe.each([
  ['the share sheet', () => shareText({ title: 'Korimo', message: 'Join me' })],
  ['the page of the linked identity SDK', () => IDSdk.authenticate({}, jest.fn())],
])('%s', (_, open) => {
  it.each([
    ['has left', false, 500],
    ['turns out to stay', true, 1500],
  ])('opens when the modal %s', async (_, stays, milliseconds) => {
    mockPresent.mockClear();
    jest.spyOn(Share, 'share').mockImplementation(mockPresent);
    await draw([first()]);
    await draw([first(stays)], 0);
    void open();
    await wait(200);
    expect(mockPresent).not.toHaveBeenCalled();
    // With the 200 ms before, this makes 700 for a modal that leaves, less than the 1500 of STAYS,
    // and 1700 for one that stays, just more.
    await wait(milliseconds);
    expect(mockPresent).toHaveBeenCalledTimes(1);
  });
});
