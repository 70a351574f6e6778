import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton, type KRButtonProps } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { getThemeImages } from '@/packages/foundation/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { toPicture } from '@/packages/foundation/images/toPicture';
import { useTheme } from '@/packages/foundation/themes';
import { testIds } from '../testIds';
import { ChooseThisPlanButtonLoadingConfig, WhyThisPlanTextLoadingConfig } from './loadingConfig';
import type { PlanSectionData } from './planSection';

interface FeatureOptions {
  images?: Record<string, PictureSource>;
  featureTextStyle?: StyleProp<TextStyle>;
}

/** What a plan includes, a row each. */
export function PlanFeatures({
  features = [],
  images = {},
  featureTextStyle,
}: FeatureOptions & Pick<PlanSectionData, 'features'>) {
  const backgroundColor = useTheme().colors.backgroundColorThree;
  const hasImages = Object.keys(images).length > 0;
  return (
    <View style={[styles.features, { backgroundColor }]} testID={testIds.PlanFeaturesContainer}>
      {features.map(({ name, icon }, position) => {
        const picture = hasImages && typeof icon === 'string' ? images[icon] : toPicture(icon);
        return (
          <View key={position} style={styles.feature} testID={testIds.PlanFeaturesNameContainer}>
            {!!picture && <Icon name={picture} testID={testIds.PlanFeaturesIconName} />}
            <KRText type="primary" i18nKey={name} style={[styles.featureText, featureTextStyle]} />
          </View>
        );
      })}
    </View>
  );
}

interface PlanSubscriptionsProps extends Pick<PlanSectionData, 'subscriptions'> {
  i18nKey?: string;
  subscriptionsTextStyle?: StyleProp<TextStyle>;
}

/** The services that come with a plan for free; nothing where there are none. */
export const PlanSubscriptions = ({ subscriptions = [], ...props }: PlanSubscriptionsProps) =>
  subscriptions.length > 0 && (
    <View style={styles.subscriptions} testID={testIds.PlanSubscriptionsContainer}>
      <KRText
        type="primary"
        i18nKey={props.i18nKey}
        style={[styles.text, props.subscriptionsTextStyle]}
      />
      <View style={styles.icons}>
        {subscriptions.map((icon, position) => (
          <Icon
            key={position}
            name={toPicture(icon)}
            size={42}
            testID={testIds.PlanSubscriptionsIcon}
          />
        ))}
      </View>
    </View>
  );

interface ChoiceOptions {
  withChoosePlan?: boolean;
  /** Catalogue keys. */
  whyThisPlanKey?: string;
  choosePlanKey?: string;
  whyThisPlanStyle?: StyleProp<TextStyle>;
  choosePlanButtonType?: KRButtonProps['type'];
  choosePlanButtonTextStyle?: KRButtonProps['textStyle'];
  isWhyThisPlanLoading?: boolean;
  isChooseThisPlanButtonLoading?: boolean;
  infoImage?: PictureSource;
}

interface ChoosePlanSectionProps extends ChoiceOptions {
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
  const link = props.isWhyThisPlanLoading ? (
    <View style={styles.linkShimmer} testID={testIds.WhyThisPlanShimmerContainer}>
      <Shimmer config={WhyThisPlanTextLoadingConfig} />
    </View>
  ) : (
    <Touchable
      role="button"
      dims={false}
      onPress={props.onWhyThisPlanPress}
      style={styles.link}
      testID={testIds.ChoosePlanWhyThisPlanTouchable}
    >
      <KRText
        type="primary"
        i18nKey={props.whyThisPlanKey}
        style={[styles.linkText, props.whyThisPlanStyle]}
      />
      <Icon name={props.infoImage ?? getThemeImages(name).icInfoCircle} />
    </Touchable>
  );
  const button = props.isChooseThisPlanButtonLoading ? (
    <View testID={testIds.ChooseThisPlanButtonShimmer}>
      <Shimmer config={ChooseThisPlanButtonLoadingConfig} />
    </View>
  ) : (
    <KRButton
      type={choosePlanButtonType}
      title={props.choosePlanKey}
      onPress={props.onSelectPlanPress}
      style={styles.button}
      textStyle={props.choosePlanButtonTextStyle}
      testKey={testIds.ChoosePlanWhyThisPlanChoosePlanButton}
    />
  );
  return (
    <View
      style={[styles.choice, { borderColor: colors.borderColorSix }]}
      testID={testIds.ChoosePlanSectionContainer}
    >
      {withWhyThisPlan && link}
      {withChoosePlan && button}
    </View>
  );
}

export interface PlanContentOptions extends FeatureOptions, ChoiceOptions {
  freeSubscriptionsKey?: string;
  subscriptionsTextStyle?: StyleProp<TextStyle>;
}

type PlanAccordionContentProps = PlanContentOptions &
  ChoosePlanSectionProps &
  Pick<PlanSectionData, 'features' | 'subscriptions'>;

/** What an open section shows unless its host draws it. */
export const PlanAccordionContent = (props: PlanAccordionContentProps) => (
  <>
    <PlanFeatures {...props} />
    <PlanSubscriptions {...props} i18nKey={props.freeSubscriptionsKey} />
    <ChoosePlanSection {...props} />
  </>
);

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
