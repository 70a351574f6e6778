/*
 * Draws the head of one step: a round marker that sits on the timeline's line, with the title
 * beside it. The marker and the title's style follow from whether the step is open and from its
 * status.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import { KRText } from '../KRText/KRText';
import { StepStatuses, type TimelineStep } from './steps';
import { timelineStyles } from './styles';

export interface StepHeaderOptions<Step> {
  /** Drawn in place of a step's title. */
  renderStepTitle?: (step: Step, index: number, isActive: boolean) => ReactNode;
  /** The fields of a step that hold its title and that title's test id. */
  stepTitlePropName?: string;
  accessibilityLabelPropName?: string;
  stepTitleContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * Looks a field up by a name known only at run time. The cast is not checked; a missing field
 * gives undefined.
 */
const textOf = (step: object, field: string) => (step as Partial<Record<string, string>>)[field];

/** A step's marker on the line, and its title. */
export function StepHeader<Step extends TimelineStep>({
  step,
  index,
  isActive,
  renderStepTitle,
  stepTitlePropName = 'title',
  accessibilityLabelPropName = 'accessibilityLabel',
  stepTitleContainerStyle,
}: StepHeaderOptions<Step> & { step: Step; index: number; isActive: boolean }) {
  const styles = timelineStyles(useTheme());
  // A skipped step that is closed keeps the plain circle, as only an open or completed one counts
  // as reached.
  const isReached = isActive || step.status === StepStatuses.COMPLETED;
  // The ring comes before the circle so that it is painted behind it. A `renderStepTitle` that
  // returns null or undefined falls back to the standard title, while `false` leaves the place
  // empty.
  return (
    <View style={styles.header}>
      <View style={styles.marker}>
        {isActive && <View style={styles.ring} />}
        <View
          style={[styles.circle, isReached && styles.reachedCircle]}
          testID={testIds.timelineMarker}
        />
      </View>
      <View style={[styles.titleBox, stepTitleContainerStyle]}>
        {renderStepTitle?.(step, index, isActive) ?? (
          <KRText
            i18nKey={textOf(step, stepTitlePropName)}
            accessibilityLabel={textOf(step, accessibilityLabelPropName)}
            style={[styles.title, isActive && styles.openTitle]}
          />
        )}
      </View>
    </View>
  );
}
