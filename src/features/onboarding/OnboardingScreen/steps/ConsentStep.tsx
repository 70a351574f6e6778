import { useEffect, useEffectEvent, useRef, useState, type ComponentProps } from 'react';
import { View } from 'react-native';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { useAppSelector } from '@/core/store/hooks';
import { selectDeveloperSettingsState } from '@/core/store/selectors/developerSettings';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { ModalResultView } from '@/core/ui/ModalResultView/ModalResultView';
import type { Query } from '@/core/ui/QueryView/QueryView';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { LoadingSpinner } from '@/packages/foundation/components/LoadingSpinner/LoadingSpinner';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { PermissionItem } from '../../permissions/PermissionItem';
import type { StepProps } from './stepProps';
import { stepStyles as styles } from './stepStyles';

interface Question extends ComponentProps<typeof PermissionItem> {
  isGiven: boolean;
}

interface ConsentStepProps extends StepProps {
  /** What tells which consents are given already. */
  queries: Query<unknown>[];
  questions: Question[];
  /** Rejects unless the operator has taken all of it. */
  save: () => Promise<void>;
  retryTestKey: string;
}

/** Asks for the consents that are not given yet, and passes by itself when there are none. */
export function ConsentStep({
  isActive,
  onNextStep,
  queries,
  questions,
  save,
  retryTestKey,
}: ConsentStepProps) {
  const { showAllOnboardingConsents } = useAppSelector(selectDeveloperSettingsState);
  const [saving, setSaving] = useState<'running' | 'failed'>();
  const isBusy = useRef(false);

  const failed = queries.filter(({ isError, isFetching }) => isError && !isFetching);
  const isKnown = queries.every(({ data, isError }) => data !== undefined && !isError);
  const open = questions.filter(({ isGiven }) => showAllOnboardingConsents || !isGiven);
  // Saving may leave nothing to ask as well, and goes on by itself.
  const hasNothingToAsk = isKnown && open.length === 0 && !saving;

  const pass = useEffectEvent(onNextStep);
  useEffect(() => {
    if (isActive && hasNothingToAsk) pass();
  }, [isActive, hasNothingToAsk]);

  async function submit() {
    if (isBusy.current) return;
    isBusy.current = true;
    setSaving('running');
    try {
      await save();
      onNextStep();
    } catch (error) {
      LoggerManager.error(ErrorTypesEnum.API_ERROR, 'marketing consents', error);
      setSaving('failed');
      isBusy.current = false;
    }
  }

  function tryAgain() {
    if (failed.length === 0) void submit();
    for (const query of failed) void query.refetch();
  }

  if (failed.length > 0 || (isKnown && saving === 'failed')) {
    return (
      <View style={styles.body}>
        <ModalResultView
          isError
          title="something_went_wrong"
          description="general_error_message"
          onTryAgain={tryAgain}
          onSkip={onNextStep}
          testKey={retryTestKey}
        />
      </View>
    );
  }
  if (!isKnown || saving || hasNothingToAsk)
    return <LoadingSpinner lottieViewStyle={styles.spinner} />;

  return (
    <View style={styles.body}>
      <KRGText i18nKey="onboarding_usage_data_step_desc" h3 style={styles.intro} />
      {open.map((question) => (
        <PermissionItem
          key={question.title}
          {...question}
          iconSize={30}
          isLast={question === open.at(-1)}
        />
      ))}
      <KRButton
        title="onboarding_marketing_confirm_button"
        onPress={() => void submit()}
        style={styles.action}
        testKey="continueMarketingButton"
      />
    </View>
  );
}
