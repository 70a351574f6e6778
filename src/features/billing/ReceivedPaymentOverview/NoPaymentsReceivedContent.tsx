/*
 * Draws the centred icon, title and subtitle that stand in for a list of received payments.
 */
import { StyleSheet, View } from 'react-native';

import { Metrics, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';

/**
 * The theme hook is called inside the JSX, which keeps to the rules of hooks because it runs
 * unconditionally on each render.
 */
export const NoPaymentsReceivedContent = () => (
  <View style={styles.content}>
    <Icon name={useThemeImages().icPaymentCard} size={Metrics.images.logo} />
    <KRGText i18nKey="billing_no_payments_received_title" h5 bold textAlign="center" />
    <KRGText i18nKey="billing_no_payments_received_subtitle" biggerTextLt textAlign="center" />
  </View>
);

const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    paddingHorizontal: 60,
    paddingBottom: Metrics.doubleSection,
  },
});
