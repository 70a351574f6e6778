/*
 * Shows one application as an add-on card, with a body in one of two layouts. A user's own profile
 * gets the price, with an optional note on VAT, while the customer's list gets the price with its
 * unit and the count of licences in use.
 */
import { StyleSheet, View } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { AddonsCard } from '@/packages/myPlan/AddOnsCards/AddonsCard';
import { PRODUCT_STATUS } from '../constants';
import { priceText } from '../shared/price';
import { cardShadowStyle } from '../styles';
import { getTotalLicenceCount, type Application } from './applications';

/**
 * `Licences` takes these options among its own props and spreads them into its cards, so an option
 * added here reaches the cards by itself.
 */
export interface LicenceCardOptions {
  images?: object;
  isCurrencyFirst?: boolean;
  isProfileManagement?: boolean;
  /** Counts in the layout for a user's own profile. */
  withPriceVat?: boolean;
}

export function LicenceCard({
  application,
  images,
  isCurrencyFirst,
  isProfileManagement,
  withPriceVat,
}: LicenceCardOptions & { application: Application }) {
  // The empty default keeps the word "undefined" out of the price line when an application has no
  // unit.
  const { value, currency, unitOfMeasure = '' } = application.price;
  const price = priceText(value, { currency, isCurrencyFirst });
  // Active licences before all of them: three active ones out of four give "3/4". The application
  // is wrapped in an array because the counter takes a list.
  const used = `${getTotalLicenceCount([application], PRODUCT_STATUS.ACTIVE)}/${getTotalLicenceCount([application])}`;

  const body = isProfileManagement ? (
    <View style={styles.row}>
      <KRText style={styles.price}>{`${price} `}</KRText>
      {withPriceVat && (
        <KRText i18nKey="soho_profile_management_licences_include_vat" style={styles.price} />
      )}
    </View>
  ) : (
    <>
      <KRText style={styles.price}>{`${price} ${unitOfMeasure}`}</KRText>
      <KRText
        i18nKey="soho_licences_used_count_format"
        placeHolders={[used]}
        style={styles.count}
      />
    </>
  );
  return (
    <AddonsCard
      item={application}
      images={images}
      renderCardBody={() => body}
      style={[cardShadowStyle, isProfileManagement && styles.ownCard]}
      leftIconSize={isProfileManagement ? 32 : undefined}
      leftIconStyle={!isProfileManagement && styles.icon}
    />
  );
}

const styles = StyleSheet.create({
  ownCard: { paddingVertical: 20 },
  icon: { alignSelf: 'flex-start' },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  price: { fontSize: 18, lineHeight: 25 },
  count: { fontSize: 14, marginTop: 12 },
});
