import { ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { FailureView } from '@/core/ui/QueryView/stateViews';
import { Modal, type ModalProps } from './Modal';

interface NotLoadedProps {
  onRetry: () => void;
  /** Missing where the sheet may not be closed. */
  closeModal?: () => void;
}

/** In a sheet whose body's code could not be loaded. Offline, its cross may not have come either. */
export const BodyNotLoaded = ({ onRetry, closeModal }: NotLoadedProps) => (
  <FailureView description="error_check_connection" onRetry={onRetry}>
    {closeModal && <ModalSecondaryButton title="spoken_close" onPress={() => closeModal()} />}
  </FailureView>
);

/** In place of a part that brings its own sheet. */
export const SheetNotLoaded = ({
  isVisible,
  ...body
}: NotLoadedProps & Pick<ModalProps, 'isVisible'>) => (
  <Modal isVisible={isVisible} closeModal={body.closeModal} title=" " notScrollable={false}>
    <BodyNotLoaded {...body} />
  </Modal>
);
