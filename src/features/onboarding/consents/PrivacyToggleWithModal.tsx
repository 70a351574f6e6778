import type { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import type { ConsentModalParams } from '../params';
import { BaseToggle, type BaseToggleProps } from '../permissions/PermissionItem';

interface PrivacyToggleProps
  extends Omit<BaseToggleProps, 'onChange'>, Omit<ConsentModalParams, 'onConfirmButtonPress'> {
  modalType: ModalEnum.KR_OFFERS_CONSENT | ModalEnum.THIRD_PARTY_CONSENT;
  /** Told the new value. */
  onChange?: (isOn: boolean) => void;
}

/** A consent to offers: given only once it is confirmed in a modal, withdrawn at once. */
export function PrivacyToggleWithModal({
  modalType,
  isEuUser,
  serviceNumber,
  onChange,
  ...toggle
}: PrivacyToggleProps) {
  const { openModal } = useModalOpener();
  const ask = () =>
    openModal(modalType, { isEuUser, serviceNumber, onConfirmButtonPress: () => onChange?.(true) });
  return <BaseToggle {...toggle} onChange={(wasOn) => (wasOn ? onChange?.(false) : ask())} />;
}
