/*
 * Makes the Tealium debug modal available through a provider; its texts come from the store, not
 * from the data given here.
 */
import { createModalProvider } from './createModalProvider';
import { TealiumDebugModal } from './TealiumDebugModal';

export const {
  ModalProvider: TealiumDebugModalProvider,
  ModalComponent: TealiumDebugModalComponent,
  ModalContext: TealiumDebugModalContext,
} = createModalProvider<string>(TealiumDebugModal, '');
