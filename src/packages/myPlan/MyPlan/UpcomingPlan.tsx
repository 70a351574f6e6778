/*
 * Shows one future plan as a subtitle above an accordion with a single section, whose open content
 * is a divider and the plan's card. One plan object feeds the subtitle, the accordion and the
 * card. It is spread last on the accordion and the card, so its own fields win over the settings
 * written before it. The host holds the open state, and a separate component draws placeholders
 * while the plan loads.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Shimmer, ShimmerWrapper } from '@/packages/foundation/components/Shimmer/Shimmer';
import { MyPlanPrimaryCard, type MyPlanPrimaryCardProps } from '../cards/MyPlanPrimaryCard';
import {
  PlanAccordionloadingConfig,
  PlanTitlesLoadingConfig,
} from '../PlanAccordion/loadingConfig';
import { PlanAccordion, type PlanAccordionProps } from '../PlanAccordion/PlanAccordion';
import type { PlanSectionData } from '../PlanAccordion/planSection';
import { useCommonStyles } from '../styles';
import { FrameworkTestKeys } from '../testKeys';
import { Subtitle, type SubtitleProps } from './Subtitle';

/** A section of the accordion, the accordion's own settings, and the card inside it. */
export type UpcomingPlanData = SubtitleProps &
  PlanSectionData &
  PlanAccordionProps<PlanSectionData> &
  MyPlanPrimaryCardProps;

interface UpcomingPlanProps {
  plan: UpcomingPlanData;
  /**
   * Becomes the accordion's list of open positions: [0] when true, since the plan is the sole
   * section, and [] when false.
   */
  isExpanded: boolean;
  /**
   * Takes no argument: the list of positions that the accordion reports is dropped, so the host
   * has to flip isExpanded itself.
   */
  onChange: () => void;
  /** For a plan that brings none of its own. */
  images?: object;
  style?: StyleProp<ViewStyle>;
}

/** The plan that the customer moves to, folded until it is asked for. */
export function UpcomingPlan({ plan, isExpanded, onChange, images, style }: UpcomingPlanProps) {
  const common = useCommonStyles();
  return (
    <>
      <Subtitle {...plan} />
      <View style={[styles.block, style]}>
        <PlanAccordion
          withChoosePlan={false}
          sections={[plan]}
          activeSections={isExpanded ? [0] : []}
          onChange={onChange}
          renderCustomContent={() => (
            <View style={styles.content} testID={FrameworkTestKeys.PlanAccordionContentContainer}>
              <View style={common.divider} />
              <MyPlanPrimaryCard images={images} {...plan} />
            </View>
          )}
          {...plan}
        />
      </View>
    </>
  );
}

/**
 * The hook call inside the style list still runs on each render without a condition, as hooks
 * require.
 */
export const UpcomingPlanLoading = () => (
  <>
    <Shimmer config={PlanTitlesLoadingConfig} />
    <ShimmerWrapper
      isLoading
      loadingConfig={PlanAccordionloadingConfig}
      containerStyle={[useCommonStyles().card, styles.block]}
    />
  </>
);

const styles = StyleSheet.create({
  block: { marginBottom: 24 },
  content: { paddingHorizontal: 16 },
});
