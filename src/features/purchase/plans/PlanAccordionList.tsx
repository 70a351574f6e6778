import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { PlainRouteName } from '@/core/navigation/routeParams';
import { useAppDispatch } from '@/core/store/hooks';
import { Metrics } from '@/core/theme';
import { tariffChoice, tvChoice } from './choice';
import { BADGE_HEIGHT, PlanAccordionItem, type PlanSection } from './PlanAccordionItem';
import { PlanFeatureList } from './PlanFeatureList';

interface PlanAccordionListProps<Section extends PlanSection> {
  sections: readonly Section[];
  /** Catalogue key of the badge on a recommended plan. */
  recommendForYouKey?: string;
  /** Where a choice leads, once it is stored for that purchase. */
  screenNavigate?: PlainRouteName;
  /** Takes the place of storing and leading on. */
  handleOnSelectPlan?: (section: Section) => void;
  /** Only one plan is open then; at first the picked or the recommended one, if any. */
  isCollapsable?: boolean;
  isHorizontal?: boolean;
  fullWidth?: boolean;
}

const CARD_WIDTH = 330;
const GAP = 12;

/** On a narrow phone this much of the window is left for the margin and the next card's edge. */
const PEEK = 48;

/** Plans to choose from. */
export function PlanAccordionList<Section extends PlanSection>({
  sections,
  recommendForYouKey = 'krtv_plan_recommended_title',
  screenNavigate,
  handleOnSelectPlan,
  isCollapsable,
  isHorizontal,
  fullWidth,
}: PlanAccordionListProps<Section>) {
  const dispatch = useAppDispatch();
  const window = useWindowDimensions();
  const recommended = sections.findIndex(({ isRecommended }) => isRecommended);
  const picked = sections.findIndex(({ isActive }) => isActive);
  const [expanded, setExpanded] = useState(picked >= 0 ? picked : recommended);
  const width = fullWidth ? '100%' : Math.min(CARD_WIDTH, window.width - PEEK);

  function pick(section: Section) {
    const choice = screenNavigate === 'KRTVPurchase3Screen' ? tvChoice : tariffChoice;
    choice(section).forEach((action) => dispatch(action));
    if (screenNavigate) navigationAdapter.navigate(screenNavigate);
  }

  const cards = sections.map((section, position) => {
    // Side by side, all cards begin below the badge that one of them has.
    const hasRoomForBadge = isHorizontal ? recommended >= 0 : !!section.isRecommended;
    return (
      <View key={position} style={[{ width }, hasRoomForBadge && styles.underBadge]}>
        <PlanAccordionItem
          section={section}
          recommendForYouKey={recommendForYouKey}
          isExpanded={!isCollapsable || position === expanded}
          onExpand={isCollapsable ? () => setExpanded(position) : undefined}
        >
          <PlanFeatureList
            features={section.features}
            buttonTitle="krtv_plan_button"
            planName={section.name}
            handleOnPress={() => (handleOnSelectPlan ?? pick)(section)}
          />
        </PlanAccordionItem>
      </View>
    );
  });

  return isHorizontal ? (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {cards}
    </ScrollView>
  ) : (
    <View style={styles.column}>{cards}</View>
  );
}

const styles = StyleSheet.create({
  row: { gap: GAP, paddingHorizontal: Metrics.QMA12.horizontalPadding, paddingVertical: 4 },
  column: { gap: GAP, alignItems: 'center' },
  underBadge: { paddingTop: BADGE_HEIGHT },
});
