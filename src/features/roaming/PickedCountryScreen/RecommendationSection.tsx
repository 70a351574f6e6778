/*
 * Recommends what to buy for the country. The section with its button to the country information
 * is shown in any case, and the banner below it only when there is a day pass. The banner lists
 * the features of that pass, and its button hands the pass to `onBuy`.
 */
import { StyleSheet } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Metrics } from '@/core/theme';
import { SecondaryButton } from '@/core/ui/Buttons/Buttons';
import { GradientBanner } from '@/core/ui/GradientBanner/GradientBanner';
import { FeatureLine, WhiteText } from '../FeatureLine';
import { Section } from '../Section';
import type { RoamingOffer } from './roamingOffers';

interface RecommendationSectionProps {
  countryName: string;
  dayPass?: RoamingOffer;
  onBuy: (offer: RoamingOffer) => void;
}

/**
 * Each feature's label is its key and part of its test ids, so labels should differ;
 * mapRoamingOffer has already dropped features without one. The banner takes `darkIcon` in both
 * themes, and a feature that lacks it passes no icon.
 */
export const RecommendationSection = ({
  countryName,
  dayPass,
  onBuy,
}: RecommendationSectionProps) => (
  <>
    <Section
      title="picked_counter_recommendation_section_title"
      titleOptions={{ countryName }}
      description="picked_counter_recommendation_section_subtitle"
    >
      <SecondaryButton
        title="picked_counter_recommendation_section_button"
        onPress={() =>
          navigationAdapter.navigate('WebViewScreen', { route: 'ROAMING_COUNTRY_INFO' })
        }
        style={styles.more}
        testKey="picked_counter_recommendation_section_button"
      />
    </Section>
    {dayPass && (
      <GradientBanner
        title="picked_counter_recommendation_section_banner_title"
        subTitle="picked_counter_recommendation_section_banner_subtitle"
        buttonTitle="picked_counter_recommendation_section_banner_button"
        buttonOnClick={() => onBuy(dayPass)}
      >
        {dayPass.features.map(({ label, darkIcon }) => (
          <FeatureLine
            key={label}
            icon={darkIcon ? { uri: darkIcon } : undefined}
            testID={label ?? ''}
          >
            <WhiteText testKey={`${label}_text`}>{label}</WhiteText>
          </FeatureLine>
        ))}
      </GradientBanner>
    )}
  </>
);

/**
 * `alignSelf` keeps the button from stretching across the section, so it grows with its title from
 * a minimum of 35 percent.
 */
const styles = StyleSheet.create({
  more: {
    alignSelf: 'flex-start',
    width: 'auto',
    minWidth: '35%',
    paddingHorizontal: 20,
    marginTop: Metrics.spacing.medium,
  },
});
