import { FailureView } from '@/core/ui/QueryView/stateViews';
import { Modal, type ModalProps } from './Modal';

interface NotLoadedProps {
  onRetry: () => void;
}

/** In a sheet whose body's code could not be loaded. */
export const BodyNotLoaded = ({ onRetry }: NotLoadedProps) => (
  <FailureView description="error_check_connection" onRetry={onRetry} />
);

/** In place of a part that brings its own sheet. */
export const SheetNotLoaded = ({
  onRetry,
  ...sheet
}: NotLoadedProps & Pick<ModalProps, 'isVisible' | 'closeModal'>) => (
  <Modal {...sheet} title=" " notScrollable={false}>
    <BodyNotLoaded onRetry={onRetry} />
  </Modal>
);
