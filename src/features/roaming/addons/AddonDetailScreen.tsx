/*
 * Shows one add-on in full: its texts, days left, price and state, with a button that leads back.
 * The route gives the offering's id and perhaps a line; useAddonData turns these into ready facts
 * plus the query behind them. Until there is a title, the query decides between a loader and a
 * failure with a retry. After that the facts alone decide which texts appear.
 */
import { StyleSheet, View } from 'react-native';

import { formatCurrencyWithPrice } from '@/core/format/price';
import { useRouteParams } from '@/core/navigation/routeParams';
import { Images, Metrics, useThemeColors } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { FailureView, LoadingView } from '@/core/ui/QueryView/stateViews';
import { TMF637ProductStatusType } from '@/graphql/schema/enumerations';
import { goBack, RoamingFrame, RoamingPage } from '../RoamingFrame';
import { useAddonData } from './useRoamingAddons';

export default function AddonDetailScreen() {
  // Both params are optional. A missing id becomes an empty string because the lookup takes a
  // string, while a missing serviceNumber is passed on as it is.
  const { id = '', serviceNumber } = useRouteParams('AddonDetailScreen');
  const { title, description, status, price, isFree, boldTitle, hideActive, countOfDas, query } =
    useAddonData(id, serviceNumber);
  const { customText, textInput } = useThemeColors();
  // Any other status, and a missing one too, is shown as inactive, unless hideActive drops the
  // label altogether, as it does for the day counter.
  const isActive = status === TMF637ProductStatusType.active;

  // The title is tested first, so a refetch or a failure in the background does not take away a
  // page that can already be shown. Fetching is tested before the error, so a retry shows the
  // loader again.
  if (!title && (query.isFetching || query.isError)) {
    return (
      <RoamingFrame name="AddonDetailScreen" title="roaming_addons_section_title" showClose={false}>
        {query.isFetching ? <LoadingView /> : <FailureView onRetry={query.refetch} />}
      </RoamingFrame>
    );
  }
  return (
    <RoamingFrame name="AddonDetailScreen" title={title} showClose={false}>
      <RoamingPage banner={{ source: Images.addonsBanner, height: 200 }}>
        <View style={styles.texts}>
          <KRGText billingBigger bold={boldTitle}>
            {title}
          </KRGText>
          {!!countOfDas && (
            <KRGText
              i18nKey="roaming_addons_count_of_days"
              translateOption={{ days: countOfDas }}
              biggerText
            />
          )}
          <KRGText regular lineHeight={Metrics.lineHeight.description}>
            {description}
          </KRGText>
          {isFree && (
            <KRGText
              i18nKey="roaming_addons_included_in_the_tariff"
              regular
              bold
              color={customText.turquoise}
            />
          )}
          <View style={styles.status}>
            <KRGText i18nKey={isFree ? 'roaming_addon_free' : undefined} billingBigger bold>
              {price > 0 && formatCurrencyWithPrice(price)}
            </KRGText>
            {!hideActive && (
              <KRGText
                i18nKey={
                  isActive ? 'roaming_addon_detail_active' : 'roaming_addon_detail_in_active'
                }
                h4
                bold
                color={isActive ? customText.activeGreen : textInput.error.tintColor}
              />
            )}
          </View>
        </View>
        <ModalPrimaryButton title="roaming_addon_detail_button" onPress={goBack} />
      </RoamingPage>
    </RoamingFrame>
  );
}

const styles = StyleSheet.create({
  texts: { flexGrow: 1, gap: 12 },
  status: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
});
