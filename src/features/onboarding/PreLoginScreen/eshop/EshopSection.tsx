/*
 * Shows the shop's devices under a heading with a link to the whole shop. The query's offerings
 * pass through toEshopItems, and each result becomes one EshopCard in the row. Placeholders fill
 * the row while loading, and an error card replaces it when the login or the query fails.
 */
import { StyleSheet, View } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Colors, Metrics, useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { KRWebRoutes } from '@/core/website/webRoutes';
import { useAuthentication } from '@/features/login';
import { useProductOfferingQualificationForHwQuery } from '@/graphql/offers/productOfferingQualification';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { ErrorCard } from '@/packages/homepage/ErrorCard/ErrorCard';
import { CardRow } from '../CardRow';
import { DashboardSectionTitle } from '../DashboardSectionTitle';
import { ESHOP_CARD_WIDTH, EshopCard } from './EshopCard';
import { toEshopItems } from './eshopCards';

const openShop = () =>
  navigationAdapter.navigate('WebViewScreen', { route: KRWebRoutes.ESHOP, showTrayOnClose: false });

/**
 * EshopCard draws its loading shape for an undefined item, so this list gives three placeholders.
 */
const STILL_TO_COME = [undefined, undefined, undefined];

/**
 * The default export is what the screen's dynamic import picks up.
 */
export default function EshopSection() {
  const login = useAuthentication();
  const { productOfferingList, isLoading, isError, refetch } =
    useProductOfferingQualificationForHwQuery();
  const { isDark, colors } = useTheme();
  // Offerings without a name, picture or address are dropped by toEshopItems, so there can be
  // fewer cards than offerings. With none left, the heading stays above an empty row.
  const items = isLoading
    ? STILL_TO_COME
    : toEshopItems(productOfferingList?.map(({ productOffering }) => productOffering) ?? []);

  // A failed login is handled before a failed query: the button then repeats the login, and
  // refetches only if the login did not fail.
  return (
    <View>
      <View style={styles.header}>
        <DashboardSectionTitle title="discovery_shop_title" style={styles.title} />
        <Touchable role="link" slop={12} onPress={openShop} testID="E_shope_show-more">
          <KRGText
            i18nKey="discovery_shop_more"
            regular
            color={isDark ? colors.showMoreColor : Colors.QMA12.red1}
          />
        </Touchable>
      </View>
      {login.hasFailed || isError ? (
        <ErrorCard
          message="error_loading_content"
          onPress={login.hasFailed ? login.retry : () => void refetch()}
        />
      ) : (
        <CardRow cardWidth={ESHOP_CARD_WIDTH} testID="discovery_shop">
          {items.map((item, position) => (
            <EshopCard key={position} item={item} />
          ))}
        </CardRow>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginRight: Metrics.QMA12.horizontalMargin,
    marginBottom: 12,
  },
  title: { marginBottom: 0 },
});
