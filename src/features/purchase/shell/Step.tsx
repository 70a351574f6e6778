import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { LottieLoader } from '@/core/ui/LottieLoader/LottieLoader';
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';
import { layout } from './layout';
import type { Source } from './useAttempt';

interface StepProps {
  sources: Source[];
  failureText?: string;
  /** Stays in view under the content. */
  footer?: ReactNode;
  children: ReactNode;
}

/** The content of a step once all that it needs is there; until then a loader or a way to try again. */
export function Step({
  sources,
  failureText = 'purchase_account_created_error_description',
  footer,
  children,
}: StepProps) {
  const failed = sources.filter(({ isError }) => isError);
  if (failed.length > 0) {
    return (
      <ScrollView>
        <ResultCard
          type="failure"
          title="purchase_cart_fail_title"
          text={failureText}
          primaryBtnTitle="button_try_again"
          onPressPrimaryBtn={() => failed.forEach(({ refetch }) => refetch())}
        />
      </ScrollView>
    );
  }
  if (sources.some(({ isLoading }) => isLoading)) return <LottieLoader />;
  return (
    <>
      <ScrollView
        contentContainerStyle={layout.page}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        {children}
      </ScrollView>
      {footer}
    </>
  );
}
