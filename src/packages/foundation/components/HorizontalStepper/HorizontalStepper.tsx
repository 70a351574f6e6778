/*
 * Draws a row of steps, each with a dot between two pieces of line, and a title. The looks follow
 * from comparing a step's index with `activeStepIndex`. No state is kept here: a press only
 * reports its index, and the caller decides whether to move on.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import { KRText, type KRTextProps } from '../KRText/KRText';
import { Touchable } from '../Touchable/Touchable';
import { stepperStyles } from './styles';

/** The properties of a step's title; a `style` replaces the one of the step's state. */
type StepperStep = Omit<KRTextProps, 'theme'> & { i18nKey: string };

export interface HorizontalStepperProps {
  steps: StepperStep[];
  activeStepIndex: number;
  /** Draws the dots after the current step as done too. */
  isEditMode?: boolean;
  /** Without it the steps cannot be pressed. */
  onStepPress?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  horizontalStepperTitleTextTestID?: string;
}

/**
 * Being current wins over being done, since the current step counts as reached too.
 */
function HorizontalStepperDot({ isCurrent, isDone }: { isCurrent: boolean; isDone: boolean }) {
  const styles = stepperStyles(useTheme());
  if (isCurrent) {
    return (
      <View style={styles.ring} testID={testIds.horizontalStepperOuterDotView}>
        <View style={styles.dot} testID={testIds.horizontalStepperInnerDotView} />
      </View>
    );
  }
  return (
    <View
      style={[styles.dot, !isDone && styles.greyDot]}
      testID={isDone ? testIds.horizontalStepperRedDotView : testIds.horizontalStepperGreyDotView}
    />
  );
}

interface TitleProps {
  step: StepperStep;
  index: number;
  activeIndex: number;
  testKey: string;
}

function HorizontalStepperTitle({ step, index, activeIndex, testKey }: TitleProps) {
  const styles = stepperStyles(useTheme());
  // Edit mode plays no part here, so a later step keeps its later title even when its dot is drawn
  // as done.
  const otherTitle = index < activeIndex ? styles.doneTitle : styles.laterTitle;
  const title = index === activeIndex ? styles.currentTitle : otherTitle;
  // `style` has to follow the spread: the step's own style is then joined with the centring
  // instead of replacing it.
  return (
    <View style={styles.titleBox} testID={testIds.horizontalStepperTitleView}>
      <KRText {...step} style={[styles.centred, step.style ?? title]} testKey={testKey} />
    </View>
  );
}

/** The steps of a short wizard side by side: done, current and yet to come. */
export function HorizontalStepper({
  steps,
  activeStepIndex,
  isEditMode = false,
  onStepPress,
  style,
  testID,
  horizontalStepperTitleTextTestID = testIds.horizontalStepperTitleText,
}: HorizontalStepperProps) {
  const styles = stepperStyles(useTheme());
  // With index 1 active, steps 0 and 1 are reached and step 2 is not; in edit mode all of them
  // are.
  const isReached = (index: number) => isEditMode || index <= activeStepIndex;
  // Draws one half of the line that leads to step `index`. The gap between steps 1 and 2 consists
  // of the right half of step 1 and the left half of step 2; both ask about index 2 and so look
  // alike. The halves before the first step and after the last lead nowhere and get the invisible
  // style, but are still rendered, so that each track has the same three parts.
  const lineTo = (index: number) => (
    <View
      style={[
        styles.lineStyle,
        isReached(index) && styles.redLineStyle,
        (index === 0 || index === steps.length) && styles.invisibleLineStyle,
      ]}
    />
  );

  return (
    <View style={[styles.stepper, style]} testID={testID}>
      {steps.map((step, index) => {
        // An index outside the steps leaves none of them current.
        const isCurrent = index === activeStepIndex;
        // Without a handler a step is a plain view with no button role, so it is not announced as
        // something to press. Adding or removing the handler later changes the component type,
        // which makes React mount the steps anew.
        const Step = onStepPress ? Touchable : View;
        return (
          <Step
            key={index}
            aria-current={isCurrent ? 'step' : undefined}
            style={styles.step}
            testID={testIds.horizontalStepperTitleTO}
            {...(onStepPress && { role: 'button', dims: false, onPress: () => onStepPress(index) })}
          >
            <View style={styles.track}>
              {lineTo(index)}
              <HorizontalStepperDot isCurrent={isCurrent} isDone={isReached(index)} />
              {lineTo(index + 1)}
            </View>
            <HorizontalStepperTitle
              step={step}
              index={index}
              activeIndex={activeStepIndex}
              testKey={horizontalStepperTitleTextTestID}
            />
          </Step>
        );
      })}
    </View>
  );
}
