import { shallowEqual } from 'react-redux';

import { isSent, type Draft } from '@/core/session/draft';
import { ModalLaunchMode, type ModalConfig, type ModalDefinition } from './modalDefinition';
import type { ModalName } from './modalEnum';

export interface OpenModal {
  modalName: ModalName;
  openModalParams?: object;
  /** Whether it was opened in the place of another modal that was on screen. */
  followsAnother: boolean;
  draft: Draft;
  /** What the modal has set while it runs. */
  runtimeParams: { title?: string; config?: ModalConfig };
}

/** The open modals; the first is on screen. A name is in it once at most. */
export type ModalStack = readonly OpenModal[];

export type ModalAction =
  | {
      type: 'openModal';
      modalName: ModalName;
      openModalParams?: object;
      definition: ModalDefinition;
    }
  | { type: 'closeModal'; modalName: ModalName }
  | { type: 'closeAllModals' }
  | { type: 'reopenModals'; modals: ModalStack }
  | { type: 'setTitle'; modalName: ModalName; title: string }
  | { type: 'setConfig'; modalName: ModalName; config: ModalConfig; merge: boolean };

export const INITAL_MODAL_STATE: ModalStack = [];

export const getModalIndex = (stack: ModalStack, name: ModalName) =>
  stack.findIndex(({ modalName }) => modalName === name);

const without = (stack: ModalStack, name: ModalName) =>
  getModalIndex(stack, name) === -1 ? stack : stack.filter(({ modalName }) => modalName !== name);

/** Functions belong to a screen that goes with the login. */
const holdsFunction = (value: unknown): boolean =>
  typeof value === 'function' ||
  (typeof value === 'object' && value !== null && Object.values(value).some(holdsFunction));

/** What the customer should find again after a login that has ended by itself. */
export function getLasting(
  stack: ModalStack,
  register: Partial<Record<ModalName, ModalDefinition>>,
): ModalStack {
  // What lies beneath a payment would hide the news of it.
  if (stack[0] && isSent(stack[0].draft)) return INITAL_MODAL_STATE;
  return stack.filter(
    ({ modalName, openModalParams, draft }) =>
      !register[modalName]?.opensByItself && !isSent(draft) && !holdsFunction(openModalParams),
  );
}

function isSameConfig(one: ModalConfig = {}, other: ModalConfig = {}) {
  const fields = Object.keys({ ...one, ...other }) as (keyof ModalConfig)[];
  return fields.every((field) => shallowEqual(one[field], other[field]));
}

/**
 * Modals set their title and configuration whenever they render, so a value that is there already
 * must leave the very same stack, or they would render without end.
 */
function withRuntimeParams(
  stack: ModalStack,
  name: ModalName,
  change: (params: OpenModal['runtimeParams']) => OpenModal['runtimeParams'],
) {
  const modal = stack[getModalIndex(stack, name)];
  if (!modal) return stack;
  const runtimeParams = change(modal.runtimeParams);
  const isSame =
    runtimeParams.title === modal.runtimeParams.title &&
    isSameConfig(runtimeParams.config, modal.runtimeParams.config);
  return isSame
    ? stack
    : stack.map((entry) => (entry === modal ? { ...modal, runtimeParams } : entry));
}

export function modalReducer(stack: ModalStack, action: ModalAction): ModalStack {
  switch (action.type) {
    case 'openModal': {
      const { modalName, openModalParams, definition } = action;
      const isTopReplaced = definition.launchMode === ModalLaunchMode.ReplaceTop;
      const below = without(isTopReplaced ? stack.slice(1) : stack, modalName);
      const followsAnother = stack.length > 0;
      const draft: Draft = new Map();
      return [{ modalName, openModalParams, followsAnother, draft, runtimeParams: {} }, ...below];
    }
    case 'closeModal':
      return without(stack, action.modalName);
    case 'closeAllModals':
      return INITAL_MODAL_STATE;
    case 'reopenModals': {
      const closed = action.modals.filter(
        ({ modalName }) => getModalIndex(stack, modalName) === -1,
      );
      return [...stack, ...closed.map((modal) => ({ ...modal, runtimeParams: {} }))];
    }
    case 'setTitle':
      return withRuntimeParams(stack, action.modalName, (params) => ({
        ...params,
        title: action.title,
      }));
    case 'setConfig':
      return withRuntimeParams(stack, action.modalName, ({ title, config }) => ({
        title,
        config: action.merge ? { ...config, ...action.config } : action.config,
      }));
  }
}
