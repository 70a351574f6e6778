/*
 * Offers two ways out of a failed load: the primary button calls onRetry and discards whatever it
 * returns, the secondary one goes back in navigation.
 */
import { ScrollView, type ViewStyle } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';

/** Takes the whole of a screen whose bills did not load. */
export const BillsFailure = ({ onRetry }: { onRetry: () => unknown }) => (
  <ScrollView contentContainerStyle={centred}>
    <ResultCard
      type="failure"
      title="billing_payment_error_title"
      text="billing_current_bill_error_text"
      primaryBtnTitle="button_try_again"
      onPressPrimaryBtn={() => void onRetry()}
      secondaryBtnTitle="button_go_back"
      onPressSecondaryBtn={() => navigationAdapter.goBack()}
    />
  </ScrollView>
);

/**
 * flexGrow lets the content fill the scroll view, so a short card sits centred and a tall one
 * still scrolls.
 */
const centred: ViewStyle = { flexGrow: 1, justifyContent: 'center' };
