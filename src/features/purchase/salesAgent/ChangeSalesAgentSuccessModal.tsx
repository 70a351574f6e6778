/*
 * Tells the customer that the sales agent has been changed: a tick and two catalogue texts, with
 * no button handler.
 */
import { BasicModalView } from '@/core/ui/BasicModalView/BasicModalView';

export default function ChangeSalesAgentSuccessModal() {
  return (
    <BasicModalView
      id="changeSalesAgentSuccessModal"
      iconName="icTickGreenHi"
      header="purchase_sales_agent_success_dialog_title"
      description="purchase_sales_agent_success_dialog_description"
    />
  );
}
