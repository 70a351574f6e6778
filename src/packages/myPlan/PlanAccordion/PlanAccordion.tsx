/*
 * Lays plans out as foldable sections with a themed frame, a header and content, on top of
 * SectionAccordion. The open positions come in through activeSections and changes go out through
 * onChange, so nothing is remembered here. Header options are passed on one by one, while content
 * gets the shared props plus handlers bound to its section. A host may replace the content through
 * renderCustomContent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import {
  SectionAccordion,
  type SectionAccordionProps,
} from '@/packages/foundation/components/SectionAccordion/SectionAccordion';
import { Colors, useTheme } from '@/packages/foundation/themes';
import { PlanAccordionContent, type PlanContentOptions } from './PlanAccordionContent';
import { PlanAccordionHeader, type PlanHeaderOptions } from './PlanAccordionHeader';
import type { PlanSectionData } from './planSection';

interface RecommendedBadgeProps {
  i18nKey?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The tab that stands on the frame of a recommended plan. */
export function RecommendedBadge({ i18nKey, containerStyle, textStyle }: RecommendedBadgeProps) {
  const backgroundColor = useTheme().colors.activeColor;
  return (
    <View style={[styles.badge, { backgroundColor }, containerStyle]}>
      <KRText i18nKey={i18nKey} style={[styles.badgeText, textStyle]} />
    </View>
  );
}

/**
 * The SectionAccordion props are partial because PlanAccordion supplies the sections, the open
 * list and the render functions itself when the host leaves them out.
 */
export interface PlanAccordionProps<Section>
  extends Partial<SectionAccordionProps<Section>>, PlanHeaderOptions, PlanContentOptions {
  /**
   * Catalogue key for the badge, which is drawn just for sections with isRecommended set.
   */
  recommendForYouKey?: string;
  sectionContainerStyle?: StyleProp<ViewStyle>;
  planTitleNumberOfLines?: number;
  /**
   * Replaces the standard content in each section, and with it the features, the subscriptions and
   * the choice of plan.
   */
  renderCustomContent?: (section: Section, position: number) => ReactNode;
  onWhyThisPlanPress?: (section: Section) => void;
  onSelectPlanPress?: (section: Section) => void;
}

/** Plans as sections that fold; the host holds which are open. */
export function PlanAccordion<Section extends PlanSectionData>({
  sections = [],
  activeSections = [],
  minimumFractionDigits = 2,
  renderCustomContent,
  ...props
}: PlanAccordionProps<Section>) {
  const { cardBackgroundColor: backgroundColor, activeColor: borderColor } = useTheme().colors;

  // The shared props come first so that the section's values override them. The host's press
  // handlers expect a section while the content calls its own with nothing, so each is wrapped to
  // pass the section on. Without a host handler a press does nothing.
  const standardContent = (section: Section) => (
    <PlanAccordionContent
      {...props}
      features={section.features}
      subscriptions={section.subscriptions}
      withWhyThisPlan={section.withWhyThisPlan}
      onWhyThisPlanPress={() => props.onWhyThisPlanPress?.(section)}
      onSelectPlanPress={() => props.onSelectPlanPress?.(section)}
    />
  );

  // The rest of the props is spread last, so a host can override what stands above it, such as
  // expandMultiple or renderHeader; a key passed as undefined overrides too. The props
  // destructured above are no longer in that rest and keep their defaults.
  return (
    <SectionAccordion
      sections={sections}
      activeSections={activeSections}
      expandMultiple
      renderSectionContainerStyle={({ isRecommended }) => [
        styles.frame,
        { backgroundColor, borderColor },
        isRecommended && styles.recommended,
        props.sectionContainerStyle,
      ]}
      renderHeader={(section, _, isActive) => (
        <>
          {section.isRecommended && <RecommendedBadge i18nKey={props.recommendForYouKey} />}
          <PlanAccordionHeader
            plan={section}
            isActive={isActive}
            numberOfLines={props.planTitleNumberOfLines}
            planNameTextStyle={props.planNameTextStyle}
            activationDate={props.activationDate}
            activationDateStyle={props.activationDateStyle}
            withPriceInHeader={props.withPriceInHeader}
            isCurrencyFirst={props.isCurrencyFirst}
            useCurrencyLocale={props.useCurrencyLocale}
            minimumFractionDigits={minimumFractionDigits}
          />
        </>
      )}
      renderContent={renderCustomContent ?? standardContent}
      {...props}
    />
  );
}

/**
 * Shared by the frame and the badge, so that their rounded corners match.
 */
const radius = 6;

/**
 * The badge and the recommended frame depend on each other's numbers. Measured from inside the
 * border of 1, a badge 33 high at top -33 rises 32 above the frame's outer edge, which is the
 * marginTop that makes room for it. Left -1 lines it up with the outside of the border, and the
 * frame's top left corner is square where the two meet.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: radius, boxShadow: '0 2px 6px rgba(0, 0, 0, 0.16)' },
  recommended: { borderWidth: 1, marginTop: 32, borderTopLeftRadius: 0 },
  badge: {
    position: 'absolute',
    top: -33,
    left: -1,
    height: 33,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
  },
  badgeText: { fontSize: 14.6, color: Colors.white },
});
