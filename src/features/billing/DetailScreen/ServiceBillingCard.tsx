/*
 * Shows the total of one service, with the items behind it folded away until the user asks for
 * them. The headline is always drawn, while message, total, item list and spinner each depend on
 * their props. Whether the list is open is state of the card itself, so each card folds
 * independently of the others.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatCrowns, sumMoney } from '@/core/format/crowns';
import { UserAssetType } from '@/core/session/userModel';
import { findPicture, Metrics, useTheme, useThemeImages, type ThemeImages } from '@/core/theme';
import { TextButton } from '@/core/ui/Buttons/Buttons';
import { DividerLine } from '@/core/ui/DividerLine/DividerLine';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { ExpansionPanelItem } from '@/packages/billing/components/ExpansionPanel/ExpansionPanelItem';
import { HeadLine } from '@/packages/billing/components/HeadLine/HeadLine';
import { Fold } from '@/packages/foundation/components/Fold/Fold';
import { ThemedLottie } from '@/packages/foundation/components/ThemedLottie/ThemedLottie';
import { BillingPanel } from '../BillingPanel';
import type { ServiceCard } from '../model/billingItems';
import type { Message } from '../model/paymentStateMessage';
import { MessageView } from './MessageView';

/**
 * The key type admits undefined so that a missing asset type can be looked up directly; it has no
 * entry and so ends in the fallback icon.
 */
const serviceIcons = new Map<string | undefined, keyof ThemeImages>([
  [UserAssetType.Krtv, 'icTvTv'],
  [UserAssetType.Mobile, 'icMobile'],
  [UserAssetType.Fixvoice, 'icFixLine'],
  [UserAssetType.Bastionix, 'icBastionix'],
  [UserAssetType.Broadband, 'icRouter'],
  [UserAssetType.Fms, 'icRouter'],
  [UserAssetType.Paygo30, 'icTopUp'],
]);

export const getServiceIconName = (assetType?: string) =>
  serviceIcons.get(assetType) ?? 'icBillReport';

/**
 * The fields of ServiceCard are all optional here, so a card can consist of little more than a
 * message or a spinner.
 */
interface ServiceBillingCardProps extends Partial<ServiceCard> {
  /**
   * A translation key, not the text to show.
   */
  totalLabel?: string;
  /** Takes the place of the icon. */
  message?: Message;
  iconType?: string;
  /**
   * Adds a spinner at the bottom of the card and leaves what is already shown above it in place.
   */
  isShowMoreLoading?: boolean;
}

/** A total that opens to the items that it is made of. */
export function ServiceBillingCard({
  headline,
  billingItems = [],
  totalValue,
  totalLabel = 'billing_payment_breakdown_total_title',
  message,
  iconType,
  isShowMoreLoading,
}: ServiceBillingCardProps) {
  // Not reset when the props change: a card opened by the user stays open when new items arrive,
  // as long as it remains mounted.
  const [isCollapsed, setIsCollapsed] = useState(true);
  // Looked up even when a message takes its place, because useThemeImages is a hook and has to run
  // on every render.
  const logo = findPicture(useThemeImages(), getServiceIconName(iconType));
  const color = useTheme().colors.showMoreColor;
  // An empty list gives neither the fold nor the toggle, so the card ends with its total.
  const hasItems = billingItems.length > 0;
  return (
    <BillingPanel style={styles.card} testID="serviceBillingCard">
      <HeadLine
        {...headline}
        logo={message ? undefined : logo}
        arrow={null}
        style={styles.headline}
      />
      {message && <MessageView {...message} />}
      {totalValue && (
        <View style={styles.total}>
          <KRGText i18nKey={totalLabel} regular bold />
          <KRGText regular bold testKey="serviceTotal">
            {formatCrowns(sumMoney(totalValue))}
          </KRGText>
        </View>
      )}
      {hasItems && (
        <>
          <DividerLine />
          <Fold isOpen={!isCollapsed}>
            {billingItems.map(({ title, price }, index) => (
              <ExpansionPanelItem key={index} title={title} price={formatCrowns(price)} />
            ))}
            <DividerLine />
          </Fold>
          <TextButton
            title={isCollapsed ? 'button_show_more' : 'button_hide'}
            expanded={!isCollapsed}
            onPress={() => setIsCollapsed(!isCollapsed)}
            style={styles.toggle}
            textStyle={{ color }}
            slop={0}
          />
        </>
      )}
      {isShowMoreLoading && (
        <ThemedLottie type="smallSpinner" autoPlay loop containerStyle={styles.spinner} />
      )}
    </BillingPanel>
  );
}

const { horizontalPadding, verticalMargin } = Metrics.QMA12;

const styles = StyleSheet.create({
  card: { paddingHorizontal: horizontalPadding },
  headline: { paddingVertical: verticalMargin },
  total: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: verticalMargin },
  toggle: { height: 52 },
  spinner: { alignSelf: 'center', marginBottom: verticalMargin },
});
