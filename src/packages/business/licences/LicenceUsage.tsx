/*
 * Sums up the licences of all given applications in a line of text and a usage card. Both take
 * their numbers from the same two counts, so they agree with each other. The applications come
 * unfiltered from `Licences`, hence search and chips leave these numbers alone.
 */
import { StyleSheet, View } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { UsageItem } from '@/packages/foundation/components/UsageItem/UsageItem';
import { Colors, useTheme } from '@/packages/foundation/themes';
import { PRODUCT_STATUS } from '../constants';
import { getThemeImages } from '../images';
import { sharedStyles } from '../styles';
import { getTotalLicenceCount, type Application } from './applications';

/** How many of all licences are in use. */
export function LicenceUsage({ applications }: { applications: Application[] }) {
  const theme = useTheme();
  const shared = sharedStyles(theme);
  const active = getTotalLicenceCount(applications, PRODUCT_STATUS.ACTIVE);
  // A total of 0 is passed on as the percentage itself, which avoids dividing 0 by 0. Otherwise
  // the fraction is cut off, not rounded: 2 of 3 gives 66, and 100 appears only once no licence is
  // left unused.
  const total = getTotalLicenceCount(applications);
  return (
    <>
      <KRText
        i18nKey="soho_licences_and_applications_count"
        placeHolders={[active, applications.length]}
        style={shared.text}
      />
      <View style={[shared.card, styles.card]}>
        <UsageItem
          usageItemLabel="soho_licences_statistics_card_title"
          icon={getThemeImages(theme.name).ic_licences}
          iconSize={20}
          usageValuesText="soho_licences_usage_card_consumption"
          usageValuesPlaceholders={[active, total]}
          usagePercentageValue={total && Math.trunc((active * 100) / total)}
          percentageIndicatorSecondaryColor={theme.isDark ? Colors.primaryRed : Colors.secondaryRed}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ card: { marginTop: 16, paddingBottom: 0 } });
