import { StyleSheet } from 'react-native';

import { KRScreen } from '@/packages/foundation/components/KRScreen/KRScreen';
import { SpinnerOverlayModal } from '@/packages/framework/SpinnerOverlayModal/SpinnerOverlayModal';
import { FrameworkTestKeys } from '../testKeys';
import {
  ContractCancellationReasons,
  type ContractCancellationReasonsProps,
} from './ContractCancellationReasons';
import {
  ContractCancellationSummary,
  type ContractCancellationSummaryProps,
} from './ContractCancellationSummary';

interface ContractCancellationProps
  extends ContractCancellationReasonsProps, ContractCancellationSummaryProps {
  /** Catalogue key. */
  screenTitle?: string;
  onClose: () => void;
  /** false shows the summary. A step that is left forgets what was chosen in it. */
  isOnReasonsScreen?: boolean;
  /** Covers the screen with a spinner. */
  isLoading?: boolean;
}

/** The screen on which a contract is cancelled; its host moves it from the reasons to the summary. */
export const ContractCancellation = ({
  screenTitle,
  onClose,
  isOnReasonsScreen = true,
  isLoading = false,
  ...steps
}: ContractCancellationProps) => (
  <KRScreen
    title={screenTitle}
    onClose={onClose}
    closeButtonTestID={FrameworkTestKeys.ContractCancellationCloseButton}
    testID={FrameworkTestKeys.ContractCancellationScreen}
  >
    <SpinnerOverlayModal isVisible={isLoading} autoPlay loop lottieStyle={styles.spinner} />
    {isOnReasonsScreen ? (
      <ContractCancellationReasons {...steps} />
    ) : (
      <ContractCancellationSummary {...steps} />
    )}
  </KRScreen>
);

const styles = StyleSheet.create({ spinner: { width: 156, height: 156 } });
