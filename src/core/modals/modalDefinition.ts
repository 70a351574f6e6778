import type { ComponentType } from 'react';

import type { ModalProps } from './Modal';
import type { ModalName } from './modalEnum';

/** How the sheet around a modal looks and behaves. */
export type ModalConfig = Partial<Omit<ModalProps, 'isVisible' | 'toggleModal' | 'children'>>;

export enum ModalLaunchMode {
  /** Opens above the modal on screen, which comes back afterwards. */
  OnTop = 'OnTop',
  /** Opens in place of the modal on screen, which does not come back. */
  ReplaceTop = 'ReplaceTop',
}

export interface ModalDefinition {
  component: ComponentType<any>;
  config?: ModalConfig;
  launchMode?: ModalLaunchMode;
}

export type ModalRegister = { readonly [Name in ModalName]?: ModalDefinition };
