/*
 * Draws one consent step of the onboarding and saves its answers. The caller supplies the
 * questions, the queries that tell what is given already and a function that turns the answers
 * into changes. The step goes from reading to the form and then to saving, with a retry view for
 * failures on either side. The customer may move on while many changes are still being saved, so
 * the store notes the step as unsent until its outcome is settled.
 */
import { useEffect, useEffectEvent, useRef, useState, type ComponentProps } from 'react';
import { View } from 'react-native';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { selectUserId } from '@/core/session/loginSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectDeveloperSettingsState } from '@/core/store/selectors/developerSettings';
import { setIsStepUnsent } from '@/core/store/slices/onboarding';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { ModalResultView } from '@/core/ui/ModalResultView/ModalResultView';
import type { Query } from '@/core/ui/QueryView/QueryView';
import {
  changeConsents,
  isRefusal,
  tellOfFailure,
  type ConsentChange,
} from '@/graphql/privacy/changePrivacyProfile';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { LoadingSpinner } from '@/packages/foundation/components/LoadingSpinner/LoadingSpinner';
import { useOneAtATime } from '@/packages/foundation/hooks/useOneAtATime';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { PermissionItem } from '../../permissions/PermissionItem';
import type { ConsentStepProps } from './stepProps';
import { stepStyles as styles } from './stepStyles';

interface Question extends ComponentProps<typeof PermissionItem> {
  isGiven: boolean;
}

/**
 * Counts of services, used for reading as well as for saving; both are put into the text on show.
 */
interface Progress {
  done: number;
  total: number;
}

/** With so many services the customer is told how far it is, and need not wait. */
const MANY = 20;

interface ConsentStepViewProps extends ConsentStepProps {
  /** What tells which consents are given already, and how much of it has been read. */
  queries: Query<unknown>[];
  reading: Progress;
  questions: Question[];
  /** What the answers come to. */
  getChanges: () => ConsentChange[];
  retryTestKey: string;
}

/** Asks for the consents that are not given yet, and passes by itself when there are none. */
export function ConsentStep({
  index,
  isActive,
  isAnswered,
  isAskedAgain,
  onNextStep,
  queries,
  reading,
  questions,
  getChanges,
  retryTestKey,
}: ConsentStepViewProps) {
  const dispatch = useAppDispatch();
  // A running save keeps the value of the render that started it, so its late result is noted for
  // the user who answered, even if the login has ended since.
  const by = useAppSelector(selectUserId);
  const { showAllOnboardingConsents } = useAppSelector(selectDeveloperSettingsState);
  // Undefined whenever nothing is being saved.
  const [saving, setSaving] = useState<Progress>();
  /** The changes that have failed. */
  const [left, setLeft] = useState<ConsentChange[]>([]);
  // A ref, because save reads it after waiting. A state value would still be the one from before
  // the customer moved on.
  const hasPassed = useRef(false);
  const oneAtATime = useOneAtATime();

  // A query that is being fetched again no longer counts as failed, so the retry view gives way to
  // the spinner at once.
  const failed = queries.filter(({ isError, isFetching }) => isError && !isFetching);
  // An empty list of queries counts as known.
  const isKnown = queries.every(({ data, isError }) => data !== undefined && !isError);
  const open = questions.filter(({ isGiven }) => showAllOnboardingConsents || !isGiven);
  const hasNothingToAsk = isAnswered || (isKnown && open.length === 0);

  const setIsUnsent = (isUnsent: boolean) => dispatch(setIsStepUnsent({ id: index, isUnsent, by }));

  // Reached when there is nothing to ask, when the customer skips or moves on, and after a
  // successful save. Moving on during a save leaves the unsent mark for save to settle. After a
  // successful save the mark is cleared, since that call still sees the render of the button
  // press, when saving was undefined.
  function pass() {
    hasPassed.current = true;
    if (!saving) setIsUnsent(false);
    onNextStep();
  }
  // Lets the effect call the latest pass without depending on it; pass is a new function on each
  // render and would set the effect off each time.
  const passByItself = useEffectEvent(pass);
  useEffect(() => {
    if (isActive && hasNothingToAsk) passByItself();
  }, [isActive, hasNothingToAsk]);

  /** Goes on without the step, too. */
  async function save(changes: ConsentChange[]) {
    const total = changes.length;
    // Noted before the first request goes out, so the step is asked again if the app closes or the
    // network is lost halfway.
    setIsUnsent(true);
    // Takes the retry view away, which would otherwise cover the progress.
    setLeft([]);
    setSaving({ done: 0, total });
    // Works from the previous state, as many changes finish independently and a captured count
    // would lose some. Failures are not counted.
    const count = () => setSaving((progress) => ({ done: (progress?.done ?? 0) + 1, total }));
    // Waits for every change even when some fail, and gives the results in the order of the
    // changes.
    const results = await Promise.allSettled(
      changes.map((change) =>
        changeConsents(change, { isOneOfMany: true, isRepeated: isAskedAgain }).then(count),
      ),
    );
    const failures = results.filter((result) => result.status === 'rejected');
    const [failure] = failures;
    // The customer has gone on, so there is no view left to retry from. With no failures the check
    // below holds as well and clears the mark.
    if (hasPassed.current) {
      // A service that is refused for good is no reason to ask again and again.
      if (failures.every(({ reason }) => isRefusal(reason, isAskedAgain))) setIsUnsent(false);
      if (failure) tellOfFailure(failure.reason);
    } else if (failure) {
      LoggerManager.error(ErrorTypesEnum.API_ERROR, 'marketing consents', failure.reason);
      // Pairs results with changes by place; index here is that place, not the step's. If the 3rd
      // and 17th of 25 changes fail, only those two are tried again.
      setLeft(changes.filter((_, index) => results[index]?.status === 'rejected'));
      setSaving(undefined);
    } else pass();
  }
  const submit = (changes: ConsentChange[]) => void oneAtATime(() => save(changes));

  function tryAgain() {
    // Failed reading comes first, because left can only be sent once the queries are known.
    if (failed.length === 0) submit(left);
    for (const query of failed) void query.refetch();
  }

  // Comes before the spinner, as a failed query also makes isKnown false and would otherwise leave
  // the customer waiting for good.
  if (failed.length > 0 || left.length > 0) {
    return (
      <View style={styles.body}>
        <ModalResultView
          isError
          title="something_went_wrong"
          description="general_error_message"
          onTryAgain={tryAgain}
          onSkip={pass}
          testKey={retryTestKey}
        />
      </View>
    );
  }
  // Covers reading, saving and the moment before the step passes by itself. Saving 21 changes
  // shows text and button at once, while reading shows them only after the 21st service has been
  // read.
  if (!isKnown || saving || hasNothingToAsk) {
    // Reading is mostly over at once.
    const isLong = (saving?.total ?? reading.done) > MANY;
    return (
      <View style={styles.body}>
        <LoadingSpinner lottieViewStyle={styles.spinner} />
        {isLong && (
          <>
            <KRGText
              i18nKey={saving ? 'onboarding_consents_saving' : 'onboarding_consents_reading'}
              translateOption={saving ?? reading}
              biggerText
              textAlign="center"
            />
            <KRButton
              title="button_continue"
              onPress={pass}
              style={styles.action}
              testKey="passConsentsButton"
            />
          </>
        )}
      </View>
    );
  }

  // Confirming without a choice may give an empty list. Nothing is sent then, and save goes
  // straight on to pass.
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
        onPress={() => submit(getChanges())}
        style={styles.action}
        testKey="continueMarketingButton"
      />
    </View>
  );
}
