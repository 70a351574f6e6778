/*
 * Draws the inside of an open plan: rows of features, then icons of free subscriptions, then a
 * link that explains the offer and a button that chooses the plan. PlanAccordionContent hands each
 * part its share of one set of props. No state is kept here: loading flags and presses belong to
 * the host, and the handlers arrive already bound to their plan.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewProps } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton, type KRButtonProps } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { getThemeImages } from '@/packages/foundation/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { toPicture } from '@/packages/foundation/images/toPicture';
import { useTheme } from '@/packages/foundation/themes';
import { FrameworkTestKeys } from '../testKeys';
import { ChooseThisPlanButtonLoadingConfig, WhyThisPlanTextLoadingConfig } from './loadingConfig';
import type { PlanSectionData } from './planSection';

interface FeatureOptions {
  /**
   * Pictures by name, for features whose icon is a string.
   */
  images?: Record<string, PictureSource>;
  featureTextStyle?: StyleProp<TextStyle>;
}

/** What a plan includes, a row each. */
export function PlanFeatures({
  features = [],
  images = {},
  featureTextStyle,
  style,
  ...row
}: FeatureOptions & ViewProps & Pick<PlanSectionData, 'features'>) {
  // The style and the remaining view props go to each feature's row, not to the container around
  // the rows.
  const backgroundColor = useTheme().colors.backgroundColorThree;
  // An empty object counts as no images, so string icons then go to toPicture instead of being
  // looked up in it.
  const hasImages = Object.keys(images).length > 0;
  return (
    <View
      style={[styles.features, { backgroundColor }]}
      testID={FrameworkTestKeys.PlanFeaturesContainer}
    >
      {features.map(({ name, icon }, position) => {
        // Once there are images, a string icon is looked up among them and nowhere else. With
        // images holding just "calls", a feature with the icon "data" gets undefined and its row
        // shows the text alone. An icon that is not a string goes through toPicture in either
        // case.
        const picture = hasImages && typeof icon === 'string' ? images[icon] : toPicture(icon);
        return (
          <View
            key={position}
            style={[styles.feature, style]}
            testID={FrameworkTestKeys.PlanFeaturesNameContainer}
            {...row}
          >
            {!!picture && <Icon name={picture} testID={FrameworkTestKeys.PlanFeaturesIconName} />}
            <KRText
              type="primary"
              i18nKey={name}
              style={[styles.featureText, featureTextStyle]}
              testID={FrameworkTestKeys.PlanFeaturesName}
            />
          </View>
        );
      })}
    </View>
  );
}

interface PlanSubscriptionsProps extends Pick<PlanSectionData, 'subscriptions'>, ViewProps {
  /**
   * Key of the text above the icons.
   */
  i18nKey?: string;
  subscriptionsTextStyle?: StyleProp<TextStyle>;
}

/** The services that come with a plan for free; nothing where there are none. */
export const PlanSubscriptions = ({
  subscriptions = [],
  i18nKey,
  subscriptionsTextStyle,
  style,
  ...container
}: PlanSubscriptionsProps) =>
  subscriptions.length > 0 && (
    <View
      style={[styles.subscriptions, style]}
      testID={FrameworkTestKeys.PlanSubscriptionsContainer}
      {...container}
    >
      <KRText
        type="primary"
        i18nKey={i18nKey}
        style={[styles.text, subscriptionsTextStyle]}
        testID={FrameworkTestKeys.PlanSubscriptionsText}
      />
      <View style={styles.icons} testID={FrameworkTestKeys.PlanSubscriptionsIconContainer}>
        {subscriptions.map((icon, position) => (
          <Icon
            key={position}
            name={toPicture(icon)}
            size={42}
            testID={FrameworkTestKeys.PlanSubscriptionsIcon}
          />
        ))}
      </View>
    </View>
  );

/**
 * Settings that are the same for all plans of an accordion. The press handlers stay out of here
 * because the accordion's versions take a section and these parts call theirs without one.
 */
interface ChoiceOptions {
  withChoosePlan?: boolean;
  /** Catalogue keys. */
  whyThisPlanKey?: string;
  choosePlanKey?: string;
  whyThisPlanStyle?: StyleProp<TextStyle>;
  choosePlanButtonType?: KRButtonProps['type'];
  choosePlanButtonTextStyle?: KRButtonProps['textStyle'];
  /**
   * Puts a placeholder in the link's place, so there is nothing to press until the flag is
   * cleared.
   */
  isWhyThisPlanLoading?: boolean;
  isChooseThisPlanButtonLoading?: boolean;
  /**
   * Stands in for the theme's info icon beside the link.
   */
  infoImage?: PictureSource;
}

interface ChoosePlanSectionProps extends ChoiceOptions {
  /**
   * Comes from the plan's own data, unlike withChoosePlan, which is set for the whole accordion. A
   * plan that leaves it undefined gets the default, true.
   */
  withWhyThisPlan?: boolean;
  onWhyThisPlanPress?: () => void;
  onSelectPlanPress?: () => void;
}

/** The link that says why a plan is offered, and the button that chooses it. */
export function ChoosePlanSection({
  withWhyThisPlan = true,
  withChoosePlan = true,
  choosePlanButtonType = 'tertiary',
  ...props
}: ChoosePlanSectionProps) {
  const { name, colors } = useTheme();
  // Built before it is known whether it will be shown. That costs little, since an element that is
  // not returned is never mounted.
  const link = props.isWhyThisPlanLoading ? (
    <View style={styles.linkShimmer} testID={FrameworkTestKeys.WhyThisPlanShimmerContainer}>
      <Shimmer config={WhyThisPlanTextLoadingConfig} />
    </View>
  ) : (
    <Touchable
      role="button"
      dims={false}
      onPress={props.onWhyThisPlanPress}
      testID={FrameworkTestKeys.ChoosePlanWhyThisPlanTouchable}
    >
      <View style={styles.link} testID={FrameworkTestKeys.ChoosePlanWhyThisPlanContainer}>
        <KRText
          type="primary"
          i18nKey={props.whyThisPlanKey}
          style={[styles.linkText, props.whyThisPlanStyle]}
          testID={FrameworkTestKeys.ChoosePlanWhyThisPlanText}
        />
        <Icon
          name={props.infoImage ?? getThemeImages(name).icInfoCircle}
          testID={FrameworkTestKeys.ChoosePlanWhyThisPlanIcon}
        />
      </View>
    </Touchable>
  );
  // The loading flag comes from the accordion's props, so it swaps the button for a placeholder in
  // every open section with standard content, not just in the plan that was pressed.
  const button = props.isChooseThisPlanButtonLoading ? (
    <View testID={FrameworkTestKeys.ChooseThisPlanButtonShimmer}>
      <Shimmer config={ChooseThisPlanButtonLoadingConfig} />
    </View>
  ) : (
    <KRButton
      type={choosePlanButtonType}
      title={props.choosePlanKey}
      onPress={props.onSelectPlanPress}
      style={styles.button}
      textStyle={props.choosePlanButtonTextStyle}
      testKey={FrameworkTestKeys.ChoosePlanWhyThisPlanChoosePlanButton}
    />
  );
  // The with-flags outrank the loading flags: with withWhyThisPlan false and isWhyThisPlanLoading
  // true, neither the link nor its placeholder appears.
  return (
    <View
      style={[styles.choice, { borderColor: colors.borderColorSix }]}
      testID={FrameworkTestKeys.ChoosePlanSectionContainer}
    >
      {withWhyThisPlan && link}
      {withChoosePlan && button}
    </View>
  );
}

/**
 * PlanAccordionProps extends this too, so an option added here can be set on the accordion and
 * reaches the standard content through its spread props.
 */
export interface PlanContentOptions extends FeatureOptions, ChoiceOptions {
  freeSubscriptionsKey?: string;
  subscriptionsTextStyle?: StyleProp<TextStyle>;
}

/**
 * Adds what differs from plan to plan: the bound handlers, the flag for the link, and the two
 * lists.
 */
type PlanAccordionContentProps = PlanContentOptions &
  ChoosePlanSectionProps &
  Pick<PlanSectionData, 'features' | 'subscriptions'>;

/** What an open section shows unless its host draws it. */
export const PlanAccordionContent = (props: PlanAccordionContentProps) => (
  <>
    <PlanFeatures
      features={props.features}
      images={props.images}
      featureTextStyle={props.featureTextStyle}
    />
    <PlanSubscriptions
      subscriptions={props.subscriptions}
      subscriptionsTextStyle={props.subscriptionsTextStyle}
      i18nKey={props.freeSubscriptionsKey}
    />
    <ChoosePlanSection {...props} />
  </>
);

/**
 * The link's text may shrink but does not grow, so the info icon stays right behind a short text
 * while a long one wraps. A feature's text uses flex 1 instead and takes all the width beside its
 * icon.
 */
const styles = StyleSheet.create({
  text: { fontSize: 16.6 },
  features: { paddingVertical: 8.4 },
  feature: {
    minHeight: 51,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 21.5,
    paddingHorizontal: 21,
  },
  featureText: { flex: 1, fontSize: 16.6 },
  subscriptions: { paddingTop: 16.6, paddingLeft: 16.3, paddingRight: 18.7 },
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: 22, marginTop: 16.6, marginBottom: 24.6 },
  choice: { borderTopWidth: 1, paddingHorizontal: 15.8, paddingBottom: 24.4 },
  linkShimmer: { width: '73%' },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 13, marginTop: 4 },
  linkText: { flexShrink: 1, fontSize: 16 },
  button: { marginTop: 14 },
});
