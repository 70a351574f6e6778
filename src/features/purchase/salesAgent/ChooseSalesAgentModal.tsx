/*
 * Sends the customer on to the code reader: the dialog explains the step, and its button opens
 * that screen.
 */
import type { ModalBodyProps } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { BasicModalView } from '@/core/ui/BasicModalView/BasicModalView';

export default function ChooseSalesAgentModal({ closeModal }: ModalBodyProps) {
  return (
    <BasicModalView
      id="chooseSalesAgentModal"
      iconName="icKorimoStore"
      header="purchase_sales_agent_at_store_dialog_title"
      description="purchase_sales_agent_at_store_dialog_description"
      buttonTitle="purchase_sales_agent_at_store_dialog_continue"
      onButtonPress={() => {
        // The reader is asked for first, then the dialog closes; both happen on the one press.
        navigationAdapter.navigate('QrCodeReader');
        closeModal();
      }}
    />
  );
}
