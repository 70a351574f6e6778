import type { ModalName } from './modalEnum';

export type CloseHandler = () => void;

/**
 * What is to happen when the user closes a modal. Kept apart from the stack, as modals change it
 * whenever they are drawn.
 */
export class CloseHandlers {
  private readonly handlers = new Map<ModalName, Set<CloseHandler>>();

  add(name: ModalName, handler: CloseHandler) {
    const ofName = this.handlers.get(name) ?? new Set();
    this.handlers.set(name, ofName.add(handler));
    return () => void ofName.delete(handler);
  }

  run(name: ModalName) {
    [...(this.handlers.get(name) ?? [])].forEach((handler) => handler());
  }
}
