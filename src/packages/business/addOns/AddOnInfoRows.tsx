/*
 * Renders up to three rows about an add-on: total cost, date and auto-renewal switch. The mode,
 * the props and the user count decide which rows appear, and addOnFacts supplies the cost and the
 * date with its label. The switch position is local state, which also goes into choosing the date
 * label, while the host hears of changes through a callback.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Toggle } from '@/packages/foundation/components/Toggle/Toggle';
import { Translator } from '@/packages/foundation/services/translator';
import { useTheme } from '@/packages/foundation/themes';
import { planCardStyles, sharedStyles } from '../styles';
import { getDate, getDateLabel, getTotalCost } from './addOnFacts';
import type { AddOn, AddOnDuration, AddOnMode } from './addOnRecords';

export interface AddOnInfoRowsProps extends Pick<AddOn, 'price' | 'users' | 'validFor'> {
  mode: AddOnMode;
  duration?: AddOnDuration;
  isCurrencyFirst?: boolean;
  withUsers?: boolean;
  withPrice?: boolean;
  withPriceVat?: boolean;
  /** Whether a purchase tells its date. */
  withStartDate?: boolean;
  withAutoRenew?: boolean;
  /** How the switch begins. */
  isAutoRenewable?: boolean;
  onToggleAutoRenew?: (isOn: boolean, isAutoRenewable: boolean) => void;
}

const renewalLabel = 'soho_addons_buy_addon_auto_renew_label';

/** What an add-on costs in all, how long it runs and whether it renews. */
export function AddOnInfoRows({
  mode,
  users = [],
  validFor,
  withUsers = true,
  withPrice = true,
  withStartDate = true,
  withAutoRenew = true,
  isAutoRenewable = true,
  ...props
}: AddOnInfoRowsProps) {
  const theme = useTheme();
  const { spread, underlined, shrink, text, boldText, note } = sharedStyles(theme);
  // The prop is read on the first render only. A later change of isAutoRenewable does not move the
  // switch unless the component is mounted again.
  const [isRenewed, setRenewed] = useState(isAutoRenewable);
  const row = [spread, underlined, styles.row];
  const isLocked = mode === 'CANCEL_REQUEST';
  // A purchase shows its total only once somebody is chosen: BUY with 0 users gives no row, BUY
  // with 2 gives one. REMOVE shows it even for 0 users, and the request modes never do.
  const hasTotal =
    withPrice && withUsers && (mode === 'REMOVE' || (mode === 'BUY' && users.length > 0));
  // REMOVE needs a validFor, BUY follows the prop, and both request modes have the row at all
  // times. When getDate finds nothing, the row shows a dash.
  const hasDate = { REMOVE: !!validFor, BUY: withStartDate, REQUEST: true, CANCEL_REQUEST: true }[
    mode
  ];

  return (
    <>
      {hasTotal && (
        <View style={row}>
          <View style={shrink}>
            <KRText i18nKey="soho_addons_remove_addon_total_cost_label" style={boldText} />
            <KRText
              i18nKey="soho_addons_remove_addon_based_on_label"
              placeHolders={[users.length]}
              style={note}
            />
          </View>
          <View style={styles.total}>
            <KRText style={planCardStyles(theme).priceTextStyleStyle}>
              {getTotalCost(users.length, props.price, props.isCurrencyFirst)}
            </KRText>
            {props.withPriceVat && (
              <KRText i18nKey="soho_addons_buy_addons_inc_vat_label" style={note} />
            )}
          </View>
        </View>
      )}
      {hasDate && (
        <View style={row}>
          <KRText i18nKey={getDateLabel(mode, isRenewed)} style={[boldText, shrink]} />
          <KRText style={text}>{getDate(mode, validFor, props.duration) ?? '–'}</KRText>
        </View>
      )}
      {withAutoRenew && (
        <View style={row}>
          <KRText
            i18nKey={renewalLabel}
            aria-disabled={isLocked}
            style={[boldText, shrink, isLocked && styles.dimmed]}
          />
          <Toggle
            selected={isRenewed}
            disabled={isLocked}
            dimmed={isLocked}
            accessibilityLabel={Translator.translate(renewalLabel)}
            onChange={(wasOn) => {
              // The argument is taken as the position before the press, so its negation is the new
              // one.
              setRenewed(!wasOn);
              // The second value is the isAutoRenewable prop, so the host can compare the new
              // position with it.
              props.onToggleAutoRenew?.(!wasOn, isAutoRenewable);
            }}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 60, paddingVertical: 14 },
  total: { alignItems: 'flex-end' },
  dimmed: { opacity: 0.38 },
});
