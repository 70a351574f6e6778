/*
 * Presents an offer with a button that adds or removes it, followed by a summary of the charge.
 * Whether the offer is added is held in local state, and each press also reports the change to the
 * parent through onAddOffer. The summary is worked out again on each render from that state, the
 * chosen amount and the offer's price.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Translator } from '@/packages/foundation/services/translator';
import type { Amount, BillAmount, Offer } from '../../records';
import { useCommonStyles } from '../../styles';
import { testIds } from '../../testIds';
import { totalWithOffer } from '../../totalWithOffer';
import { PaymentLottie } from '../PaymentLottie/PaymentLottie';

export interface OfferGiftViewProps {
  offerValues?: Offer;
  /**
   * While nothing is selected, the top-up line shows 0.
   */
  selectedValue?: Amount | BillAmount;
  /** Given the offer when it is added, and nothing when it is removed. */
  onAddOffer?: (offer?: Offer) => void;
  /**
   * This and the next two are test IDs for the heading, the subtitle and the animation, not their
   * content.
   */
  titleID?: string;
  subTitleID?: string;
  lottieID?: string;
}

/** One line of the payment summary. */
export function SummaryItem({
  title,
  value,
  isTitleBold,
}: {
  /**
   * A translation key or finished text. The gift's line arrives already translated, because this
   * component has no way to pass placeholders on.
   */
  title: string;
  /**
   * The amount with its currency already joined, such as "20€".
   */
  value: string;
  isTitleBold?: boolean;
}) {
  const common = useCommonStyles();
  return (
    <View style={common.row} testID={testIds.SummaryItemContainer}>
      <KRText
        i18nKey={title}
        style={[common.text, common.grow, isTitleBold && common.bold]}
        testID={testIds.SummaryItemTitle}
      />
      <KRText
        i18nKey={value}
        style={[common.text, common.bold]}
        testID={testIds.SummaryItemValue}
      />
    </View>
  );
}

/** The offer that a top-up has earned, to add or leave, above what will be charged. */
export function OfferGiftView({
  offerValues = {},
  selectedValue,
  onAddOffer,
  titleID,
  subTitleID,
  lottieID,
}: OfferGiftViewProps) {
  const common = useCommonStyles();
  // Starts as not added on each mount, and the parent has no property to set it. If this view is
  // unmounted and shown again, the button offers to add once more, whatever the parent was told
  // before.
  const [isAdded, setAdded] = useState(false);
  // These defaults let the view render with an incomplete offer, or with none: the price counts as
  // 0 and the currency is the euro sign.
  const {
    giftValue = '',
    giftUnit = '',
    giftOfferPrice = 0,
    giftNormalPrice = '',
    currency = '€',
  } = offerValues;
  // Without an end date the subtitle uses a translated general wording in its place.
  const endDate =
    offerValues.endDate ?? Translator.translate('top_up_quick_action_offer_default_end');

  // Within one press, isAdded still has its value from the last render. It is false when the offer
  // is being added, so the offer is passed on, and true when it is being removed, so undefined is
  // passed.
  function toggleAddOffer() {
    setAdded(!isAdded);
    onAddOffer?.(isAdded ? undefined : offerValues);
  }

  return (
    <View style={[common.inset, styles.panel]} testID={testIds.OfferGiftContainer}>
      <PaymentLottie type="reward" isReward lottieID={lottieID} />
      <KRText
        role="heading"
        i18nKey="top_up_quick_action_gift_title"
        placeHolders={[giftValue, giftUnit, giftOfferPrice, currency]}
        style={[common.bold, common.centred, styles.title]}
        testID={titleID}
      />
      <KRText
        i18nKey="top_up_quick_action_accepting_offer_subtitle"
        placeHolders={[giftNormalPrice, currency, endDate]}
        style={[common.text, common.centred]}
        testID={subTitleID}
      />
      <KRButton
        type={isAdded ? 'tertiary' : 'primary'}
        title={
          isAdded ? 'top_up_quick_action_gift_remove' : 'top_up_quick_action_add_data_button_text'
        }
        onPress={toggleAddOffer}
        style={styles.toggle}
        testID={testIds.OfferGiftAddDataButton}
      />
      <KRText
        role="heading"
        i18nKey="top_up_quick_action_gift_summary"
        style={common.heading}
        testID={testIds.OfferGiftSummaryTitle}
      />
      <View style={styles.panel} testID={testIds.OfferGiftSummaryDetailsContainer}>
        <View style={common.divider} />
        <SummaryItem
          title="top_up_quick_action_gift_top_up"
          value={`${selectedValue?.value ?? 0}${currency}`}
        />
        {isAdded && (
          <SummaryItem
            title={Translator.translate('top_up_quick_action_gift_data', [giftValue, giftUnit])}
            value={`${giftOfferPrice}${currency}`}
          />
        )}
        <SummaryItem
          isTitleBold
          title="top_up_quick_action_gift_total"
          value={`${totalWithOffer(selectedValue, isAdded ? giftOfferPrice : 0)}${currency}`}
        />
        <View style={common.divider} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 10 },
  title: { fontSize: 24, lineHeight: 30 },
  toggle: {
    alignSelf: 'center',
    minWidth: 160,
    paddingHorizontal: 24,
    marginTop: 6,
    marginBottom: 12,
  },
});
