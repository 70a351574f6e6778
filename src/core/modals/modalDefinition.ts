import type { ModalProps } from './Modal';

/** How the sheet around a modal looks and behaves. */
export type ModalConfig = Partial<Omit<ModalProps, 'isVisible' | 'toggleModal' | 'children'>>;

export enum ModalLaunchMode {
  /** Opens above the modal on screen, which comes back afterwards. */
  OnTop = 'OnTop',
  /** Opens in place of the modal on screen, which does not come back. */
  ReplaceTop = 'ReplaceTop',
}

export interface ModalDefinition {
  config?: ModalConfig;
  launchMode?: ModalLaunchMode;
  /** The app opens it whenever there is a reason, so nobody else has to bring it back. */
  opensByItself?: boolean;
}
