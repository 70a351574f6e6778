/*
 * Presents what the tariff includes in the EU as a gradient banner with three lines: texts, calls
 * and data. Its button opens the country picker limited to EU countries and passes the line along,
 * so that a later purchase concerns the same one. The line about data also has a link to the price
 * list, which opens outside the banner's own button.
 */
import { StyleSheet } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { LineIds } from '@/core/session/line';
import { Colors, Fonts, Images } from '@/core/theme';
import { GradientBanner } from '@/core/ui/GradientBanner/GradientBanner';
import { ROAMING_PRICE_PDF } from '@/core/website/website';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';
import { openLinkingURL } from '@/platform/openLinkingURL';
import { FeatureLine, WhiteText } from '../FeatureLine';

/**
 * Runs from red in the top right corner to maroon in the bottom left, as x counts from the left
 * and y from the top. `as const` keeps `colors` typed as a pair instead of an array of any length,
 * and defining it here gives each render the same object.
 */
const gradient = {
  colors: [Colors.krRed, Colors.maroon],
  start: { x: 1, y: 0 },
  end: { x: 0, y: 1 },
} as const;

/** What the tariff includes in the EU. */
export const CountryListCard = ({ line }: { line?: LineIds }) => (
  <GradientBanner
    title="country_list_card_title"
    subTitle="country_list_card_sub_title"
    buttonTitle="country_list_button_title"
    buttonOnClick={() => navigationAdapter.navigate('CountryPicker', { isEu: true, line })}
    gradientProps={gradient}
    titleStyle={styles.title}
    subTitleStyle={styles.subTitle}
    titleTestKey="country_list_card_title"
    subTitleTestKey="country_list_card_sub_title"
    buttonTestKey="roaming_country_list_button"
  >
    <FeatureLine icon={Images.icSmsSystemWhite} testID="roaming_unlimited_sms">
      <WhiteText i18nKey="roaming_unlimited_sms" testKey="roaming_unlimited_sms" />
    </FeatureLine>
    <FeatureLine icon={Images.icCallSystemWhite} testID="roaming_unlimited_calls">
      <WhiteText i18nKey="roaming_unlimited_calls" testKey="roaming_unlimited_calls" />
    </FeatureLine>
    <FeatureLine icon={Images.icDataSystemWhite} testID="roaming_mobile_data">
      <WhiteText i18nKey="roaming_mobile_data" testKey="roaming_mobile_data" />
      <Touchable
        onPress={() => void openLinkingURL(ROAMING_PRICE_PDF)}
        accessibilityRole="link"
        slop={13}
        testID="roaming_price_list"
      >
        <WhiteText bold underline>
          {Translator.translate('roaming_price_list').trim()}
        </WhiteText>
      </Touchable>
    </FeatureLine>
  </GradientBanner>
);

/**
 * Later entries win: the weight and the line height of 22 replace those of the normal style, and
 * the bold type is laid over h3.
 */
const styles = StyleSheet.create({
  title: { ...Fonts.style.normal, fontWeight: 'normal', lineHeight: 22 },
  subTitle: { ...Fonts.style.h3, ...Fonts.type.bold },
});
