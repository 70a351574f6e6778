/*
 * Joins the summary's details and the confirmation sheet through one flag: confirming in the
 * details opens the sheet, and its second button closes it without telling the host.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useCommonStyles } from '../styles';
import { FrameworkTestKeys } from '../testKeys';
import {
  ContractCancellationConfirmationModal,
  type ConfirmationModalProps,
} from './ContractCancellationConfirmationModal';
import {
  ContractCancellationSummaryDetails,
  type SummaryData,
} from './ContractCancellationSummaryDetails';

export interface ContractCancellationSummaryProps {
  contractCancellationSummaryDetailsData?: SummaryData;
  contractCancellationConfirmationModalData?: ConfirmationModalProps;
}

/** The summary with its confirmation, which opens only while the host allows it too. */
export function ContractCancellationSummary({
  contractCancellationSummaryDetailsData: summary,
  contractCancellationConfirmationModalData: modal,
}: ContractCancellationSummaryProps) {
  // Starts false at each mount, so a customer who returns to the summary finds the sheet closed.
  const [isOpen, setOpen] = useState(false);
  // The props after the spread must stay there, as they override the host's values of the same
  // names. Without `modal` the visibility is undefined and the sheet stays shut.
  return (
    <View style={useCommonStyles().grow} testID={FrameworkTestKeys.AddressCardDescriptionText}>
      <ContractCancellationConfirmationModal
        {...modal}
        isConfirmationModalVisible={isOpen && modal?.isConfirmationModalVisible}
        confirmationMenuSecondaryButtonAction={() => setOpen(false)}
      />
      <ContractCancellationSummaryDetails {...summary} onConfirm={() => setOpen(true)} />
    </View>
  );
}
