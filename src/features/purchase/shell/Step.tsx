import { createContext, useContext, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { LottieLoader } from '@/core/ui/LottieLoader/LottieLoader';
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';
import { layout } from './layout';
import type { Source } from './useAttempt';

/** What a wizard puts above the content of its steps, to scroll away with it. */
export const StepTop = createContext<ReactNode>(null);

interface StepProps {
  sources: Source[];
  failureText?: string;
  loader?: ReactNode;
  /** Stays in view under the content. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** Stands in place of a step until there is a login to ask with. */
export const AwaitedLogin = ({ hasFailed, retry }: { hasFailed: boolean; retry: () => void }) => (
  <Step
    sources={[{ isLoading: true, isError: hasFailed, refetch: retry }]}
    failureText="error_loading_content"
  />
);

/** The content of a step once all that it needs is there; until then a loader or a way to try again. */
export function Step({
  sources,
  failureText = 'general_error_message',
  loader = <LottieLoader />,
  footer,
  children,
}: StepProps) {
  const top = useContext(StepTop);
  const failed = sources.filter(({ isError }) => isError);
  if (failed.length > 0) {
    return (
      <>
        {top}
        <ScrollView contentContainerStyle={styles.failure}>
          <ResultCard
            type="failure"
            title="purchase_cart_fail_title"
            text={failureText}
            primaryBtnTitle="button_try_again"
            onPressPrimaryBtn={() => failed.forEach(({ refetch }) => refetch())}
          />
        </ScrollView>
      </>
    );
  }
  if (sources.some(({ isLoading }) => isLoading)) {
    return (
      <>
        {top}
        {loader}
      </>
    );
  }
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled">
        {top}
        <View style={layout.page}>{children}</View>
      </ScrollView>
      {footer}
    </>
  );
}

const styles = StyleSheet.create({ failure: { flexGrow: 1, justifyContent: 'center' } });
