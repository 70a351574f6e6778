/*
 * Puts a greeting, a timeline of steps and a closing view into one scrolling page, with an
 * optional assistant and an optional terms view on top. The start button starts the timeline
 * through its ref; the timeline then calls the host, and the host's new props decide which of the
 * greeting and the closing view is seen. Views place the assistant through a set of controls that
 * write to its ref, and a timeline event later sets it moving. Loading replaces all three parts
 * with a shimmer.
 */
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { BackHandler, Platform, ScrollView, StatusBar, StyleSheet, View } from 'react-native';

import { ShimmerWrapper } from '@/packages/foundation/components/Shimmer/Shimmer';
import {
  DynamicTimeLine,
  TimelineEvents,
  type DynamicTimeLineProps,
  type StepDescription,
} from '@/packages/foundation/components/StepTimeline/DynamicTimeLine';
import type { StepTimelineHandle } from '@/packages/foundation/components/StepTimeline/StepTimeline';
import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { useKeyboardHeight } from '@/packages/foundation/hooks/useKeyboardHeight';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Colors, useTheme } from '@/packages/foundation/themes';
import { OnBoardingLoadingConfig } from './loadingConfig';
import { OnBoardingTestIds as ids } from './testIds';
import { OnBoardingTrackingManager, type TrackingData } from './trackingManager';
import { BackgroundView, type BackgroundViewProps } from './views/BackgroundView';
import { OnBoardingEnd, type OnBoardingEndProps } from './views/OnBoardingEnd';
import { OnBoardingPimo, type PimoControls, type PimoHandle } from './views/OnBoardingPimo';
import { OnBoardingStart } from './views/OnBoardingStart';
import { TermsAndConditions, type TermsAndConditionsProps } from './views/TermsAndConditions';

type TimelineProps = DynamicTimeLineProps<StepDescription>;

export interface OnBoardingProps
  extends
    Pick<BackgroundViewProps, 'getLogoRef' | 'logoSize'>,
    Pick<TimelineProps, 'componentList' | 'renderStepBody' | 'onStepUpdate' | 'stepsImages'> {
  /** Read once, like the open steps; from then on the timeline keeps its own. */
  steps: TimelineProps['stepsJSON'];
  /**
   * Indexes are handed to the timeline as its initial open sections.
   */
  initialActiveSteps?: number[];
  /**
   * Hides the greeting and does nothing else; the timeline itself is started by the button.
   */
  isStarted?: boolean;
  /**
   * Shows the closing view and takes away the extra space at the bottom.
   */
  isFinished?: boolean;
  /**
   * While this is true the timeline is not mounted. Turning it on in the middle of a run drops the
   * timeline along with the steps it keeps.
   */
  isLoading?: boolean;
  onStartPress?: () => void;
  /** Called when the last step is passed, before that step is reported. */
  onStepsCompleted?: () => void;
  onFinishPress?: () => void;
  userName: string;
  greetingIcon?: PictureSource;
  congratsIcon?: PictureSource;
  /** Shows the assistant beside the open step. */
  withPimo?: boolean;
  withTermsAndConditions?: boolean;
  /**
   * Also turns the status bar content light, whether or not the terms were asked for.
   */
  isTermsAndConditionsAccepted?: boolean;
  termsAndConditionsProps?: TermsAndConditionsProps;
  /**
   * Spread last on the closing view, so an onPress in here takes the place of onFinishPress.
   */
  onBoardingEndProps?: OnBoardingEndProps;
  withTracking?: boolean;
  /** Further fields for a view or an event. */
  getAdditionalTrackingInfo?: (context: TrackingData) => TrackingData;
}

const BOTTOM_SPACE = 39;

/** Walks a new user through steps. The progress is the host's: it is told of every move. */
export function OnBoarding({ withPimo = false, withTracking = false, ...props }: OnBoardingProps) {
  const { isFinished, isTermsAndConditionsAccepted, getAdditionalTrackingInfo } = props;
  const { backgroundColor } = useTheme().colors;
  const { bottom } = useInsets();
  const keyboardHeight = useKeyboardHeight();
  const scroll = useRef<ScrollView>(null);
  const timeline = useRef<StepTimelineHandle<StepDescription>>(null);
  const pimo = useRef<PimoHandle>(null);
  // One flag shows the terms, hides the page behind them from accessibility and blocks the back
  // button, so the three stay in step.
  const needsTerms = props.withTermsAndConditions && !isTermsAndConditionsAccepted;

  useEffect(() => {
    if (!needsTerms || Platform.OS === 'web') return;
    // Returning true marks the press as handled, so the hardware back button cannot leave while
    // the terms are open. The cleanup gives the button back once they are accepted.
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => subscription.remove();
  }, [needsTerms]);

  // An effect event reads the current props without being a dependency, so the view is reported
  // once on mount and not again when the host passes a new callback.
  const trackView = useEffectEvent(() => {
    if (!withTracking) return;
    OnBoardingTrackingManager.trackView('home', getAdditionalTrackingInfo?.({ section: 'home' }));
  });
  useEffect(() => trackView(), []);

  // The timeline starts first, so the host hears onStartPress before analytics gets the event. The
  // host's extra fields are asked for with the untranslated label key; the tracking manager
  // translates it afterwards.
  function start() {
    timeline.current?.startTimeLine();
    if (!withTracking) return;
    const [event, section, eventLabel] = [
      'Onboarding home',
      'home',
      'onboarding_start_action_label',
    ];
    const extra = getAdditionalTrackingInfo?.({ event, section, eventLabel });
    OnBoardingTrackingManager.trackEvent(event, section, eventLabel, extra);
  }

  // Each control looks the ref up when it is called, so a call made before the assistant is
  // mounted does nothing. The memo keeps the functions the same between renders, and without the
  // assistant the views get no controls at all.
  const pimoProps = useMemo(() => {
    const controls: PimoControls = {
      initPimo: (...place) => pimo.current?.initPimo(...place),
      setPimoX: (x) => pimo.current?.setPimoX(x),
      setPimoY: (y) => pimo.current?.setPimoY(y),
      setPimoSize: (size) => pimo.current?.setPimoSize(size),
      setPimoEmoji: (emoji) => pimo.current?.setPimoEmoji(emoji),
    };
    return { withPimo, ...(withPimo && controls) };
  }, [withPimo]);

  // The assistant sets out once the open step has heard where it stands, and has said where to.
  useEffect(() => {
    // The timer lets the running code finish, so a position set in the same turn is stored before
    // the animation reads it. If the page is gone by then, the empty ref makes the call harmless.
    // The value returned by subscribe serves as the cleanup.
    if (!withPimo) return;
    return TimelineEvents.subscribe(() => setTimeout(() => pimo.current?.startPimoAnimation()));
  }, [withPimo]);

  // On Android the room for the keyboard is left to the host.
  const covered = Platform.OS === 'ios' ? keyboardHeight : 0;
  // The larger of keyboard and inset counts, not their sum, as the keyboard covers the inset. On
  // iOS a keyboard of 336 over an inset of 34 gives 336 + 39 = 375, a closed one 34 + 39 = 73, and
  // a finished run with no keyboard just 34.
  const paddingBottom = Math.max(covered, bottom) + (isFinished ? 0 : BOTTOM_SPACE);

  return (
    <>
      <StatusBar
        translucent
        backgroundColor={Colors.transparent}
        barStyle={isTermsAndConditionsAccepted ? 'light-content' : 'dark-content'}
      />
      <View style={styles.whole} aria-hidden={needsTerms}>
        <BackgroundView getLogoRef={props.getLogoRef} logoSize={props.logoSize}>
          <ScrollView
            ref={scroll}
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            style={[styles.page, { backgroundColor }]}
            contentContainerStyle={[styles.content, { paddingBottom }]}
            testID={ids.onboardingScroll}
          >
            {withPimo && <OnBoardingPimo ref={pimo} />}
            {props.isLoading ? (
              <ShimmerWrapper
                isLoading
                loadingConfig={OnBoardingLoadingConfig}
                containerStyle={{ backgroundColor }}
              />
            ) : (
              <>
                <OnBoardingStart
                  {...pimoProps}
                  isVisible={!props.isStarted}
                  userName={props.userName}
                  greetingIcon={props.greetingIcon}
                  startOnBoarding={start}
                />
                <DynamicTimeLine
                  ref={timeline}
                  stepsJSON={props.steps}
                  initialActiveSections={props.initialActiveSteps}
                  componentList={props.componentList}
                  renderStepBody={props.renderStepBody}
                  stepsImages={props.stepsImages}
                  stepBodyProps={pimoProps}
                  getActiveSectionYPosition={(y) => scroll.current?.scrollTo({ x: 0, y })}
                  onStart={props.onStartPress}
                  onStepUpdate={props.onStepUpdate}
                  onTimeLineFinish={props.onStepsCompleted}
                  containerStyle={styles.timeline}
                />
                <OnBoardingEnd
                  {...pimoProps}
                  isVisible={isFinished}
                  title="onboarding_congratulations_title"
                  subTitle="onboarding_congratulations_sub_title"
                  congratsIcon={props.congratsIcon}
                  onPress={props.onFinishPress}
                  {...props.onBoardingEndProps}
                />
              </>
            )}
          </ScrollView>
        </BackgroundView>
      </View>
      {needsTerms && <TermsAndConditions {...props.termsAndConditionsProps} />}
    </>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  page: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  content: { paddingLeft: 10 },
  timeline: { marginTop: 30 },
});
